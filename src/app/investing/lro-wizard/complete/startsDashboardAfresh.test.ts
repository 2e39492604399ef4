import { startsDashboardAfresh } from './startsDashboardAfresh';

const now = new Date(2025, 5, 1, 12);

test.each([
  [100_000, new Date(2025, 4, 2, 12), true],
  [100_000, new Date(2025, 4, 2, 13), false],
  [99_000, new Date(2020, 0, 1), false],
  [100_000, null, false],
])('%i cents from a user created at %p: %p', (amountCents, createdAt, expected) => {
  expect(startsDashboardAfresh(amountCents, createdAt, now)).toBe(expected);
});
