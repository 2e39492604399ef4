import { useState } from 'react';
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
import { bankOwnerId, withLinkedBank } from '../linking/storedTransfer';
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
    if (!trustline) throw failures.generic('noPayload', 'trustline is null');

    const { id, descriptiveName } = trustline.bankAccount ?? {};
    return {
      trustlineId: trustline.id,
      bank: id && descriptiveName ? { id, descriptiveName } : null,
    };
  }

  async function showFailure({ kind, handled, text }: RequestFailure) {
    if (handled) return;
    // A refusal may have left a trustline behind, or mean that a bank has been linked meanwhile.
    if (kind === 'refused') {
      void refetchAccounts();
      mountedQueries.refetch([BankAccountInfoDocument]);
      const linked = await reloadBank();
      // An earlier try was taken after all.
      if (linked?.isMicroDepositPending && linked.achTrustlineId) {
        return setAcceptedLink({ trustlineId: linked.achTrustlineId, bank: null });
      }
    }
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
