import { FundsTransferTargetsDocument } from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import type { RootParamList } from '@/app/frame/navigation/RootParamList';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { Navigation } from '@/app/vocabulary';
import { useSelectedBank, type BankFacts } from './useSelectedBank';

type BankLinkErrorParams = RootParamList['BankLinkError'];

interface BankConnectionOptions {
  /** Takes the place of the screen that explains a bank which cannot move money yet. */
  onPending?: () => void;
}

/**
 * Links a bank to the selected account, one attempt at a time, and deals with every outcome but the
 * good one. That is the caller's: `bank.canInitiateFundsTransfer` turns true.
 */
export function useBankConnection({ onPending }: BankConnectionOptions = {}) {
  const { refetchAccounts } = useAccounts();
  const navigation = useAppNavigation();
  const { mountedQueries } = useApi();
  const { bank, reloadBank } = useSelectedBank();
  // A bank that turns out to be faulty may be replaced from the same screen.
  const { submit, busy } = useSubmitGuard({ repeatable: true });

  function showError(params: BankLinkErrorParams) {
    if (navigation.isFocused()) navigation.navigate(Navigation.BankLinkError, params);
  }

  async function reload() {
    // A transfer form may lie under this screen.
    mountedQueries.refetch([FundsTransferTargetsDocument]);
    // The accounts come first: the caller moves on by the bank, and the next screen reads them.
    await refetchAccounts().catch(() => undefined);
    return reloadBank();
  }

  function followUp(linked: BankFacts | undefined, errorParams: BankLinkErrorParams) {
    if (linked?.canInitiateFundsTransfer) return;
    if (linked?.hasBankAccountIssue) return showError(errorParams);
    if (onPending) return onPending();
    if (navigation.isFocused()) {
      navigation.replace(Navigation.PendingBankAccount, { goBack: false });
    }
  }

  function connect(send: () => Promise<unknown>, errorParams?: BankLinkErrorParams) {
    return submit(send, {
      onSuccess: async () => followUp(await reload(), errorParams),
      async onFailure({ kind, handled }) {
        // A bank may have been linked meanwhile. A lost answer has everything read again anyway.
        const hasNoAnswer = kind === 'transport' || kind === 'noPayload';
        const linked = hasNoAnswer ? undefined : await reload();
        if (linked?.isActive || linked?.isBeingLinked) return followUp(linked, errorParams);
        // In onboarding, nothing else leads to the dashboard, where micro-deposits are confirmed.
        if (onPending && linked?.isMicroDepositPending && navigation.isFocused()) {
          const params = { goBack: true, fromMicroDeposit: true };
          return navigation.navigate(Navigation.PendingBankAccount, params);
        }
        // "Try again" would be wrong for months. The bank's card names the day, and leads to support.
        if (linked?.isOnProbation && navigation.isFocused()) {
          return navigation.navigate(Navigation.ManageBankAccounts);
        }
        if (!handled) showError(errorParams);
      },
    });
  }

  return { bank, reloadBank, connect, connecting: busy };
}

export type BankConnection = ReturnType<typeof useBankConnection>;
