import { totalPortfolioValueCents } from './portfolioValue';

test('repaid principal comes off securities but not off notes, and a missing part is nothing', () => {
  const securities = [{ amountCents: 900, repaidPrincipalCents: 300 }];
  const notes = [{ amountCents: 200, repaidPrincipalCents: 100 }];

  expect(totalPortfolioValueCents(securities, notes, 50)).toBe(850);
  expect(totalPortfolioValueCents([], [{ amountCents: null }], -50)).toBe(-50);
});
