import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { AnalyticsEvent, Navigation, NavigationState } from '@/app/vocabulary';
import { exceedsAllowance, isReadyToConfirm, withLinkedBank } from '../linking/storedTransfer';
import type { BankFacts } from '../linking/useSelectedBank';

/** Moves on, once, as soon as the selected account has a bank that can move money. */
export function usePostLinkRouting(bank: BankFacts) {
  const { storedFundsTransfer, setStoredFundsTransfer } = useAccounts();
  const { navigationState, setNavigationState, setIncludeKYCFlow } = useNavigationContext();
  const { canGoToNextStep, goToNextStep } = useFlow();
  const { sendEvent } = useAnalytics();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const [hasRouted, setHasRouted] = useState(false);

  const handleBankAccountLinked = useEffectEvent((id: string) => {
    setHasRouted(true);
    if (!storedFundsTransfer || !isReadyToConfirm(storedFundsTransfer)) {
      return navigation.replace(Navigation.LinkBankSuccess);
    }

    const descriptiveName = bank.achDescriptiveName;
    const fundsTransferParams = withLinkedBank(storedFundsTransfer, { id, descriptiveName });
    setStoredFundsTransfer(fundsTransferParams);

    const needsKyc = exceedsAllowance(fundsTransferParams, bank.weeklyTransferInLeftCents);
    setIncludeKYCFlow(needsKyc);
    // Verification must lead back to this transfer, and not to an investment abandoned earlier.
    if (needsKyc && navigationState === NavigationState.InvestmentKYC) {
      void setNavigationState(NavigationState.MoveFundsKYC);
    }

    if (canGoToNextStep) return goToNextStep();
    navigation.resetToTabs(
      { name: Navigation.TransferFunds },
      { name: Navigation.TransferConfirmation, params: { fundsTransferParams } },
    );
  });

  const isRouting = isFocused && !hasRouted && bank.canInitiateFundsTransfer;
  const linkedBankId = isRouting ? bank.achBankAccountId : null;

  useEffect(() => {
    if (!linkedBankId) return;
    let isCurrent = true;
    void sendEvent(AnalyticsEvent.LinkBankAccountComplete).then(() => {
      if (isCurrent) handleBankAccountLinked(linkedBankId);
    });
    return () => {
      isCurrent = false;
    };
  }, [linkedBankId, sendEvent]);

  return { routing: linkedBankId !== null };
}
