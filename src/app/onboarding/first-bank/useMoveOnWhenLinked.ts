import type { BankFacts } from '@/app/bank-accounts/linking/useSelectedBank';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useMoveOn } from '@/app/frame/flows/useMoveOn';
import { useWhenInView } from '@/app/frame/navigation/useWhenInView';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { AffiliateEventName, AnalyticsEvent, Navigation } from '@/app/vocabulary';

/** Reports the first linked bank and moves on, once, as soon as that bank can move money. */
export function useMoveOnWhenLinked(bank: BankFacts) {
  const { askAccounts } = useAccounts();
  const { sendEvent } = useAnalytics();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const moveOn = useMoveOn();
  const { submit, busy } = useSubmitGuard();
  const isLinked = Boolean(bank.achBankAccountId) && bank.canInitiateFundsTransfer;

  async function reportLink(accountsReloaded: Promise<unknown>) {
    await accountsReloaded;
    await sendEvent(AnalyticsEvent.OnboardingLinkBankAccountComplete);
    void sendAffiliateEvent(AffiliateEventName.FirstBankAccountLinked);
  }

  useWhenInView(isLinked, () => {
    // The fresh accounts take this step out of the flow. The user can go on without them.
    const accountsReloaded = askAccounts().catch(() => undefined);
    void submit(() => reportLink(accountsReloaded), {
      onSuccess: () => moveOn(Navigation.OnboardingInvestmentAmount),
    });
  });

  return { completing: busy };
}
