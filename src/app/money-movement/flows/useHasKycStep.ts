import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { KycState } from '@/app/vocabulary';

/** Whether the form has asked for identity verification, and the user has yet to pass it. */
export function useHasKycStep() {
  const { kycState } = useAccounts();
  const { includeKYCFlow } = useNavigationContext();
  return includeKYCFlow && kycState !== KycState.ActiveHasCompletedKyc;
}
