import type { GetPortfolioPerformanceQuery } from '@/app/api/generated/operations';
import { stateArray } from '@/app/ui/format/states';
import { gradeColor } from '@/app/ui/loan-grades/gradeColor';
import { Grade } from '@/app/vocabulary';

const STATE_PALETTE = ['#29CCCE', '#1DC962', '#B179FF', '#00BAF8'];
const NAMED_STATES = STATE_PALETTE.length - 1;

type Performance = Record<
  'securityCount' | 'expectedRateOfReturn' | 'amountCents' | 'portfolioPercentage',
  number | null
>;

function figuresOf(performance: Performance) {
  return {
    quantity: performance.securityCount ?? 0,
    dollarAmountInvested: (performance.amountCents ?? 0) / 100,
    averageRate: performance.expectedRateOfReturn?.toFixed(1) ?? '0',
    percentOfTotal: performance.portfolioPercentage ?? 0,
  };
}

export type PerformanceFigures = ReturnType<typeof figuresOf>;

/** The largest states by name, and the rest together. */
function stateSlices(rows: { state: string; percentOfTotal: number }[]) {
  const largest = rows
    .map(({ state, percentOfTotal }) => ({ label: state, value: percentOfTotal }))
    .sort((one, other) => other.value - one.value)
    .slice(0, NAMED_STATES);
  // Rounded shares can add up to a little over 100.
  const rest = Math.max(0, 100 - largest.reduce((sum, { value }) => sum + value, 0));
  const slices = [...largest, { label: 'Other', value: rest }];

  return STATE_PALETTE.flatMap((color, place) => {
    const slice = slices[place];
    return slice ? { ...slice, color } : [];
  });
}

export function getAQ3PortfolioPerformanceData(data?: GetPortfolioPerformanceQuery | null) {
  const summary = data?.account?.summary;

  const byGrade = Object.values(Grade).flatMap((grade) => {
    const entry = summary?.performanceByGrade?.find(({ letterGrade }) => letterGrade === grade);
    return entry ? { grade, color: gradeColor(grade), ...figuresOf(entry) } : [];
  });
  const byState = stateArray.flatMap((state) => {
    const entry = summary?.openLoansInvestmentsSummaryByGeographicRegion?.find(
      ({ region }) => region === state,
    );
    return entry ? { state, ...figuresOf(entry) } : [];
  });

  return {
    portfolioDetailsByGrade: byGrade,
    portfolioDetailsByGradePieChartData: byGrade.map(({ quantity, color }) => ({
      value: quantity,
      color,
    })),
    portfolioDetailsByState: byState,
    portfolioDetailsByStatePieChartData: stateSlices(byState),
  };
}
