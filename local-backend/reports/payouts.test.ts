/*
 * Checks that the payout figures agree with one another when they are computed along different
 * paths from the same seeded investor. Bars over time are compared with the summary of the same
 * look-back, and bars of loans with the monthly summaries of repaid loans. All tests read the same
 * accounts and change nothing in them.
 */
import { createBackend } from '../createBackend.ts';
import { investmentsOf, isRepaid, repaymentsOf, rollUp, sum } from '../world/figures.ts';
import { payoutsOverTime, payoutsSummary, repaidLoanDetails } from './payouts.ts';

const { accounts } = createBackend().investor('seasoned');

test.each([
  [0, 'DAY'],
  [100, 'WEEK'],
  [400, 'MONTH'],
  [1465, 'YEAR'],
] as const)('the bars of %i days by %s add up to their total', (lookbackDays, granularity) => {
  const investments = investmentsOf(accounts);
  const bars = payoutsOverTime(investments, { lookbackDays, granularity });
  expect(sum(bars, (bar) => bar.amountCents)).toBe(
    payoutsSummary(investments, lookbackDays).totalPaymentsAmountCents,
  );
});

test("each month's bar of loans is that month's summary, and together they are all time", () => {
  const loans = investmentsOf(accounts, ['LOAN']);
  const bars = payoutsOverTime(loans, { lookbackDays: 1465, granularity: 'MONTH' });
  const months = repaidLoanDetails(loans).allLoanInvestmentsSummaryByRepaymentMonth;

  for (const { groupKey, repaidInterestCents, repaidPrincipalCents } of months) {
    // Both sides name a month by its first day, so the bar's date can be matched with the group
    // key directly.
    expect(bars.find(({ date }) => date === groupKey)?.amountCents).toBe(
      repaidInterestCents + repaidPrincipalCents,
    );
  }
  const repaid = loans.filter(isRepaid);
  // Without this the loop above would also pass on an empty or very short list of months.
  expect(months.length).toBeGreaterThan(12);
  expect(sum(bars, (bar) => bar.netEarningsCents)).toBe(rollUp(repaid).repaidInterestCents);
  expect(sum(bars, (bar) => bar.amountCents)).toBe(sum(repaymentsOf(repaid), ({ cents }) => cents));
});
