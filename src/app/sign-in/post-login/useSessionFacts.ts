import { useIsFocused } from '@react-navigation/native';
import { useMarlowAccount } from '@/app/frame/account-data/useMarlowAccount';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useContactInformationVerified } from '../contact-verification/useContactInformationVerified';
import type { SessionFacts } from './postLoginRoute';

export function useSessionFacts(): SessionFacts {
  const { user, accounts, uuid, kycState, isOnboarding, hasOtherAccounts, hasInvestorAccounts } =
    useAccounts();
  const { isEmailVerified, isSmsVerified } = useContactInformationVerified();
  const { marlowAccount, marlowBankAccountLoading } = useMarlowAccount();
  const isFocused = useIsFocused();

  return {
    hasUser: user !== null,
    hasAccounts: accounts.length > 0,
    uuid,
    kycState,
    isEmailVerified,
    isSmsVerified,
    isOnboarding,
    hasOnlyOtherAccounts: hasOtherAccounts && !hasInvestorAccounts,
    hasMarlowAccount: marlowAccount !== null && !marlowBankAccountLoading,
    isFocused,
  };
}
