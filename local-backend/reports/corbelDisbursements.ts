/*
 * Sums what an account's REIT and JUNIPER_INDEX_COHORT holdings paid, one row per day, by
 * gathering their repayments, grouping them by day and totalling each group.
 */
import { groupByDay, investmentsOf, repaymentsOf, sum } from '../world/figures.ts';
import type { Account, Repayment } from '../world/types.ts';

/** What the Corbel products paid to the account on each day, newest first, in dollars. */
export function corbelDisbursementDays(account: Account) {
  const payments = repaymentsOf(investmentsOf([account], ['REIT', 'JUNIPER_INDEX_COHORT']));

  return groupByDay(payments, ({ at }) => at).map(([disbursementDate, paid]) => {
    // Adds up in cents and divides once, so payments of 1050 and 275 cents give 13.25 dollars. The
    // gross realized figure adds the fee back to the interest: 450 and 50 cents give 5 dollars.
    const dollars = (cents: (payment: Repayment) => number) => sum(paid, cents) / 100;
    return {
      disbursementDate,
      totalReturnAmount: dollars((payment) => payment.cents),
      totalFeesAmount: dollars((payment) => payment.feeCents),
      totalReturnOfCapitalAmount: dollars((payment) => payment.principalCents),
      totalGrossReturnOfCapitalAmount: dollars((payment) => payment.principalCents),
      totalRealizedReturnAmount: dollars((payment) => payment.interestCents),
      totalGrossRealizedReturnAmount: dollars(
        (payment) => payment.interestCents + payment.feeCents,
      ),
    };
  });
}
