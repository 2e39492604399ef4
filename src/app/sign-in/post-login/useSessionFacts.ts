import { useIsFocused } from '@react-navigation/native';
import { useMarlowAccount } from '@/app/frame/account-data/useMarlowAccount';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useInFlight } from '@/app/frame/requests/useInFlight';
import { useInterval } from '@/app/ui/timing/useInterval';
import { useContactInformationVerified } from '../contact-verification/useContactInformationVerified';
import type { SessionFacts } from './postLoginRoute';

const ASK_AGAIN_MS = 5_000;

export function useSessionFacts(): SessionFacts {
  const {
    user,
    accounts,
    uuid,
    kycState,
    isOnboarding,
    mustOnboard,
    accountsFailed,
    refetchAccounts,
  } = useAccounts();
  const contact = useContactInformationVerified();
  const marlow = useMarlowAccount();
  const isFocused = useIsFocused();
  const [isAsking, whileInFlight] = useInFlight();

  // Nobody can reload this page, and a single lost answer would end the session.
  const refetches = [
    ...(accountsFailed ? [refetchAccounts] : []),
    ...(contact.error ? [contact.refetch] : []),
    ...(marlow.marlowBankAccountError ? [marlow.refetchMarlowAccount] : []),
  ];
  const askAgain = () => whileInFlight(Promise.allSettled(refetches.map((refetch) => refetch())));
  useInterval(askAgain, refetches.length > 0 && isFocused && !isAsking ? ASK_AGAIN_MS : null);

  return {
    hasUser: user !== null,
    hasAccounts: accounts.length > 0,
    uuid,
    kycState,
    isEmailVerified: contact.isEmailVerified,
    isSmsVerified: contact.isSmsVerified,
    isOnboarding,
    mustOnboard,
    hasMarlowAccount: marlow.marlowAccount !== null && !marlow.marlowBankAccountLoading,
    isFocused,
  };
}
