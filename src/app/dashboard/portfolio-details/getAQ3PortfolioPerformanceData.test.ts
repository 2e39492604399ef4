import type { GetPortfolioPerformanceQuery } from '@/app/api/generated/operations';
import { getAQ3PortfolioPerformanceData } from './getAQ3PortfolioPerformanceData';

const UNKNOWN = {
  securityCount: null,
  expectedRateOfReturn: null,
  amountCents: null,
  portfolioPercentage: null,
};

// The fixtures leave out the type names, which nothing reads.
const detailsOf = (summary: object) =>
  getAQ3PortfolioPerformanceData({ account: { summary } } as GetPortfolioPerformanceQuery);

test('grades are listed in order, once each, and what is missing counts as zero', () => {
  const known = { securityCount: 3, expectedRateOfReturn: 11.25, amountCents: 12_345 };
  const performanceByGrade = [
    { ...UNKNOWN, letterGrade: 'C' },
    { ...UNKNOWN, ...known, letterGrade: 'A' },
    { ...UNKNOWN, ...known, letterGrade: 'C' },
    { ...UNKNOWN, ...known, letterGrade: 'Z' },
  ];
  const summary = { performanceByGrade };

  const details = detailsOf(summary);

  expect(details.portfolioDetailsByGrade).toMatchObject([
    { grade: 'A', quantity: 3, averageRate: '11.3', dollarAmountInvested: 123.45 },
    { grade: 'C', quantity: 0, averageRate: '0', dollarAmountInvested: 0 },
  ]);
});

test.each([
  [{ TX: 15, AL: 8, GA: 40, NC: 12, FL: 25 }, 'AL FL GA NC TX', 'GA 40, FL 25, TX 15, Other 20'],
  [{ TX: 60.5, GA: 40, XX: 9 }, 'GA TX', 'TX 60.5, GA 40, Other 0'],
  [{}, '', 'Other 100'],
])('the shares %j are listed as "%s" and drawn as "%s"', (shares, rows, slices) => {
  const regions = Object.entries<number>(shares).map(([region, portfolioPercentage]) => ({
    ...UNKNOWN,
    region,
    portfolioPercentage,
  }));
  const summary = {
    openLoansInvestmentsSummaryByGeographicRegion: regions,
  };

  const { portfolioDetailsByState: listed, portfolioDetailsByStatePieChartData: drawn } =
    detailsOf(summary);

  expect(listed.map(({ state }) => state).join(' ')).toBe(rows);
  expect(drawn.map(({ label, value }) => `${label} ${value}`).join(', ')).toBe(slices);
});
