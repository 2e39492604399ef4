import {
  AccountsDocument,
  type AccountTransferInput,
  CreateAccountTransferDocument,
  CreateVerifiedFundsTransferDocument,
  type FundsTransferInput,
} from '@/app/api/generated/operations';
import { asRequestFailure, RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { FundsTransferState, Navigation, strings } from '@/app/vocabulary';

const INVALID_PARAMETERS = 'Invalid transfer parameters';
const HOLDING_PERIOD_REFUSAL =
  'You cannot transfer out newly deposited funds until it has been in your Alderquay account for';
const UNCLEARED_FUNDS =
  'Your transfer failed because there are uncleared funds still processing, please try again once all funds in your account have cleared.';
const UNSUCCESSFUL_STATES: string[] = [FundsTransferState.Failed, FundsTransferState.Rejected];

type Amount = Pick<AccountTransferInput, 'amountCents'>;
type ExternalTransfer = Partial<FundsTransferInput> & Amount;
type InternalTransfer = { fromAccountId?: string; toAccountId?: string } & Amount;

function rewordRefusal(thrown: unknown): never {
  const { kind, text } = asRequestFailure(thrown);
  if (kind !== 'refused') throw thrown;

  if (text.includes(HOLDING_PERIOD_REFUSAL)) {
    throw new RequestFailure(kind, { text: UNCLEARED_FUNDS });
  }
  if (text.toLowerCase().includes('failed to process')) {
    throw new RequestFailure(kind, { text: strings.TRANSFERS.FAILURE });
  }
  throw thrown;
}

/** The backend can answer without errors about a transfer that did not go through. */
function numberOfAccepted(
  transfer: { state: string | null; transactionNumber: string | null } | null,
) {
  if (transfer?.state && UNSUCCESSFUL_STATES.includes(transfer.state.toUpperCase())) {
    throw new RequestFailure('refused', { text: `The transfer was answered as ${transfer.state}` });
  }
  return transfer?.transactionNumber ?? undefined;
}

/** Both calls resolve with the transaction number, if any, or reject with a `RequestFailure`. */
export function useCreateFundsTransfer() {
  const options = {
    screen: Navigation.TransferConfirmation,
    recheckQueries: [AccountsDocument],
  };
  const external = useRecaptchaMutation(CreateVerifiedFundsTransferDocument, {
    ...options,
    noPayloadMessage: 'Failed to create verified funds transfer',
  });
  const internal = useRecaptchaMutation(CreateAccountTransferDocument, {
    ...options,
    noPayloadMessage: 'Failed to create account transfer',
  });

  async function createExternalFundsTransfer(transfer: ExternalTransfer) {
    const { accountId, fromBankAccountId, toBankAccountId, amountCents } = transfer;
    if (!accountId || !fromBankAccountId || !toBankAccountId) {
      throw new RequestFailure('other', { text: INVALID_PARAMETERS });
    }
    const fundsTransfer = { accountId, fromBankAccountId, toBankAccountId, amountCents };
    const payload = await external.mutate({ input: { fundsTransfer } }).catch(rewordRefusal);
    return numberOfAccepted(payload.fundsTransfer);
  }

  async function createInternalFundsTransfer(transfer: InternalTransfer) {
    const { fromAccountId, toAccountId, amountCents } = transfer;
    if (!fromAccountId || !toAccountId) {
      throw new RequestFailure('other', { text: INVALID_PARAMETERS });
    }
    const accountTransfer = {
      amountCents,
      originAccountSecureId: fromAccountId,
      destinationAccountSecureId: toAccountId,
    };
    const payload = await internal.mutate({ input: { accountTransfer } });
    return numberOfAccepted(payload.accountTransfer);
  }

  return { createExternalFundsTransfer, createInternalFundsTransfer };
}
