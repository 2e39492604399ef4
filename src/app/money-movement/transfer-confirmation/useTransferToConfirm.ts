import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { Navigation, TransferActivityType } from '@/app/vocabulary';
import { newStartDay } from '../schedules/scheduleDays';
import { resolveTransfer } from './resolveTransfer';

/** The route's record, else the stored one. The last one stays when a success clears the store. */
export function useTransferToConfirm() {
  const { fundsTransferParams } = useRouteParams(Navigation.TransferConfirmation);
  const { storedFundsTransfer } = useAccounts();
  const given = fundsTransferParams ?? storedFundsTransfer;

  const [last, setLast] = useState(given);
  if (given && given !== last) setLast(given);

  const transfer = resolveTransfer(given ?? last ?? {});
  const { transferActivityType: kind, scheduleStartOn } = transfer;
  // Linking a bank or verifying an identity can take longer than a new schedule had until its start.
  return kind === TransferActivityType.ScheduleRecurringTransfer && scheduleStartOn
    ? { ...transfer, scheduleStartOn: newStartDay(scheduleStartOn) }
    : transfer;
}
