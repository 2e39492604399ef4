import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import {
  AnalyticsEvent,
  Navigation,
  NavigationState,
  TransferActivityType,
} from '@/app/vocabulary';
import { exceedsWeeklyAllowance } from '../targets/exceedsWeeklyAllowance';
import type { OneTimeTransfer } from './useTransferFunds';

function recordOf(transfer: OneTimeTransfer): FundsTransferParams {
  const { amountCents, fromSelection: from, toSelection: to } = transfer;
  return {
    transferActivityType: TransferActivityType.OneTime,
    amountCents,
    fromAccountDescription: from.label,
    toAccountDescription: to.label,
    fromBankAccountId: from.value,
    toBankAccountId: to.value,
    fromAccountType: from.type,
    toAccountType: to.type,
    fromAccountId: from.accountId,
    toAccountId: to.accountId,
    isWithdraw: !from.isBankAccount,
    isInternalTransfer: !from.isBankAccount && !to.isBankAccount,
  };
}

/**
 * The `handleTransferConfirmationData` of a one-time form. It stores the transfer and moves on, to
 * identity verification when the weekly allowance asks for it and otherwise to the confirmation.
 */
export function useSubmitOneTimeTransfer({ onKycNeeded }: { onKycNeeded?: () => unknown } = {}) {
  const navigation = useAppNavigation();
  const { kycState, weeklyTransferInLeftCents, setStoredFundsTransfer } = useAccounts();
  const { navigationState, setNavigationState, setIncludeKYCFlow } = useNavigationContext();
  const { canGoToNextStep, goToNextStep } = useFlow();
  const { resetForm } = useSignUpForm();
  const { sendMonetaryEvent } = useAnalytics();

  return (transfer: OneTimeTransfer) => {
    const fundsTransferParams = recordOf(transfer);
    const needsKyc =
      transfer.fromSelection.isBankAccount &&
      exceedsWeeklyAllowance(transfer.amountCents, { kycState, weeklyTransferInLeftCents });

    sendMonetaryEvent(AnalyticsEvent.TransferInTransferButton, transfer.amountCents);
    setStoredFundsTransfer(fundsTransferParams);
    resetForm();
    // Left over from an abandoned investment, that state would lead there after verification.
    if (needsKyc && navigationState === NavigationState.InvestmentKYC) {
      void setNavigationState(NavigationState.MoveFundsKYC);
    }
    if (needsKyc) onKycNeeded?.();

    // Outside a flow too: it is what brings the user back here after verification.
    setIncludeKYCFlow(needsKyc);
    if (canGoToNextStep) {
      goToNextStep();
    } else if (needsKyc) {
      navigation.navigate(Navigation.VerifyInfo);
    } else {
      navigation.navigate(Navigation.TransferConfirmation, { fundsTransferParams });
    }
  };
}
