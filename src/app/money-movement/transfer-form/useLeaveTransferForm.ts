import { bankOwnerId } from '@/app/bank-accounts/linking/storedTransfer';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useKycForTransfer } from '@/app/identity/verified/useKycForTransfer';
import { Navigation } from '@/app/vocabulary';

/**
 * Gives a function that stores a form's transfer and moves on to its confirmation, through identity
 * verification if need be. Outside a flow, verification starts at `kycScreen`.
 */
export function useLeaveTransferForm(kycScreen: 'VerifyInfo' | 'KycFlow') {
  const navigation = useAppNavigation();
  const { setStoredFundsTransfer, setSelectedAccountId, connectedToAnyAvailableAch } =
    useAccounts();
  const setNeedsKyc = useKycForTransfer();
  const { canGoToNextStep, goToNextStep } = useFlow();

  return (fundsTransferParams: FundsTransferParams, { needsKyc }: { needsKyc: boolean }) => {
    setStoredFundsTransfer(fundsTransferParams);
    // Outside a flow too: it is what brings the user back to the transfer after verification.
    setNeedsKyc(needsKyc);
    // A bank must be linked on the way, and a link is made for the selected account.
    const ownerId = bankOwnerId(fundsTransferParams);
    if (ownerId && !connectedToAnyAvailableAch) setSelectedAccountId(ownerId);

    if (canGoToNextStep) goToNextStep();
    else if (needsKyc) navigation.navigate(kycScreen);
    else navigation.navigate(Navigation.TransferConfirmation, { fundsTransferParams });
  };
}
