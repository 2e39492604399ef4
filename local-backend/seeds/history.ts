import { daysAgo, daysAhead, daysBetween } from '../world/calendar.ts';
import { accruedInterestCents, cashCents, moneyAtWorkCents } from '../world/figures.ts';
import { deposit, invest, repay, runAutoInvestor } from '../world/ledger.ts';
import type { Account, Investment, Loan, World } from '../world/types.ts';

const MONTH = 30;
const CORBEL_FEE_SHARE = 0.05;

type Step = (past: { at: Date; settled: true }) => unknown;

const dayNumber = (date: Date) => Math.round(daysBetween(date, daysAhead(1))) - 1;

/** That share of the account's cash, in the $10 units in which loans are sold. */
const shareOfCash = (account: Account, share: number) =>
  Math.floor((cashCents(account) * share) / 1000) * 1000;

/**
 * Plans an investor's past in any order, then plays it day by day through the ledger, so that a
 * seed can no more overdraw an account than a request can. Days are counted back from today.
 */
export function planHistory(world: World) {
  const steps: Step[][] = [];

  function on(day: number, step: Step) {
    if (day >= 0) (steps[day] ??= []).push(step);
  }

  function every(days: number, [from, until]: [number, number], step: Step) {
    for (let day = from; day >= until; day -= days) on(day, step);
  }

  function pay(investment: Investment, principalCents: number, at: Date, feeShare = 0) {
    const earnedCents = Math.round(accruedInterestCents(investment, at));
    const feeCents = Math.round(earnedCents * feeShare);
    repay(investment, { principalCents, interestCents: earnedCents - feeCents, feeCents, at });
  }

  function planLoanPayments(investment: Investment, loan: Loan) {
    const maturity = dayNumber(loan.maturesAt);
    if (loan.paymentType === 'PAY_MONTHLY') {
      const first = dayNumber(investment.purchasedAt) - MONTH;
      every(MONTH, [first, maturity + 1], ({ at }) => pay(investment, 0, at));
    }
    on(maturity, ({ at }) => pay(investment, investment.purchaseAmountCents, at));
  }

  function planDisbursements(investment: Investment) {
    const { termMonths } = investment.security;
    const bought = dayNumber(investment.purchasedAt);
    every(MONTH, [bought - MONTH, bought - termMonths * MONTH], ({ at }) => {
      const paymentsLeft = termMonths - investment.repayments.length;
      const principalCents = Math.round(moneyAtWorkCents([investment]) / paymentsLeft);
      pay(investment, principalCents, at, CORBEL_FEE_SHARE);
    });
  }

  function planRepayments(investment: Investment) {
    const loan = world.loans.find((candidate) => candidate === investment.security);
    if (loan) planLoanPayments(investment, loan);
    else planDisbursements(investment);
  }

  const corbelProductAt = (at: Date) =>
    at < world.indexCohort.closesAt ? world.indexCohort : world.corbel;

  const nextToClose = (at: Date, count: number) =>
    world.loans.filter((loan) => loan.closesAt >= at).slice(0, count);

  return {
    on,
    every,

    depositMonthly(account: Account, cents: number, span: [number, number]) {
      every(MONTH, span, (past) => deposit(account, cents, past));
    },

    /** Puts half of the cash into the loan that is next to close. */
    buyLoans(account: Account, days: number, span: [number, number]) {
      every(days, span, (past) => {
        const [security] = nextToClose(past.at, 1);
        const cents = shareOfCash(account, 0.5);
        if (security && cents > 0) planRepayments(invest(account, { security, cents }, past));
      });
    },

    buyCorbel(account: Account, cents: number, span: [number, number]) {
      every(14, span, (past) => {
        planRepayments(invest(account, { security: corbelProductAt(past.at), cents }, past));
      });
    },

    /** A run every two weeks: into two loans, or into one loan and the Corbel product of its day. */
    runAutomatically(account: Account, into: 'loans' | 'corbel', span: [number, number]) {
      every(14, span, (past) => {
        const cents = shareOfCash(account, 0.2);
        if (cents === 0) return;
        const loans = nextToClose(past.at, into === 'loans' ? 2 : 1);
        const orders = [
          ...loans.map((security) => ({ security, cents })),
          ...(into === 'corbel' ? [{ security: corbelProductAt(past.at), cents: cents * 3 }] : []),
        ];
        runAutoInvestor(account, orders, past).investments.forEach(planRepayments);
      });
    },

    play() {
      for (let day = steps.length - 1; day >= 0; day -= 1) {
        for (const step of steps[day] ?? []) step({ at: daysAgo(day), settled: true });
      }
    },
  };
}
