import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { RecurringTransferScheduleInterval, TransferActivityType } from '@/app/vocabulary';
import { useRecurringTransferSchedules } from '../schedules/useRecurringTransferSchedules';
import { EXTERNAL_ACCOUNT_TYPE } from '../targets/transferSelections';
import { useCreateFundsTransfer } from './useCreateFundsTransfer';

const { FirstAndFifteenth } = RecurringTransferScheduleInterval;

function fail(text: string): never {
  throw new RequestFailure('other', { text });
}

function scheduleId({ id }: FundsTransferParams, action: 'update' | 'remove') {
  if (!id) {
    fail(`can not ${action} recurring transfer schedule.  missing recurring transfer schedule id`);
  }
  return Number.parseInt(id, 10);
}

function newScheduleInput(transfer: FundsTransferParams) {
  const { amountCents, toAccountId, interval, scheduleStartOn } = transfer;
  if (!amountCents || !toAccountId || !interval) {
    fail('can not create recurring transfer.  missing recurring transfer data');
  }
  if (interval === FirstAndFifteenth && transfer.recurringTransferSchedule?.interval === interval) {
    fail('Only one 1st and 15th recurring transfer can be scheduled per account.');
  }
  return {
    accountSecureId: toAccountId,
    recurringTransferSchedule: {
      amountCents,
      interval,
      sourceType: 'DwollaBankAccount',
      destinationType: 'AlderquayInvestorAccount',
      scheduleStartOn,
    },
  };
}

/**
 * Sends the one request that a record asks for. It resolves with the transaction number of a
 * one-time transfer, and rejects with a `RequestFailure`.
 */
export function useSendTransfer() {
  const schedules = useRecurringTransferSchedules();
  const { createExternalFundsTransfer, createInternalFundsTransfer } = useCreateFundsTransfer();

  function confirmTransferFunds(transfer: FundsTransferParams) {
    const { amountCents, fromAccountId, toAccountId, fromBankAccountId, toBankAccountId } =
      transfer;
    if (!amountCents) fail('can not transfer funds.  missing transfer data');
    if (transfer.isInternalTransfer) {
      return createInternalFundsTransfer({ fromAccountId, toAccountId, amountCents });
    }
    const accountId =
      transfer.fromAccountType === EXTERNAL_ACCOUNT_TYPE ? toAccountId : fromAccountId;
    return createExternalFundsTransfer({
      accountId,
      fromBankAccountId,
      toBankAccountId,
      amountCents,
    });
  }

  return async (transfer: FundsTransferParams) => {
    const { amountCents, scheduleStartOn } = transfer;

    switch (transfer.transferActivityType) {
      case TransferActivityType.ScheduleRecurringTransfer: {
        const input = newScheduleInput(transfer);
        await schedules.createRecurringTransferSchedule({ variables: { input } });
        return undefined;
      }
      case TransferActivityType.EditRecurring: {
        const recurringTransferSchedule = { amountCents, scheduleStartOn };
        const input = { id: scheduleId(transfer, 'update'), recurringTransferSchedule };
        await schedules.updateRecurringTransferSchedule({ variables: { input } });
        return undefined;
      }
      case TransferActivityType.CancelRecurring: {
        const input = { id: scheduleId(transfer, 'remove') };
        await schedules.removeRecurringTransferSchedule({ variables: { input } });
        return undefined;
      }
      default:
        return confirmTransferFunds(transfer);
    }
  };
}
