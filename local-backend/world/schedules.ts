/*
 * Keeps a user's recurring transfers and recurring investments in one list and tells them apart by
 * whether they have a target security. createSchedule checks what a client sends and leaves the
 * storing to addSchedule, which does not check amounts or dates itself. Removing a schedule only
 * dates it, and schedulesOf then passes over it.
 */
import type {
  RecurringTransferScheduleChangesInput,
  RecurringTransferScheduleInput,
} from '../generated/schema.ts';
import { accountsOf } from './accounts.ts';
import { dayOf, daysAgo, daysAhead } from './calendar.ts';
import { LARGEST_TRANSFER_CENTS } from './figures.ts';
import { byId, found, refuse } from './refuse.ts';
import type { Account, Schedule, Security, User } from './types.ts';
import { nextId } from './users.ts';

/**
 * Ten dollars, the least for a recurring transfer.
 */
const MINIMUM_CENTS = 1000;

/** Each kind has operations of its own, which do not see the other's schedules. */
type Kind = 'transfer' | 'investment';

type ScheduleDetails = Pick<Schedule, 'amountCents' | 'interval'> & Partial<Schedule>;

export function schedulesOf(user: User, kind: Kind, accountSecureIds?: string[]) {
  const accounts = accountsOf(user, accountSecureIds);
  return user.schedules.filter(
    ({ account, targetSecurity, removedAt }) =>
      !removedAt &&
      accounts.includes(account) &&
      Boolean(targetSecurity) === (kind === 'investment'),
  );
}

export const scheduleById = (user: User, kind: Kind, id: string | number) =>
  byId(schedulesOf(user, kind), id, 'Recurring transfer schedule');

function checkedAmount(cents: number, minimumCents = MINIMUM_CENTS) {
  if (cents < minimumCents) {
    refuse('BAD_REQUEST', `amount must be at least $${(minimumCents / 100).toFixed(2)}`);
  }
  if (cents > LARGEST_TRANSFER_CENTS) {
    refuse('BAD_REQUEST', 'amount must be at most $1,000,000.00');
  }
  return cents;
}

/** The UTC date of what was sent. The device's today may be a day before or after the backend's. */
function checkedDay(sent: string | Date) {
  const day = new Date(sent).toISOString().slice(0, 10);
  // Days written as yyyy-MM-dd sort as texts in date order. With today at 2025-02-10, the days
  // from 2025-02-09 to 2025-04-12 pass, one day wider at each end to allow for the device's clock.
  if (day < dayOf(daysAgo(1)) || day > dayOf(daysAhead(61))) {
    refuse('BAD_REQUEST', 'start date must be within the next 60 days');
  }
  return day;
}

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

export function createSchedule(
  account: Account,
  input: RecurringTransferScheduleInput,
  targetSecurity: Security | null = null,
) {
  const { amountCents, interval, scheduleStartOn, sourceType, destinationType } = input;
  const bank = found(account.bankTrustline.bankAccount, 'Bank account');

  if (sourceType !== 'DwollaBankAccount' || destinationType !== 'AlderquayInvestorAccount') {
    refuse('BAD_REQUEST', 'a schedule must run from a bank account into an investor account');
  }
  // Only this path turns away a broken bank link. addSchedule asks no more than that a bank
  // account exists.
  if (bank.state === 'BROKEN') refuse('BROKEN_BANK_ACCOUNT', 'bank account must be linked again');

  return addSchedule(account, {
    // A recurring investment may start from one cent.
    amountCents: checkedAmount(amountCents, targetSecurity ? 1 : MINIMUM_CENTS),
    interval,
    targetSecurity,
    ...(scheduleStartOn && { scheduleStartOn: checkedDay(scheduleStartOn) }),
  });
}

export function updateSchedule(schedule: Schedule, changes: RecurringTransferScheduleChangesInput) {
  const { amountCents, scheduleStartOn } = changes;
  return Object.assign(schedule, {
    amountCents: checkedAmount(amountCents ?? schedule.amountCents),
    scheduleStartOn: scheduleStartOn ? checkedDay(scheduleStartOn) : schedule.scheduleStartOn,
    updatedAt: new Date(),
  });
}

export const removeSchedule = (schedule: Schedule) =>
  Object.assign(schedule, { removedAt: new Date(), updatedAt: new Date() });
