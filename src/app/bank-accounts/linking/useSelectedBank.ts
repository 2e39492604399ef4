import { bankAccountFacts } from '@/app/frame/account-data/bankAccountFacts';
import { useBankAccountInfo } from '@/app/frame/account-data/useBankAccountInfo';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { DarkFlag } from '@/app/vocabulary';

export type BankFacts = ReturnType<typeof bankAccountFacts>;

/** The selected account's bank. What is drawn may predate a change: judge that by `reloadBank`. */
export function useSelectedBank() {
  const { accountSecureId } = useAccounts();
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const bank = useBankAccountInfo(accountSecureId);
  const allowsPending = getBooleanFeatureFlag(DarkFlag.AllowTransferInWithPendingBankAccount);

  /** Resolves with undefined when the request fails. */
  const reloadBank = useStableCallback(async (): Promise<BankFacts | undefined> => {
    const answer = await bank.refetch();
    return answer && bankAccountFacts(answer.account, allowsPending);
  });

  return { bank, reloadBank };
}
