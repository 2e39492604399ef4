import { useRef, useState } from 'react';
import {
  AUTO_INVESTOR_ACCOUNT_CONFIG,
  SET_AUTO_INVESTOR_ACCOUNT_CONFIG,
} from '@/app/api/autoInvestor';
import type { SetAutoInvestorAccountConfigMutationVariables } from '@/app/api/generated/types';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { failureText } from '../requests/failureText';
import { mayBeIgnored } from '../requests/mayBeIgnored';
import { RequestFailure } from '../requests/RequestFailure';
import { useApiMutation } from '../requests/useApiMutation';
import { useApiQuery } from '../requests/useApiQuery';
import { useSubmitGuard } from '../requests/useSubmitGuard';

/** The settings of the automatic investor account. */
export function useAutoInvestorAccountConfiguration({
  accountSecureId,
}: {
  accountSecureId?: string | null;
}) {
  const [error, setError] = useState<string | null>(null);
  const onFailure = (failure: RequestFailure) => setError(failureText(failure));

  const { data, loading, refetch } = useApiQuery(AUTO_INVESTOR_ACCOUNT_CONFIG, {
    variables: { accountSecureId: accountSecureId ?? '' },
    skip: !accountSecureId,
    fetchPolicy: 'cache-and-network',
    onFailure,
  });
  const { mutate } = useApiMutation(SET_AUTO_INVESTOR_ACCOUNT_CONFIG);
  const { submit, busy } = useSubmitGuard({ repeatable: true });
  const isFetching = useRef(false);

  const setAutoInvestorAccountConfig = useStableCallback(
    async ({ variables }: { variables: SetAutoInvestorAccountConfigMutationVariables }) => {
      const outcome = { saved: false };
      await submit(() => mutate(variables), { onSuccess: () => (outcome.saved = true), onFailure });
      return outcome.saved;
    },
  );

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
    loading: loading || busy,
    error,
    setError,
    /** Resolves with whether the change was saved. A call during another one is dropped. */
    setAutoInvestorAccountConfig,
    /** Resolves with null during another fetch, and rejects when the request fails. */
    fetchAutoInvestorAccountConfig,
  };
}
