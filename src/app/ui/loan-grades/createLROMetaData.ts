import type { GradeGroup } from './gradeTypes';

export interface LROMetaData {
  /** Cents of simple interest until every loan matures. */
  expectedReturn: number;
  /** Per cent, weighted by the amount in each loan. */
  blendedRate: number;
  /** Months. */
  termRange: { min: number; max: number };
  /** Months until the loans that have matured have paid the total back. */
  breakEvenPoint: number;
}

interface Holding {
  cents: number;
  rate: number;
  months: number;
}

const interestCents = ({ cents, rate, months }: Holding) => (rate * cents * months) / (100 * 12);

function breakEvenPoint(shortestFirst: Holding[], totalCents: number) {
  let months = 0;
  let repaidCents = 0;
  for (const holding of shortestFirst) {
    if (repaidCents >= totalCents) break;
    repaidCents += holding.cents + interestCents(holding);
    months = holding.months;
  }
  return months;
}

/** The figures that a strategy card shows for a selection of loans. */
export function createLROMetaData(groups: readonly GradeGroup[], totalCents: number): LROMetaData {
  const holdings = groups
    .flatMap((group) => group.loans)
    .map((loan) => ({
      cents: loan.investingAmountCents ?? 0,
      rate: loan.rate ?? 0,
      months: loan.remainingTermMonths ?? 0,
    }))
    .sort((a, b) => a.months - b.months);
  const weightedRates = holdings.reduce((sum, { rate, cents }) => sum + rate * cents, 0);

  return {
    expectedReturn: holdings.reduce((sum, holding) => sum + Math.round(interestCents(holding)), 0),
    blendedRate: totalCents ? weightedRates / totalCents : 0,
    termRange: { min: holdings[0]?.months ?? 0, max: holdings.at(-1)?.months ?? 0 },
    breakEvenPoint: breakEvenPoint(holdings, totalCents),
  };
}
