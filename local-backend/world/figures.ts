import type { SecuritySubtypeName } from '../generated/schema.ts';
import { dayOf, daysBetween } from './calendar.ts';
import type { Account, FundsTransfer, Investment, LedgerEntry, User } from './types.ts';
import { hasCompletedKyc } from './users.ts';

// No total is stored anywhere. Each is worked out here from the ledger, so they all agree.

const UNVERIFIED_WEEKLY_LIMIT_CENTS = 500_000;
export const LARGEST_TRANSFER_CENTS = 100_000_000;
const DAYS_IN_A_YEAR = 365;

export const sum = <T>(items: T[], amount: (item: T) => number) =>
  items.reduce((total, item) => total + amount(item), 0);

const total = (entries: LedgerEntry[]) => sum(entries, (entry) => entry.cents);

export const isPending = (transfer: FundsTransfer) => transfer.state.startsWith('PENDING');

/** Includes deposits that are still on their way. */
export const cashCents = (account: Account, asOf?: Date) =>
  total(asOf ? account.ledger.filter((entry) => entry.at <= asOf) : account.ledger);

/** Deposits still on their way, less what has already been invested from them. */
export function unclearedCents(account: Account): number {
  const onTheirWay = account.ledger.filter(
    ({ kind, transfer }) =>
      kind === 'deposit' && transfer && isPending(transfer) && !transfer.investment,
  );
  return Math.min(total(onTheirWay), cashCents(account));
}

export const clearedCents = (account: Account) => cashCents(account) - unclearedCents(account);

/** Everything in the account that is neither earned nor invested. */
export const netContributionCents = (account: Account) =>
  total(account.ledger.filter((entry) => !entry.investment));

/** Null once the user's identity is verified, which lifts the limit. */
export function weeklyTransferInLeftCents(user: User, asOf = new Date()): number | null {
  if (hasCompletedKyc(user)) return null;
  const thisWeek = user.accounts
    .flatMap((account) => account.ledger)
    .filter(({ kind, at }) => kind === 'deposit' && daysBetween(at, asOf) < 7);
  return Math.max(0, UNVERIFIED_WEEKLY_LIMIT_CENTS - total(thisWeek));
}

export const allowedDepositCents = (user: User, asOf?: Date) =>
  weeklyTransferInLeftCents(user, asOf) ?? LARGEST_TRANSFER_CENTS;

/** Of every subtype when none are given. */
export const investmentsOf = (accounts: Account[], subtypes?: SecuritySubtypeName[] | null) =>
  accounts
    .flatMap((account) => account.investments)
    .filter(({ security }) => !subtypes || subtypes.includes(security.subtype));

export const isOpen = ({ state }: Investment) => state === 'PENDING' || state === 'ACTIVE';

export const isRepaid = ({ state }: Investment) => state === 'REPAID';

export const repaymentsOf = (investments: Investment[]) =>
  investments.flatMap((investment) => investment.repayments);

/** The principal that was out at that moment. */
export function moneyAtWorkCents(investments: Investment[], asOf = new Date()): number {
  const bought = investments.filter((investment) => investment.purchasedAt <= asOf);
  const repayments = repaymentsOf(bought).filter((repayment) => repayment.at <= asOf);
  return (
    sum(bought, (investment) => investment.purchaseAmountCents) -
    sum(repayments, (repayment) => repayment.principalCents)
  );
}

/** In percent: the interest, against each returned cent for as long as it was out. */
export function annualizedReturn(investments: Investment[]): number {
  const repayments = repaymentsOf(investments);
  const centDays = sum(
    repayments,
    ({ principalCents, investment, at }) =>
      principalCents * daysBetween(investment.purchasedAt, at),
  );
  const interestCents = sum(repayments, (repayment) => repayment.interestCents);
  return centDays > 0 ? Number(((interestCents * DAYS_IN_A_YEAR * 100) / centDays).toFixed(2)) : 0;
}

export const dailyInterestCents = (investment: Investment) =>
  (moneyAtWorkCents([investment]) * investment.security.rate) / 100 / DAYS_IN_A_YEAR;

/** Earned since the last payment and not yet paid. It holds fractions of a cent. */
export function accruedInterestCents(investment: Investment, asOf = new Date()): number {
  const since = investment.repayments.at(-1)?.at ?? investment.purchasedAt;
  return dailyInterestCents(investment) * daysBetween(since, asOf);
}

/** An `InvestorSummaryRollup` of these investments. */
export function rollUp(investments: Investment[], groupKey: string | null = null) {
  const repayments = repaymentsOf(investments);
  const securityCount = new Set(investments.map((investment) => investment.security)).size;
  return {
    groupKey,
    // A loan that was bought twice is still one loan.
    count: securityCount,
    investmentCount: investments.length,
    securityCount,
    amountCents: sum(investments, (investment) => investment.purchaseAmountCents),
    repaidInterestCents: sum(repayments, (repayment) => repayment.interestCents),
    repaidPrincipalCents: sum(repayments, (repayment) => repayment.principalCents),
    actualRateOfReturn: annualizedReturn(investments.filter(isRepaid)),
  };
}

export function groupBy<T>(items: T[], keyOf: (item: T) => string): [string, T[]][] {
  const groups: Record<string, T[]> = {};
  for (const item of items) (groups[keyOf(item)] ??= []).push(item);
  return Object.entries(groups);
}

/** Grouped under their days, as yyyy-MM-dd, newest day first. */
export const groupByDay = <T>(items: T[], momentOf: (item: T) => Date) =>
  groupBy(items, (item) => dayOf(momentOf(item))).sort(([day], [other]) =>
    other.localeCompare(day),
  );
