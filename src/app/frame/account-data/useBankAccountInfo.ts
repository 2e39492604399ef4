import { useState } from 'react';
import { BankAccountInfoDocument } from '@/app/api/generated/operations';
import { DarkFlag } from '@/app/vocabulary';
import { bankAccountStatus, isSettingUp } from '../accounts/bankAccountStatus';
import { getAchTrustline } from '../accounts/trustlines';
import { useFeatureFlag } from '../flags/useFeatureFlag';
import { useApiQuery } from '../requests/useApiQuery';
import { bankAccountFacts } from './bankAccountFacts';

/** The state of an account's linked bank, fresher than the accounts context has it. */
export function useBankAccountInfo(accountId: string | null | undefined) {
  const { getBooleanFeatureFlag } = useFeatureFlag();
  // A bank that is being set up is polled, and one failed read must not end that.
  const [isPolled, setIsPolled] = useState(false);
  const { data, loading, failure, refetch } = useApiQuery(BankAccountInfoDocument, {
    variables: { id: accountId ?? '' },
    skip: !accountId,
    report: 'none',
    reloadsAlone: true,
    keepsLastAnswer: isPolled,
    onData: ({ account }) => setIsPolled(isSettingUp(bankAccountStatus(getAchTrustline(account)))),
  });
  const allowsPending = getBooleanFeatureFlag(DarkFlag.AllowTransferInWithPendingBankAccount);

  return {
    ...bankAccountFacts(data?.account ?? null, allowsPending),
    loading,
    error: failure,
    refetch,
  };
}
