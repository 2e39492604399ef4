import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useResetToDashboard } from '@/app/frame/navigation/useResetToDashboard';
import { asRequestFailure } from '@/app/frame/requests/RequestFailure';
import { useInFlight } from '@/app/frame/requests/useInFlight';
import { useCorbelPortfolioV2 } from '@/app/investing/corbel/useCorbelPortfolioV2';
import { exceedsWeeklyAllowance } from '@/app/money-movement/targets/exceedsWeeklyAllowance';
import { useFundsTransferTargets } from '@/app/money-movement/targets/useFundsTransferTargets';
import { allReads } from '@/app/money-movement/transfer-form/formReads';
import { useReloadForm } from '@/app/money-movement/transfer-form/useReloadForm';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { AnalyticsEvent, Navigation, SnackbarType } from '@/app/vocabulary';
import { useFirstOrder } from '../first-investment/useFirstOrder';
import { useNextStep } from '../steps/useNextStep';
import type { FirstAmount } from './useFirstAmount';

const SCREEN = Navigation.OnboardingInvestmentAmount;
const SOLD_OUT = {
  type: SnackbarType.Info,
  title: 'Sold Out',
  body: 'The Corbel Portfolio is sold out for now. You can invest as soon as it is on offer again.',
};

/** Gathers the bank, the account and the product that the confirmation needs, and moves on. */
export function usePrepareInvestment({ amountCents, error, bank }: FirstAmount) {
  const accounts = useAccounts();
  const targets = useFundsTransferTargets();
  const offering = useCorbelPortfolioV2({ accountSecureId: accounts.accountSecureId });
  const { lostOrders, setStoredProductInvestment } = useInvestments();
  const { setIncludeKYCFlow } = useNavigationContext();
  const order = useFirstOrder();
  const [isAsking, whileInFlight] = useInFlight();
  const { canGoToNextStep, moveOn, hasMovedOn } = useNextStep();
  const { sendEvent, sendMonetaryEvent } = useAnalytics();
  const { parseAndLogError } = useParseError(SCREEN);
  const { enqueueSnackbar, removeSnackbars } = useOverlay();
  const goToDashboard = useResetToDashboard();

  const reads = allReads(bank, offering, targets);
  const refresh = useReloadForm(reads);

  function fail(reason: string) {
    parseAndLogError(new Error(`${SCREEN}: ${reason}`));
    enqueueSnackbar();
    void refresh();
  }

  /** The user can still look around and add money. */
  function leaveSoldOut() {
    goToDashboard();
    enqueueSnackbar(SOLD_OUT);
  }

  function handleTransferConfirmationData() {
    sendMonetaryEvent(AnalyticsEvent.InitialInvestmentNext, amountCents);
    sendMonetaryEvent(AnalyticsEvent.OnboardingSetTransferAmountButtonPressed, amountCents);

    const { id, name, __typename } = offering.corbelProduct ?? {};
    const fromTarget = targets.fundsTransferTargets?.find(({ external }) => external);
    const toTarget = fromTarget?.toTargets?.[0];
    if (!id) {
      // An order without an answer may have taken the last of it, and this step will tell.
      const awaitsOrder = lostOrders.length > 0 && accounts.mayYetBeCarriedOut();
      const isSoldOut = offering.corbelPortfolioV2 && !awaitsOrder;
      return isSoldOut ? leaveSoldOut() : fail('No corbel product found');
    }
    if (!toTarget) return fail('No bank source found');
    if (!bank.account) return fail('No minimum found');

    const product = { id, descriptiveName: name ?? '', type: __typename ?? '' };
    // The confirmation reads the copy in memory, so a failed write need not stop the user.
    setStoredProductInvestment({ amountCents, fromTarget, toTarget, product }).catch(
      parseAndLogError,
    );

    if (!canGoToNextStep) return fail('No next step');
    setIncludeKYCFlow(exceedsWeeklyAllowance(amountCents, accounts));
    moveOn();
  }

  function prepare() {
    if (hasMovedOn()) return;
    void sendEvent(AnalyticsEvent.OnboardingFundsTransferInitiated);
    void sendEvent(AnalyticsEvent.VerifiedDeposit);
    if (!error) handleTransferConfirmationData();
  }

  /** An order that had no answer may have been placed, and then there is nothing to prepare. */
  function submit() {
    removeSnackbars();
    if (lostOrders.length === 0) return prepare();
    return whileInFlight(order.hasBeenPlaced()).then(
      (isPlaced) => isPlaced || prepare(),
      (thrown: unknown) => asRequestFailure(thrown).handled || enqueueSnackbar(),
    );
  }

  return {
    submit,
    loading: accounts.loading || reads.loading || order.locked || isAsking,
    refresh,
  };
}
