import { useRef } from 'react';
import {
  AutoInvestorAccountConfigDocument,
  SetAutoInvestorAccountConfigDocument,
  type SetAutoInvestorAccountConfigMutationVariables as Variables,
} from '@/app/api/generated/operations';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { failureText } from '../requests/failureText';
import { mayBeIgnored } from '../requests/mayBeIgnored';
import { RequestFailure } from '../requests/RequestFailure';
import { useApiMutation } from '../requests/useApiMutation';
import { useApiQuery } from '../requests/useApiQuery';

/** The settings of the automatic investor account. */
export function useAutoInvestorAccountConfiguration({
  accountSecureId,
}: {
  accountSecureId?: string | null;
}) {
  const { data, loading, failure, refetch, setData } = useApiQuery(
    AutoInvestorAccountConfigDocument,
    {
      variables: { accountSecureId: accountSecureId ?? '' },
      skip: !accountSecureId,
      fetchPolicy: 'cache-and-network',
      reloadsAlone: true,
    },
  );
  const { mountedQueries } = useApi();
  const { mutate } = useApiMutation(SetAutoInvestorAccountConfigDocument);
  const isFetching = useRef(false);

  async function setAutoInvestorAccountConfig({ variables }: { variables: Variables }) {
    const { accountConfig } = await mutate(variables);
    if (accountConfig) {
      setData(({ autoInvestorAccountConfig: held }) => ({
        autoInvestorAccountConfig: held && { ...held, ...accountConfig },
      }));
    }
    // The screen may have been left and opened again meanwhile.
    mountedQueries.recheck([AutoInvestorAccountConfigDocument]);
  }

  async function fetchAgain() {
    if (!accountSecureId || isFetching.current) return null;
    isFetching.current = true;
    const answer = await refetch();
    isFetching.current = false;
    if (!answer) throw new RequestFailure('transport');
    return answer.autoInvestorAccountConfig;
  }
  const fetchAutoInvestorAccountConfig = useStableCallback(() => mayBeIgnored(fetchAgain()));

  return {
    autoInvestorAccountConfig: data?.autoInvestorAccountConfig ?? null,
    loading,
    error: failureText(failure),
    /** Rejects with a `RequestFailure`. */
    setAutoInvestorAccountConfig,
    /** Resolves with null during another fetch, and rejects when the request fails. */
    fetchAutoInvestorAccountConfig,
  };
}
