import { useEffect, useEffectEvent, useState } from 'react';
import { RetrievePlaidTokenDocument } from '@/app/api/generated/operations';
import { useBankAccountInfo } from '@/app/frame/account-data/useBankAccountInfo';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { failureText } from '@/app/frame/requests/failureText';
import { asRequestFailure } from '@/app/frame/requests/RequestFailure';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useFailures } from '@/app/frame/requests/useFailures';
import { withTimeout } from '@/app/frame/requests/withTimeout';
import { useInterval } from '@/app/ui/timing/useInterval';

const TOKEN_LIFETIME_MS = 25 * 60_000;
const EXPIRY_CHECK_MS = 1_000;
const RETRY_AFTER_MS = 5_000;
/** Plaid cannot be opened without a token, so another is asked for then. A late one still counts. */
const TIMEOUT_MS = 20_000;

/** Keeps a token at hand with which Plaid Link can be opened, renewing it before it goes stale. */
export function useLinkToken() {
  const { accountSecureId } = useAccounts();
  const { achBankAccountId } = useBankAccountInfo(accountSecureId);
  const failures = useFailures({});
  const { mutate } = useApiMutation(RetrievePlaidTokenDocument);
  const [linkToken, setLinkToken] = useState<string>();
  const [expiresAt, setExpiresAt] = useState<number | null>(null);
  const [error, setError] = useState<string | null>(null);
  const loading = expiresAt === null;

  const requestToken = useEffectEvent(async () => {
    const bankAccountId = achBankAccountId ? Number(achBankAccountId) : null;
    const answer = await mutate({ input: { bankAccountId } });
    if (!answer.linkToken) throw failures.generic('noPayload', 'linkToken is null');
    return answer.linkToken;
  });

  useEffect(() => {
    if (!loading) return;
    let isWanted = true;
    let retry: ReturnType<typeof setTimeout> | undefined;

    function accept(token: string) {
      setLinkToken(token);
      setExpiresAt(Date.now() + TOKEN_LIFETIME_MS);
      setError(null);
    }

    function ask() {
      const answer = requestToken().then(accept);
      withTimeout(answer, TIMEOUT_MS, 'The link token did not come').catch((thrown: unknown) => {
        if (!isWanted) return;
        setError(failureText(asRequestFailure(thrown)));
        retry = setTimeout(ask, RETRY_AFTER_MS);
      });
    }

    ask();
    return () => {
      isWanted = false;
      clearTimeout(retry);
    };
  }, [loading]);

  // The clock is read at each tick, because one long timer would stand still in the background.
  useInterval(() => {
    if (expiresAt !== null && expiresAt - Date.now() < EXPIRY_CHECK_MS) setExpiresAt(null);
  }, EXPIRY_CHECK_MS);

  return { linkToken, loading, error, setError };
}
