import type { JuniperIndex, SecurityOffering } from '@/app/api/records';
import { formatPercentage } from '@/app/ui/format/formatPercentage';

/** The page's figures as texts: the REIT's when one is given, else those of the index. */
export function portfolioFigures(
  reit: SecurityOffering | undefined,
  index: JuniperIndex | undefined,
) {
  const { term, ltv } =
    (reit?.__typename === 'Reit' ? reit.weightedLoanAverages : index?.weightedLoanAverages) ?? {};
  const loanToCost = [index?.loanToCostRange?.min, index?.loanToCostRange?.max];

  return {
    lowestRate: formatPercentage(index?.rateRange?.min, 1),
    highestRate: formatPercentage(index?.rateRange?.max, 1),
    loanToCostRange: loanToCost.map((percent) => formatPercentage(percent, 2)).join(' - '),
    loanTerm: typeof term === 'number' ? String(Math.round(term)) : '',
    loanToValue: formatPercentage(ltv, 2),
  };
}
