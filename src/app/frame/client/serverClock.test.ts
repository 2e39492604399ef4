import { noteServerTime, serverNow } from './serverClock';

const HOUR = 3_600_000;
const START = Date.parse('2027-01-05T12:00:00Z');
const DATE_HEADER = new Date(START).toUTCString();

afterEach(() => jest.useRealTimers());

// First, while the module remembers no earlier time.
test.each([
  ['was set right', 48, 0],
  ['has slept', 0, 8],
])('a phone that %s since it asked is not ahead', (_, hoursWhenAsked, hoursNow) => {
  jest.useFakeTimers({ now: START + hoursNow * HOUR });
  noteServerTime(DATE_HEADER, START + hoursWhenAsked * HOUR);
  expect(serverNow()).toBe(Date.now());
});

test('a phone that was ahead is judged by its own clock again once that is set right', () => {
  jest.useFakeTimers({ now: START + 48 * HOUR });
  noteServerTime(DATE_HEADER, Date.now());
  expect(serverNow()).toBe(START);

  // The app slept meanwhile.
  jest.setSystemTime(START + 25 * HOUR);
  expect(serverNow()).toBe(START + 25 * HOUR);
});
