import { dayOf, daysAhead } from './calendar.ts';
import { found } from './refuse.ts';
import type { Account, Schedule } from './types.ts';
import { nextId } from './users.ts';

type ScheduleDetails = Pick<Schedule, 'amountCents' | 'interval'> & Partial<Schedule>;

/** Draws on the account's linked bank, from tomorrow unless `details` name a day. */
export function addSchedule(account: Account, details: ScheduleDetails): Schedule {
  const schedule: Schedule = {
    id: nextId(account.owner),
    account,
    source: found(account.bankTrustline.bankAccount, 'Bank account'),
    destination: account.internalTrustline.bankAccount,
    scheduleStartOn: dayOf(daysAhead(1)),
    targetSecurity: null,
    createdAt: new Date(),
    updatedAt: new Date(),
    pausedAt: null,
    removedAt: null,
    ...details,
  };
  account.owner.schedules.push(schedule);
  return schedule;
}
