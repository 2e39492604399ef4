import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { NavigationState } from '@/app/vocabulary';
import { namesTransfer } from './screenAfterVerification';

/** Gives a function that says whether the stored transfer must wait for identity verification. */
export function useKycForTransfer() {
  const { isOnboarding } = useAccounts();
  const { navigationState, setNavigationState, setIncludeKYCFlow } = useNavigationContext();

  return (needsKyc: boolean) => {
    setIncludeKYCFlow(needsKyc);
    // Verification must lead back to the transfer, and not to an investment left earlier.
    if (needsKyc && !namesTransfer({ navigationState, isOnboarding })) {
      void setNavigationState(NavigationState.MoveFundsKYC);
    }
  };
}
