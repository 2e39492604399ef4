import { noteServerTime, serverNow } from './serverClock';

const HOUR = 3_600_000;

afterEach(() => jest.useRealTimers());

test('a phone that was ahead is judged by its own clock again once that is set right', () => {
  const start = Date.parse('2027-01-05T12:00:00Z');
  jest.useFakeTimers({ now: start + 9 * HOUR });
  noteServerTime(new Date(start).toUTCString());
  expect(serverNow()).toBe(start);

  jest.setSystemTime(start);
  expect(serverNow()).toBe(start);
  jest.setSystemTime(start + 24 * HOUR);
  expect(serverNow()).toBe(start + 24 * HOUR);
});
