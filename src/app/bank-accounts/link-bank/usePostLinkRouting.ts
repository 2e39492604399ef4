import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useKycForTransfer } from '@/app/identity/verified/useKycForTransfer';
import { AnalyticsEvent, KycState, Navigation } from '@/app/vocabulary';
import { exceedsAllowance, isResumedByLink, withLinkedBank } from '../linking/storedTransfer';
import type { BankFacts } from '../linking/useSelectedBank';

/** Moves on, once, as soon as the selected account has a bank that can move money. */
export function usePostLinkRouting(bank: BankFacts) {
  const { accountSecureId, storedFundsTransfer, setStoredFundsTransfer } = useAccounts();
  const setNeedsKyc = useKycForTransfer();
  const { canGoToNextStep, goToNextStep } = useFlow();
  const { sendEvent } = useAnalytics();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const [hasRouted, setHasRouted] = useState(false);

  const handleBankAccountLinked = useEffectEvent((id: string) => {
    setHasRouted(true);
    if (!storedFundsTransfer || !isResumedByLink(storedFundsTransfer, accountSecureId)) {
      return navigation.replace(Navigation.LinkBankSuccess);
    }

    const descriptiveName = bank.achDescriptiveName;
    const fundsTransferParams = withLinkedBank(storedFundsTransfer, { id, descriptiveName });
    setStoredFundsTransfer(fundsTransferParams);
    const needsKyc =
      bank.kycState !== KycState.ActiveHasCompletedKyc &&
      exceedsAllowance(fundsTransferParams, bank.weeklyTransferInLeftCents);
    setNeedsKyc(needsKyc);

    if (canGoToNextStep) return goToNextStep();
    navigation.resetToTabs(
      { name: Navigation.TransferFunds },
      needsKyc
        ? { name: Navigation.VerifyInfo }
        : { name: Navigation.TransferConfirmation, params: { fundsTransferParams } },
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
