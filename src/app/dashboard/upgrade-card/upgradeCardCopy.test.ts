import { subHours } from 'date-fns/subHours';
import { upgradeCardCopy } from './upgradeCardCopy';

const DEADLINE = new Date(2025, 6, 20);

test.each([
  [49, '2 Days   1 hour'],
  [30.9, '1 Day   6 hours'],
  [24, '1 Day   0 hours'],
  [1, '0 Days   1 hour'],
  [0.5, '0 Days'],
  [-30, '0 Days'],
])('%d hours before the deadline the title is "%s"', (hours, title) => {
  const now = subHours(DEADLINE, hours);
  expect(upgradeCardCopy({ deadlineFlag: '2025-07-20', isPaused: false, now })).toMatchObject({
    title,
    subHeader: "Upgrades are waiting, it's time",
    body: expect.stringContaining('by 07/20/2025.'),
  });
});

test.each([
  ['', false, 'Upgrade your Auto-Investor account', false],
  ['next week', false, 'Upgrade your Auto-Investor account', false],
  ['2025-13-45', false, 'Upgrade your Auto-Investor account', false],
  ['', true, 'Your Account Is Paused', false],
  ['2025-07-20', true, 'Your Account Is Paused', true],
])('flag "%s", paused %s: no countdown', (deadlineFlag, isPaused, title, hasDeadline) => {
  const copy = upgradeCardCopy({ deadlineFlag, isPaused });
  expect(copy).toEqual({ title, hasDeadline, body: expect.any(String) });
});
