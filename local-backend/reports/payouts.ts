import type { DateGraphGranularity } from '../generated/schema.ts';
import { dayOf, daysAgo } from '../world/calendar.ts';
import { groupBy, isRepaid, rollUp, sum } from '../world/figures.ts';
import type { Investment } from '../world/types.ts';

type Period = DateGraphGranularity;

/** The first day of the week (a Monday), month or year that holds this moment, as yyyy-MM-dd. */
function startOf(period: Period, moment: Date) {
  const day = new Date(moment);
  if (period === 'WEEK') day.setDate(day.getDate() - ((day.getDay() + 6) % 7));
  if (period === 'MONTH') day.setDate(1);
  if (period === 'YEAR') day.setMonth(0, 1);
  return dayOf(day);
}

/**
 * What was paid out since the look-back's first day. A loan counts when it is paid off, with all
 * its interest, as it does in the summaries of repaid loans that stand beside these figures.
 */
function payoutsOf(investments: Investment[], lookbackDays: number) {
  const firstDay = dayOf(daysAgo(lookbackDays));
  return investments
    .flatMap(({ security, repaidAt, repayments }) => {
      if (security.subtype !== 'LOAN') return repayments;
      return repaidAt ? repayments.map((repayment) => ({ ...repayment, at: repaidAt })) : [];
    })
    .filter(({ at }) => dayOf(at) >= firstDay);
}

export function payoutsSummary(investments: Investment[], lookbackDays: number) {
  const paid = payoutsOf(investments, lookbackDays);
  return {
    repaidInterestCents: sum(paid, (payout) => payout.interestCents),
    repaidPrincipalCents: sum(paid, (payout) => payout.principalCents),
    totalPaymentsAmountCents: sum(paid, (payout) => payout.cents),
  };
}

/** One point for each calendar period that the look-back touches, oldest first. */
export function payoutsOverTime(
  investments: Investment[],
  { lookbackDays, granularity }: { lookbackDays: number; granularity: Period },
) {
  const paidIn = new Map(
    groupBy(payoutsOf(investments, lookbackDays), ({ at }) => startOf(granularity, at)),
  );
  const periods = Array.from({ length: lookbackDays + 1 }, (_, index) =>
    startOf(granularity, daysAgo(lookbackDays - index)),
  );

  return [...new Set(periods)].map((date) => {
    const paid = paidIn.get(date) ?? [];
    return {
      date,
      amountCents: sum(paid, (payout) => payout.cents),
      netEarningsCents: sum(paid, (payout) => payout.interestCents),
      repaymentCents: sum(paid, (payout) => payout.principalCents),
      investmentCount: new Set(paid.map((payout) => payout.investment)).size,
    };
  });
}

export function repaidLoanDetails(loans: Investment[]) {
  const by = (period: Period) =>
    groupBy(loans.filter(isRepaid), ({ repaidAt }) => (repaidAt ? startOf(period, repaidAt) : ''));
  const current = (period: Period) =>
    rollUp(new Map(by(period)).get(startOf(period, new Date())) ?? []);

  return {
    allLoanInvestmentsSummaryByRepaymentMonth: by('MONTH').map(([month, repaid]) =>
      rollUp(repaid, month),
    ),
    loanInvestmentsSummaryThisWeek: current('WEEK'),
    loanInvestmentsSummaryThisMonth: current('MONTH'),
    loanInvestmentsSummaryThisYear: current('YEAR'),
  };
}
