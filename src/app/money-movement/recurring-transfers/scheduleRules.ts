import type { RecurringTransferSchedule } from '@/app/api/records';
import { readCalendarDay } from '@/app/ui/format/calendarDay';
import { formatCents } from '@/app/ui/format/formatCents';
import {
  AppConstants,
  formatString,
  RecurringTransferScheduleInterval,
  strings,
} from '@/app/vocabulary';

const { RECURRING_TRANSFERS, ERROR } = strings;
const MINIMUM_CENTS = AppConstants.MINIMUM_RECURRING_TRANSFER_CENTS;
const MAXIMUM_CENTS = AppConstants.MAXIMUM_DWOLLA_TRANSFER_AMOUNT_CENTS;

interface FirstTransferFacts {
  isFirstFundsTransfer?: boolean | null;
  minimumFirstTransferAmountDollars?: number | null;
}

export function scheduleAmountError(amountCents: number, account: FirstTransferFacts) {
  const firstMinimum = account.isFirstFundsTransfer && account.minimumFirstTransferAmountDollars;

  if (firstMinimum && amountCents < Math.round(firstMinimum * 100)) {
    return formatString(RECURRING_TRANSFERS.VALIDATION_MINIMUM_FIRST_TRANSFER, firstMinimum);
  }
  if (!firstMinimum && amountCents < MINIMUM_CENTS) {
    return RECURRING_TRANSFERS.VALIDATION_GREATER_THAN_AMT;
  }
  if (amountCents > MAXIMUM_CENTS) {
    return formatString(ERROR.EXCEED_MAXIMUM_DEPOSIT, formatCents(MAXIMUM_CENTS));
  }
  return undefined;
}

interface NewSchedule {
  interval: string | null | undefined;
  startOnDate: string | undefined;
  accountType: string | undefined;
}

type ExistingSchedule = Pick<RecurringTransferSchedule, 'interval' | 'nextTransferOn'> & {
  account: { type: string | null } | null;
};

const dayOfMonth = (day: string | null | undefined) => readCalendarDay(day)?.getDate();

/** The same frequency into the same kind of account, on the same day of any month. */
export function isRecurringTransferDuplicate(
  draft: NewSchedule,
  schedules: readonly ExistingSchedule[],
) {
  if (!draft.accountType) return false;

  return schedules.some(
    ({ interval, account, nextTransferOn }) =>
      interval === draft.interval &&
      account?.type === draft.accountType &&
      (interval === RecurringTransferScheduleInterval.FirstAndFifteenth ||
        dayOfMonth(nextTransferOn) === dayOfMonth(draft.startOnDate)),
  );
}
