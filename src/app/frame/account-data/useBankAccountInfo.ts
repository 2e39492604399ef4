import { ACCOUNT_BANK_INFO } from '@/app/api/accounts';
import { DarkFlag } from '@/app/vocabulary';
import { useFeatureFlag } from '../flags/useFeatureFlag';
import { useApiQuery } from '../requests/useApiQuery';
import { bankAccountFacts } from './bankAccountFacts';

/** The state of an account's linked bank, fresher than the accounts context has it. */
export function useBankAccountInfo(accountId: string | null | undefined) {
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const { data, loading, failure, refetch } = useApiQuery(ACCOUNT_BANK_INFO, {
    variables: { id: accountId ?? '' },
    skip: !accountId,
    report: 'none',
  });
  const allowsPending = getBooleanFeatureFlag(DarkFlag.AllowTransferInWithPendingBankAccount);

  return {
    ...bankAccountFacts(data?.account ?? null, allowsPending),
    loading,
    error: failure,
    refetch,
  };
}
