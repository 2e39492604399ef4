import { useRef } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useAq3Params } from '@/app/frame/analytics/useAq3Params';
import { AffiliateEventName, AnalyticsEvent, strings } from '@/app/vocabulary';
import { bankLink } from '@/platform/bank-link';
import type { BankLinkResult } from '@/platform/bank-link/types';
import { errorReporter } from '@/platform/error-reporting';
import { firstDepositAccount } from './firstDepositAccount';

export interface PlaidLinkOptions {
  linkToken: string | undefined;
  setPublicToken: (publicToken: string) => void;
  setPlaidAccountId: (plaidAccountId: string) => void;
  setError: (text: string) => void;
  /** Called before the result is handed over. */
  onSuccess?: () => void;
  onExit?: () => void;
}

/** Gives the function that opens Plaid Link, one session at a time, and hands over its result. */
export function usePlaidLink(options: PlaidLinkOptions) {
  const { linkToken, setPublicToken, setPlaidAccountId, setError, onSuccess, onExit } = options;
  const { isOnboarding } = useAccounts();
  const { sendEvent } = useAnalytics();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const params = useAq3Params();
  const isOpen = useRef(false);

  function reportOpening() {
    void sendEvent(AnalyticsEvent.PlaidButtonPressed, { params });
    if (!isOnboarding) return;
    void sendEvent(AnalyticsEvent.OnboardingLinkBankAccountInitiated);
    void sendAffiliateEvent(AffiliateEventName.LinkBankInitiatedNewUser);
  }

  function handOver({ publicToken, accounts }: BankLinkResult) {
    onSuccess?.();
    setPublicToken(publicToken);
    const account = firstDepositAccount(accounts);
    if (account) setPlaidAccountId(account.id);
    else setError('no bank account found');
  }

  function handleExit() {
    void sendEvent(AnalyticsEvent.PlaidModalExited, { params });
    onExit?.();
  }

  function failToOpen(reason: unknown) {
    errorReporter.error(reason);
    setError(strings.ERROR.INITIALIZING_PLAID);
  }

  return function openPlaidLink() {
    if (!linkToken) return failToOpen('Plaid button pressed with missing link token');
    if (isOpen.current) return;

    isOpen.current = true;
    reportOpening();
    bankLink
      .openLink(linkToken)
      .finally(() => {
        isOpen.current = false;
      })
      .then((result) => (result ? handOver(result) : handleExit()), failToOpen);
  };
}
