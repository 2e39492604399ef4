import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { Navigation, TransferActivityType } from '@/app/vocabulary';
import { useStartDay } from '../schedules/useStartDay';
import { resolveTransfer } from './resolveTransfer';

const { ScheduleRecurringTransfer, EditRecurring } = TransferActivityType;

/** The route's record, else the stored one. The last one stays when a success clears the store. */
export function useTransferToConfirm() {
  const { fundsTransferParams } = useRouteParams(Navigation.TransferConfirmation);
  const { storedFundsTransfer } = useAccounts();
  const given = fundsTransferParams ?? storedFundsTransfer;

  const [last, setLast] = useState(given);
  if (given && given !== last) setLast(given);

  const transfer = resolveTransfer(given ?? last ?? {});
  const { transferActivityType: kind, scheduleStartOn, interval } = transfer;
  const sendsDay = kind === ScheduleRecurringTransfer || kind === EditRecurring;
  const { startDay, withStartDay } = useStartDay(sendsDay ? scheduleStartOn : undefined, interval);

  return {
    transfer: { ...transfer, scheduleStartOn: startDay ?? scheduleStartOn },
    withStartDay,
  };
}
