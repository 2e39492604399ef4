import { useState } from 'react';
import {
  AcceptCorbelParticipationDocument,
  type AcceptCorbelParticipationMutationVariables,
  AutoInvestorAccountConfigDocument,
  GetTermsAndConditionsAcceptancesDocument,
} from '@/app/api/generated/operations';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';

/** Lets the automatic account invest in the Corbel Portfolio, and records that its terms are accepted. */
export function useAcceptCorbelParticipation() {
  const [error, setError] = useState<string | null>(null);
  const { mutate, failureOf } = useApiMutation(AcceptCorbelParticipationDocument, {
    // An account that was paused for want of these terms resumes.
    refetchQueries: [GetTermsAndConditionsAcceptancesDocument, AutoInvestorAccountConfigDocument],
  });

  const acceptCorbelParticipation = (variables: AcceptCorbelParticipationMutationVariables) =>
    mutate(variables).then(
      (payload) => {
        setError(null);
        return payload;
      },
      (thrown: unknown) => {
        const { kind, text } = failureOf(thrown);
        if (kind === 'refused') setError(text);
        throw thrown;
      },
    );

  return {
    /** Rejects with a `RequestFailure` that holds this call's own text, on a refusal too. */
    acceptCorbelParticipation,
    /** The last refusal's text, until a call succeeds. For display only. */
    error,
  };
}
