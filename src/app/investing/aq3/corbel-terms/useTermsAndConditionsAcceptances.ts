import {
  GetTermsAndConditionsAcceptancesDocument,
  type GetTermsAndConditionsAcceptancesQuery,
  RecordTermsAndConditionsAcceptanceDocument,
} from '@/app/api/generated/operations';
import { failureText } from '@/app/frame/requests/failureText';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { useQuestionState } from '@/app/frame/requests/useQuestionState';
import { TermsAndConditions } from '@/app/vocabulary';

type Acceptances = GetTermsAndConditionsAcceptancesQuery['termsAndConditionsAcceptances'];

interface AcceptanceLookup {
  accountSecureId: string | null;
  termsType: TermsAndConditions;
}

/** Which terms the user has accepted for an account. */
export function useTermsAndConditionsAcceptances(variables: AcceptanceLookup) {
  const [{ acceptances }, update] = useQuestionState<{ acceptances: Acceptances }>(
    JSON.stringify(variables),
    () => ({ acceptances: null }),
  );
  const { data, failure, refetch } = useApiQuery(GetTermsAndConditionsAcceptancesDocument, {
    variables,
    // An acceptance is never withdrawn, so an empty answer does not undo one.
    onData({ termsAndConditionsAcceptances: answered }) {
      if (answered?.length) update(() => ({ acceptances: answered }));
    },
  });
  const { mutate } = useApiMutation(RecordTermsAndConditionsAcceptanceDocument, {
    refetchQueries: [GetTermsAndConditionsAcceptancesDocument],
  });

  async function recordTermsAndConditionsAcceptance(
    termsType: TermsAndConditions,
    accountSecureId: string,
  ) {
    await mutate({ input: { termsType, accountSecureId } });
  }

  return {
    termsAndConditionsAcceptances: acceptances,
    termsAndConditionsAcceptancesLoaded: data !== undefined,
    hasAcceptedCorbelTerms: (acceptances ?? []).some(
      ({ termsAndConditions, acceptedAt }) =>
        termsAndConditions === TermsAndConditions.Aq3AutomaticReitInvesting && Boolean(acceptedAt),
    ),
    /** Rejects with a `RequestFailure`. */
    recordTermsAndConditionsAcceptance,
    refetch,
    error: failureText(failure),
  };
}
