import { useRef, useState } from 'react';
import {
  BankAccountInfoDocument,
  FundsTransferTargetsDocument,
  InitiateMicroDepositVerificationDocument,
} from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useFailures } from '@/app/frame/requests/useFailures';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { Navigation, strings } from '@/app/vocabulary';
import { plaidInsteadParams } from '../linking/plaidInsteadParams';
import { bankOwnerId, withLinkedBank, type LinkedBank } from '../linking/storedTransfer';
import { useSelectedBank } from '../linking/useSelectedBank';
import type { BankNumbers } from './bankNumbersSchema';
import { useMicroDepositWait, type AcceptedLink } from './useMicroDepositWait';

/** Links a bank by its numbers, and stays busy until the two deposits are on their way. */
export function useLinkByMicroDeposits() {
  const { accountSecureId, refetchAccounts, storedFundsTransfer, setStoredFundsTransfer } =
    useAccounts();
  const navigation = useAppNavigation();
  const { mountedQueries } = useApi();
  const { reloadBank } = useSelectedBank();
  const failures = useFailures({ screen: Navigation.LinkMicroDeposit });
  const { mutate } = useRecaptchaMutation(InitiateMicroDepositVerificationDocument, {
    screen: Navigation.LinkMicroDeposit,
    refetchQueries: [FundsTransferTargetsDocument],
  });
  // An accepted link keeps the form shut, until the bank turns out to be faulty.
  const { submit, busy } = useSubmitGuard({ repeatable: true });
  const [acceptedLink, setAcceptedLink] = useState<AcceptedLink | null>(null);
  const unansweredNumbers = useRef('');

  function suggestPlaid() {
    const params = plaidInsteadParams(strings.LINK_MICRODEPOSITS.TRY_PLAID);
    navigation.navigate(Navigation.BankLinkError, params);
  }

  function showPending(bank: LinkedBank | null) {
    if (bank && storedFundsTransfer && bankOwnerId(storedFundsTransfer) === accountSecureId) {
      setStoredFundsTransfer(withLinkedBank(storedFundsTransfer, bank));
    }
    navigation.replace(Navigation.PendingBankAccount, { goBack: false, fromMicroDeposit: true });
  }

  useMicroDepositWait(acceptedLink, {
    onPending: showPending,
    onIssue() {
      void refetchAccounts();
      setAcceptedLink(null);
      suggestPlaid();
    },
  });

  async function initiate(input: BankNumbers & { accountSecureId: string }): Promise<AcceptedLink> {
    const { trustline } = await mutate({ input });
    if (!trustline) throw failures.generic('noPayload', 'trustline is null');

    const { id, descriptiveName } = trustline.bankAccount ?? {};
    return {
      trustlineId: trustline.id,
      bank: id && descriptiveName ? { id, descriptiveName } : null,
    };
  }

  /** The backend also refuses numbers that it took in a try without an answer. */
  async function followRefusal(numbers: string) {
    void refetchAccounts();
    mountedQueries.refetch([BankAccountInfoDocument]);
    const linked = await reloadBank();
    if (!navigation.isFocused()) return;

    const isTaken = numbers === unansweredNumbers.current && linked?.isMicroDepositPending;
    if (isTaken && linked.achBankAccountId) {
      showPending({ id: linked.achBankAccountId, descriptiveName: linked.achDescriptiveName });
    } else if (linked?.isOnProbation) {
      navigation.navigate(Navigation.ManageBankAccounts);
    } else suggestPlaid();
  }

  function showFailure({ kind, handled, leavesDoubt, text }: RequestFailure, numbers: string) {
    if (leavesDoubt) unansweredNumbers.current = numbers;
    if (handled) return;
    if (kind === 'refused') return followRefusal(numbers);
    if (!navigation.isFocused()) return;

    if (kind === 'noPayload') suggestPlaid();
    else navigation.navigate(Navigation.Error, { message: text });
  }

  async function linkBank(numbers: BankNumbers) {
    if (!accountSecureId || acceptedLink) return;
    await submit(() => initiate({ ...numbers, accountSecureId }), {
      onSuccess: setAcceptedLink,
      onFailure: (failure) => showFailure(failure, JSON.stringify(numbers)),
    });
  }

  return { linkBank, busy: busy || acceptedLink !== null };
}
