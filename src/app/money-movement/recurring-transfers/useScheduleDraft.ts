import { useState } from 'react';
import type { RecurringTransferSchedule } from '@/app/api/records';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { toWireDateTime } from '@/app/ui/format/calendarDay';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { useNow } from '@/app/ui/timing/useNow';
import { useTimeout } from '@/app/ui/timing/useTimeout';
import { SingleTransferScheduleInterval, strings, TransferActivityType } from '@/app/vocabulary';
import { hasStartDay, isRecurring, newStartDay } from '../schedules/scheduleDays';
import { usePrefilledEntries } from '../transfer-form/usePrefilledEntries';
import { isRecurringTransferDuplicate, scheduleAmountError } from './scheduleRules';
import type { ScheduleSides } from './scheduleSides';
import type { ScheduleReads } from './useScheduleReads';

const REVALIDATION_DELAY_MS = 250;
const DUPLICATE = 'A recurring transfer with these settings already exists.';
const { VALIDATION_REQUIRED, NO_ACCOUNT_SELECTED } = strings.RECURRING_TRANSFERS;

interface ScheduleDraftOptions extends ScheduleSides {
  amountCents: number;
}

interface DraftErrors {
  amountError?: string;
  intervalError?: string;
  startOnDateError?: string;
  isRecurringTransferDuplicateError?: string;
}

interface Timing {
  interval?: string;
  startOnDate?: string;
}

function timingOf(record: FundsTransferParams | null): Timing {
  const { interval, scheduleStartOn } = record ?? {};
  return {
    ...(interval ? { interval } : {}),
    ...(scheduleStartOn ? { startOnDate: scheduleStartOn } : {}),
  };
}

function useTiming(schedule: RecurringTransferSchedule | undefined) {
  const { storedFundsTransfer } = useAccounts();
  const now = useNow();
  const [entries, enter] = usePrefilledEntries(timingOf(schedule ? null : storedFundsTransfer));
  const interval = schedule?.interval ?? entries.interval ?? SingleTransferScheduleInterval.OneTime;

  return {
    interval,
    // A day that the form does not show is never sent.
    startOnDate: schedule
      ? toWireDateTime(entries.startOnDate ?? schedule.nextTransferOn)
      : newStartDay(hasStartDay(interval) ? entries.startOnDate : undefined, now),
    setInterval: (value: string) => enter({ interval: value }),
    setStartOnDate: (dateTime: string) => enter({ startOnDate: dateTime }),
  };
}

/**
 * Adds a frequency and a start day to the amount and the accounts of a form, and checks the whole
 * against the rules for a schedule.
 */
export function useScheduleDraft(
  options: ScheduleDraftOptions,
  { schedule, schedules, bank }: ScheduleReads,
) {
  const { amountCents, fromSelection, toSelection } = options;
  const { accounts, accountSecureId } = useAccounts();
  const { enqueueSnackbar } = useOverlay();
  const timing = useTiming(schedule);
  const { interval, startOnDate } = timing;
  const [errors, setErrors] = useState<DraftErrors>({});
  // Of the selected account the bank's read is fresher, but the schedule may pay into another.
  const other = accounts.find(({ id }) => id === toSelection?.accountId && id !== accountSecureId);
  const amountError = scheduleAmountError(amountCents, other ?? bank);

  const revalidateAmount = () => setErrors((last) => ({ ...last, amountError }));
  useTimeout(revalidateAmount, errors.amountError ? REVALIDATION_DELAY_MS : null, amountError);

  function validate() {
    const draft = { interval, startOnDate, accountType: toSelection?.type };
    const found: DraftErrors = {
      amountError,
      intervalError: schedule || isRecurring(interval) ? undefined : VALIDATION_REQUIRED,
      startOnDateError: startOnDate ? undefined : VALIDATION_REQUIRED,
      isRecurringTransferDuplicateError:
        !schedule && isRecurringTransferDuplicate(draft, schedules) ? DUPLICATE : undefined,
    };
    setErrors(found);
    return !Object.values(found).some(Boolean);
  }

  function recordOf(transferActivityType: TransferActivityType): FundsTransferParams {
    return {
      transferActivityType,
      id: schedule?.id,
      amountCents,
      interval: isRecurring(interval) ? interval : undefined,
      scheduleStartOn: startOnDate,
      fromAccountDescription: fromSelection?.label,
      fromBankAccountId: fromSelection?.value,
      toAccountDescription: toSelection?.label,
      toBankAccountId: toSelection?.value,
      toAccountId: toSelection?.accountId,
    };
  }

  /** What to confirm, or null when the form shows why there is nothing yet. */
  function validRecord() {
    if (!validate()) return null;
    if (!fromSelection || !toSelection) {
      enqueueSnackbar({ body: NO_ACCOUNT_SELECTED });
      return null;
    }
    const { EditRecurring, ScheduleRecurringTransfer } = TransferActivityType;
    return recordOf(schedule ? EditRecurring : ScheduleRecurringTransfer);
  }

  /** The schedule as it stands, whatever has been typed since. No rule keeps a debit from stopping. */
  function cancellationRecord(): FundsTransferParams {
    return {
      ...recordOf(TransferActivityType.CancelRecurring),
      amountCents: schedule?.amountCents ?? undefined,
      scheduleStartOn: toWireDateTime(schedule?.nextTransferOn),
    };
  }

  return {
    ...timing,
    ...errors,
    validRecord,
    cancellationRecord,
  };
}

export type ScheduleDraft = ReturnType<typeof useScheduleDraft>;
