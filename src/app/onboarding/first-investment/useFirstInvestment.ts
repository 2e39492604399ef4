import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { useParseError } from '@/app/frame/errors/useParseError';
import { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useCreateTransferLinkedInvestment } from '@/app/investing/flow/orders/useCreateTransferLinkedInvestment';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { Navigation, SnackbarType, strings } from '@/app/vocabulary';
import { ConsentRefusal, type Consent } from './useConsent';
import { useFinishOnboarding } from './useFinishOnboarding';

const SCREEN = Navigation.OnboardingInvestmentConfirmation;
const { TERMS_ERROR_MESSAGE } = strings.TRANSFER_CONFIRMATION;

interface FirstInvestmentOptions {
  investment: ProductInvestment;
  consent: Consent;
  onConsentMissing: () => void;
}

/** Places the order once, however often `confirm` is called, and only after any consent is taken. */
export function useFirstInvestment({
  investment: { amountCents, product, fromTarget, toTarget },
  consent,
  onConsentMissing,
}: FirstInvestmentOptions) {
  const { createTransferLinkedInvestment } = useCreateTransferLinkedInvestment({
    navigationScreen: SCREEN,
  });
  const finishOnboarding = useFinishOnboarding();
  const { hasFinishedOnboarding, accountsInDoubt, refetchAccounts } = useAccounts();
  const { enqueueSnackbar, removeSnackbarById } = useOverlay();
  const { parseAndLogError } = useParseError(SCREEN);
  const { submit, locked } = useSubmitGuard();
  const failureNotice = useRef('');

  // The answer to the order can be lost, so the end of onboarding tells of it too.
  const isPlaced = useIsFocused() && !locked && hasFinishedOnboarding;
  const moveOn = useEffectEvent(() => {
    removeSnackbarById(failureNotice.current);
    void finishOnboarding(amountCents ?? 0);
  });
  useEffect(() => {
    if (isPlaced) moveOn();
  }, [isPlaced]);

  async function transferFunds() {
    // The order before this one may have been placed, although it had no answer.
    const user = accountsInDoubt ? await refetchAccounts() : null;
    if (user && !user.isOnboarding) return amountCents ?? 0;

    if (consent.isRequired) await consent.record();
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
    });
    return amountCents;
  }

  function showFailure(failure: RequestFailure) {
    if (failure.handled) return;
    // The failure's own words are reported; the user gets a general text.
    const isConsent = failure instanceof ConsentRefusal;
    failureNotice.current = enqueueSnackbar({
      body: isConsent ? TERMS_ERROR_MESSAGE : parseAndLogError(failure.message),
    });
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
    void submit(transferFunds, { onSuccess: finishOnboarding, onFailure: showFailure });
  }

  return { confirm, locked };
}
