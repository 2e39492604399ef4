import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useParseError } from '@/app/frame/errors/useParseError';
import { asRequestFailure, RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useCreateTransferLinkedInvestment } from '@/app/investing/flow/orders/useCreateTransferLinkedInvestment';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { Navigation, SnackbarType, strings } from '@/app/vocabulary';
import { ConsentRefusal, type Consent } from './useConsent';
import { useFirstOrder } from './useFirstOrder';

const SCREEN = Navigation.OnboardingInvestmentConfirmation;
const { TERMS_ERROR_MESSAGE } = strings.TRANSFER_CONFIRMATION;

interface FirstInvestmentOptions {
  investment: ProductInvestment;
  consent: Consent;
  onConsentMissing: () => void;
}

/** Places the order once, however often `confirm` is called, and only after any consent is taken. */
export function useFirstInvestment({
  investment,
  consent,
  onConsentMissing,
}: FirstInvestmentOptions) {
  const { createTransferLinkedInvestment } = useCreateTransferLinkedInvestment({
    navigationScreen: SCREEN,
  });
  const order = useFirstOrder();
  const { untilCarriedOut } = useAccounts();
  const { addLostOrder } = useInvestments();
  const { enqueueSnackbar } = useOverlay();
  const { parseAndLogError } = useParseError(SCREEN);

  async function transferFunds() {
    await untilCarriedOut();
    if (await order.hasBeenPlaced()) return order.lostOrder;
    if (consent.isRequired) await consent.record();
    const { amountCents, product, fromTarget, toTarget } = investment;
    if (amountCents === undefined) {
      throw new RequestFailure('other', { text: 'can not transfer funds.  missing transfer data' });
    }
    await createTransferLinkedInvestment({
      accountId: toTarget?.account?.id ?? '',
      amountCents,
      targetSecurityId: product?.id ?? '',
      targetSecurityType: product?.type ?? '',
      fromBankAccountId: fromTarget?.fromBankAccount?.id ?? '',
      toBankAccountId: toTarget?.toBankAccount?.id ?? '',
    }).catch((thrown: unknown) => {
      if (asRequestFailure(thrown).leavesDoubt) addLostOrder(investment);
      throw thrown;
    });
    return investment;
  }

  function showFailure(failure: RequestFailure) {
    if (failure.handled) return;
    // The failure's own words are reported; the user gets a general text.
    const isConsent = failure instanceof ConsentRefusal;
    const body = isConsent ? TERMS_ERROR_MESSAGE : parseAndLogError(failure.message);
    enqueueSnackbar({ body });
  }

  function confirm() {
    if (consent.isRequired && !consent.isTicked) {
      enqueueSnackbar({
        type: SnackbarType.Info,
        title: 'Agree to terms',
        body: TERMS_ERROR_MESSAGE,
      });
      return onConsentMissing();
    }
    void order.submit(transferFunds, { onSuccess: order.finish, onFailure: showFailure });
  }

  return { confirm, locked: order.locked };
}
