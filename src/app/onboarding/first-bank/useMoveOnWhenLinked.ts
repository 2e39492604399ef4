import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { BankFacts } from '@/app/bank-accounts/linking/useSelectedBank';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useMoveOn } from '@/app/frame/flows/useMoveOn';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { AffiliateEventName, AnalyticsEvent, Navigation } from '@/app/vocabulary';

/** Reports the first linked bank and moves on, once, as soon as that bank can move money. */
export function useMoveOnWhenLinked(bank: BankFacts) {
  const { refetchAccounts } = useAccounts();
  const { sendEvent } = useAnalytics();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const moveOn = useMoveOn();
  const { submit, busy } = useSubmitGuard();
  const isLinked =
    useIsFocused() && Boolean(bank.achBankAccountId) && bank.canInitiateFundsTransfer;

  async function reportLink(accountsReloaded: Promise<unknown>) {
    await accountsReloaded;
    await sendEvent(AnalyticsEvent.OnboardingLinkBankAccountComplete);
    await sendAffiliateEvent(AffiliateEventName.FirstBankAccountLinked);
  }

  const complete = useEffectEvent(() => {
    // The fresh accounts take this step out of the flow. The user can go on without them.
    const accountsReloaded = refetchAccounts().catch(() => undefined);
    void submit(() => reportLink(accountsReloaded), {
      onSuccess: () => moveOn(Navigation.OnboardingInvestmentAmount),
    });
  });

  useEffect(() => {
    if (isLinked) complete();
  }, [isLinked]);

  return { completing: busy };
}
