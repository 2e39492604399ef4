import { MarlowAccountsDocument } from '@/app/api/generated/operations';
import { getAqTrustline } from '../accounts/trustlines';
import { useAccounts } from '../accounts/useAccounts';
import { useApiQuery } from '../requests/useApiQuery';
import { reusableMarlowBank } from './reusableMarlowBank';
import { useBankAccountInfo } from './useBankAccountInfo';

/** The user's legacy Marlow account, if they have one. */
export function useMarlowAccount() {
  const { accountSecureId } = useAccounts();
  const { achBankAccountId } = useBankAccountInfo(accountSecureId);
  const { data, loading, failure, refetch } = useApiQuery(MarlowAccountsDocument, {
    report: 'none',
  });
  const accounts = data?.accounts ?? [];
  const marlowAccount = accounts[0] ?? null;

  return {
    marlowAccount,
    marlowBankAccount: reusableMarlowBank(accounts, achBankAccountId),
    marlowAlderquayBankAccount: getAqTrustline(marlowAccount)?.bankAccount ?? null,
    currentBalanceCents: data?.zazivInvestorProfile?.currentBalanceCents ?? null,
    clearedBalanceCents: data?.zazivInvestorProfile?.clearedBalanceCents ?? null,
    marlowBankAccountLoading: loading,
    marlowBankAccountError: failure,
    refetchMarlowAccount: refetch,
  };
}
