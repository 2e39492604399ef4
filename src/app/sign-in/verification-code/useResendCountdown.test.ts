/*
 * Checks the countdown on fake timers, which move both the ticks and `Date.now()`.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useResendCountdown } from './useResendCountdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

// After 2.5 seconds two whole seconds have elapsed, so 28 remain.
test('it stands still until it is started, then follows the clock down to zero', async () => {
  const { result } = await renderHook(() => useResendCountdown(30, () => undefined));
  await pass(5000);
  expect(result.current.secondsLeft).toBe(30);

  await act(async () => result.current.restart());
  await pass(2500);
  expect(result.current.secondsLeft).toBe(28);

  // A minute in the background, with no ticks.
  jest.setSystemTime(Date.now() + 60_000);
  // One tick catches up: 63 seconds have elapsed of a 30-second wait, held at 0.
  await pass(1000);
  expect(result.current.secondsLeft).toBe(0);
});
