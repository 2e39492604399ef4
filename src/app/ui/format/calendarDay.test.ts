import { formatCalendarDay, formatInstant, readCalendarDay, toWireDateTime } from './calendarDay';

// Whatever the machine's zone, at least one of the two offset texts falls on another day in it.
test.each([
  '2025-03-05',
  '2025-03-05T00:00:00.000Z',
  '2025-03-05T23:59:59Z',
  '2025-03-05T00:00:00+14:00',
  '2025-03-05T23:59:00-12:00',
  new Date(2025, 2, 5, 0, 0),
  new Date(2025, 2, 5, 23, 59),
])('%j is read, shown and sent as 5 March', (value) => {
  expect(readCalendarDay(value)).toEqual(new Date(2025, 2, 5));
  expect(formatCalendarDay(value)).toBe('3/5/2025');
  expect(toWireDateTime(value)).toBe('2025-03-05T12:00:00.000Z');
});

test.each([null, undefined, '', '20', 'soon', '2025-02-30', new Date(NaN)])(
  '%j is no day',
  (value) => {
    expect(formatCalendarDay(value)).toBeUndefined();
    expect(toWireDateTime(value)).toBeUndefined();
    expect(formatInstant(value)).toBeUndefined();
  },
);

test("a moment shows the device's day, and a bare date its own", () => {
  expect(formatInstant(new Date(2025, 2, 5, 23, 30).toISOString())).toBe('3/5/2025');
  expect(formatInstant('2025-03-05', 'MMM d')).toBe('Mar 5');
});
