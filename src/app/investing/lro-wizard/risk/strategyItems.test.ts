import type { PredefinedInvestmentStrategy } from '@/app/api/records';
import { hasNoMatchingLoans, strategyItems } from './strategyItems';
import { termText } from './termText';

// The cards read only these fields of a loan.
const strategy = (name: string, ratings: string[]) =>
  ({
    name,
    pickedLoans: ratings.map((rating, index) => ({
      investingAmountCents: 10_000,
      loan: { id: String(index + 1), rating, rate: 12, remainingTermMonths: 6 },
    })),
  }) as PredefinedInvestmentStrategy;

test("a card counts all its loans, and its legend only the strategy's grades", () => {
  const [conservative, moderate] = strategyItems(
    [strategy('moderate', ['B', 'B', 'D', 'A'])],
    40_000,
  );

  expect(conservative).toMatchObject({ loanCount: 0, gradeData: [] });
  expect(moderate).toMatchObject({
    strategy: 'MODERATE',
    loanCount: 4,
    metaData: { expectedReturn: 2400, blendedRate: 12 },
  });
  expect(moderate?.gradeCount.map(({ grade, count }) => `${grade}${count}`)).toEqual([
    'B2',
    'C0',
    'D1',
    'E0',
  ]);
});

test('only an empty "all" list means that nothing matches', () => {
  expect(hasNoMatchingLoans([strategy('all', [])])).toBe(true);
  expect(hasNoMatchingLoans([strategy('moderate', [])])).toBe(false);
});

test.each([
  [12, 12, '12mo'],
  [6, 12.5, '6 - 12.5mo'],
  [0, 0, '0.0mo'],
])('terms from %d to %d months read %s', (min, max, text) => {
  expect(termText({ min, max })).toBe(text);
});
