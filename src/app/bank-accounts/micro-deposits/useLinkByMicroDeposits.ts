import { useState } from 'react';
import {
  FundsTransferTargetsDocument,
  InitiateMicroDepositVerificationDocument,
} from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { Navigation, strings } from '@/app/vocabulary';
import { plaidInsteadParams } from '../linking/plaidInsteadParams';
import { bankOwnerId, withLinkedBank } from '../linking/storedTransfer';
import type { BankNumbers } from './bankNumbersSchema';
import { useMicroDepositWait, type AcceptedLink } from './useMicroDepositWait';

/** Links a bank by its numbers, and stays busy until the two deposits are on their way. */
export function useLinkByMicroDeposits() {
  const { accountSecureId, refetchAccounts, storedFundsTransfer, setStoredFundsTransfer } =
    useAccounts();
  const navigation = useAppNavigation();
  const { mutate } = useRecaptchaMutation(InitiateMicroDepositVerificationDocument, {
    screen: Navigation.LinkMicroDeposit,
    refetchQueries: [FundsTransferTargetsDocument],
  });
  // An accepted link keeps the form shut, until the bank turns out to be faulty.
  const { submit, busy } = useSubmitGuard({ repeatable: true });
  const [acceptedLink, setAcceptedLink] = useState<AcceptedLink | null>(null);

  function suggestPlaid() {
    const params = plaidInsteadParams(strings.LINK_MICRODEPOSITS.TRY_PLAID);
    navigation.navigate(Navigation.BankLinkError, params);
  }

  useMicroDepositWait(acceptedLink, {
    onPending(bank) {
      if (bank && storedFundsTransfer && bankOwnerId(storedFundsTransfer) === accountSecureId) {
        setStoredFundsTransfer(withLinkedBank(storedFundsTransfer, bank));
      }
      navigation.replace(Navigation.PendingBankAccount, { goBack: false, fromMicroDeposit: true });
    },
    onIssue() {
      void refetchAccounts();
      setAcceptedLink(null);
      suggestPlaid();
    },
  });

  async function initiate(input: BankNumbers & { accountSecureId: string }): Promise<AcceptedLink> {
    const { trustline } = await mutate({ input });
    if (!trustline) throw new RequestFailure('noPayload');

    const { id, descriptiveName } = trustline.bankAccount ?? {};
    return {
      trustlineId: trustline.id,
      bank: id && descriptiveName ? { id, descriptiveName } : null,
    };
  }

  function showFailure({ kind, handled, text }: RequestFailure) {
    if (handled) return;
    // A refusal may have left a trustline behind.
    if (kind === 'refused') void refetchAccounts();
    if (!navigation.isFocused()) return;

    if (kind === 'refused' || kind === 'noPayload') suggestPlaid();
    else navigation.navigate(Navigation.Error, { message: text });
  }

  async function linkBank(numbers: BankNumbers) {
    if (!accountSecureId || acceptedLink) return;
    await submit(() => initiate({ ...numbers, accountSecureId }), {
      onSuccess: setAcceptedLink,
      onFailure: showFailure,
    });
  }

  return { linkBank, busy: busy || acceptedLink !== null };
}
