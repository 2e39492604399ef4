import { SingleLroDocument, type SingleLroQuery } from '@/app/api/generated/operations';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

const loanOf = (answer: SingleLroQuery | undefined) =>
  answer?.securityV2?.__typename === 'RealEstateLoan' ? answer.securityV2 : null;

/** Loads a loan afresh. An answer that holds no loan is an error too. */
export function useSingleLro({ id, onError }: { id: string | undefined; onError: () => void }) {
  const { data, loading } = useApiQuery(SingleLroDocument, {
    variables: { id: id ?? '' },
    skip: !id,
    onData: (answer) => loanOf(answer) ?? onError(),
    onFailure: ({ handled }) => handled || onError(),
  });

  return { data: loanOf(data), loading };
}
