import { getEstimatedDate, nextTransferOn } from './transferDates';

test.each([
  ['a Wednesday', 5, {}, 'March 12, 2025'],
  ['a Saturday', 8, {}, 'March 14, 2025'],
  ['a Sunday', 9, {}, 'March 14, 2025'],
  ['a Sunday, between accounts', 9, { isInternalTransfer: true }, 'March 9, 2025'],
])('the post date of a transfer on %s', (_, day, transfer, date) => {
  expect(getEstimatedDate(transfer, new Date(2025, 2, day, 23, 30))).toBe(date);
});

test.each([
  ['2025-03-01T14:00Z', '3/1/25'],
  ['2025-03-10T12:00Z', '3/15/25'],
  ['2025-03-15T14:59Z', '3/15/25'],
  ['2025-03-15T15:01Z', '4/1/25'],
  ['2025-12-20T12:00Z', '1/1/26'],
])('at %s the next 1st or 15th is %s', (now, date) => {
  const transfer = { interval: 'FIRST_AND_FIFTEENTH', scheduleStartOn: '2025-01-30' } as const;
  expect(nextTransferOn(transfer, new Date(now))).toBe(date);
});

test.each([
  ['2025-03-31T00:00:00Z', '3/31/25'],
  ['2025-03-31T23:59:00Z', '3/31/25'],
  [undefined, ''],
])('a schedule that starts on %s shows "%s"', (scheduleStartOn, date) => {
  expect(nextTransferOn({ interval: 'MONTHLY', scheduleStartOn }, new Date())).toBe(date);
});
