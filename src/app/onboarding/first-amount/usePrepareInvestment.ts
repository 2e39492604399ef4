import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useCorbelPortfolioV2 } from '@/app/investing/corbel/useCorbelPortfolioV2';
import { exceedsWeeklyAllowance } from '@/app/money-movement/targets/exceedsWeeklyAllowance';
import { useFundsTransferTargets } from '@/app/money-movement/targets/useFundsTransferTargets';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { AnalyticsEvent, Navigation } from '@/app/vocabulary';
import { useNextStep } from '../steps/useNextStep';

const SCREEN = Navigation.OnboardingInvestmentAmount;

/** Gathers the bank, the account and the product that the confirmation needs, and moves on. */
export function usePrepareInvestment() {
  const accounts = useAccounts();
  const targets = useFundsTransferTargets();
  const offering = useCorbelPortfolioV2({ accountSecureId: accounts.accountSecureId });
  const { setStoredProductInvestment } = useInvestments();
  const { setIncludeKYCFlow } = useNavigationContext();
  const { canGoToNextStep, moveOn, hasMovedOn } = useNextStep();
  const { sendEvent, sendMonetaryEvent } = useAnalytics();
  const { parseAndLogError } = useParseError(SCREEN);
  const { enqueueSnackbar } = useOverlay();

  function fail(reason: string) {
    parseAndLogError(new Error(`${SCREEN}: ${reason}`));
    enqueueSnackbar();
  }

  function handleTransferConfirmationData(amountCents: number) {
    sendMonetaryEvent(AnalyticsEvent.InitialInvestmentNext, amountCents);
    sendMonetaryEvent(AnalyticsEvent.OnboardingSetTransferAmountButtonPressed, amountCents);

    const { id, name, __typename } = offering.corbelProduct ?? {};
    const fromTarget = targets.fundsTransferTargets?.find(({ external }) => external);
    const toTarget = fromTarget?.toTargets?.[0];
    if (!id) return fail('No corbel product found');
    if (!toTarget) return fail('No bank source found');

    const product = { id, descriptiveName: name ?? '', type: __typename ?? '' };
    // The confirmation reads the copy in memory, so a failed write need not stop the user.
    setStoredProductInvestment({ amountCents, fromTarget, toTarget, product }).catch(
      parseAndLogError,
    );

    if (!canGoToNextStep) return fail('No next step');
    setIncludeKYCFlow(exceedsWeeklyAllowance(amountCents, accounts));
    moveOn();
  }

  function submit({ amountCents, error }: { amountCents: number; error?: string }) {
    if (hasMovedOn()) return;
    void sendEvent(AnalyticsEvent.OnboardingFundsTransferInitiated);
    void sendEvent(AnalyticsEvent.VerifiedDeposit);
    if (!error) handleTransferConfirmationData(amountCents);
  }

  return {
    submit,
    loading: targets.loading || accounts.loading || offering.loading,
    refresh: () =>
      Promise.allSettled([accounts.refetchAccounts(), offering.refetch(), targets.refetch()]),
  };
}
