import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import type { ActiveInvestment } from '@/app/frame/drafts/ActiveInvestment';
import { useMoveOn } from '@/app/frame/flows/useMoveOn';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { AnalyticsEvent, Navigation, strings } from '@/app/vocabulary';
import { useWizardEvents } from '../useWizardEvents';
import { useSchedulePredefinedInvestmentStrategy } from './useSchedulePredefinedInvestmentStrategy';

/** What the review's button does. */
export function useStrategyPurchase({ strategy, investingAmountCents }: ActiveInvestment) {
  const {
    accountSecureId,
    authorizeTerms,
    agreeTerms,
    isFirstInvestment,
    isActiveInvestorOnboarding,
    balanceCents,
    hasPendingFundsTransfers,
  } = useAccounts();
  const navigation = useAppNavigation();
  const { openModal } = useOverlay();
  const { sendEvent } = useAnalytics();
  const { sendWizardAmount } = useWizardEvents();
  const moveOn = useMoveOn();
  const { schedulePredefinedInvestmentStrategy } = useSchedulePredefinedInvestmentStrategy();
  const { submit, busy } = useSubmitGuard({ isOrder: true });
  useStayOnScreen(busy);
  // A reward or a wire is no posted transfer, and a deposit may be invested while on its way.
  const needsMoney = isActiveInvestorOnboarding && !balanceCents && !hasPendingFundsTransfers;

  function complete(amountCents: number) {
    sendWizardAmount(AnalyticsEvent.Investment, amountCents);
    if (isFirstInvestment) void sendEvent(AnalyticsEvent.FirstInvestment);
    navigation.resetToTabs({
      name: Navigation.InvestingComplete,
      params: { investingAmountCents: amountCents },
    });
  }

  function invest() {
    if (!authorizeTerms || !agreeTerms) {
      return openModal({ message: strings.INVESTMENT.AGREEMENT_MODAL });
    }
    if (needsMoney) return moveOn(Navigation.LinkBankAccount);
    if (!accountSecureId || !strategy || !investingAmountCents) return;

    const input = { accountSecureId, strategy, amountCents: investingAmountCents };
    void submit(() => schedulePredefinedInvestmentStrategy({ input }), {
      onSuccess: () => complete(investingAmountCents),
      onFailure: ({ text, handled }) =>
        handled || navigation.navigate(Navigation.Error, { message: text }),
    });
  }

  return {
    invest,
    isPurchasing: busy,
    buttonTitle: needsMoney ? strings.BUTTON.CONTINUE : strings.INVESTMENT.INVEST,
  };
}
