import { renderHook } from '@testing-library/react-native';
import { useInterval } from './useInterval';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a new callback keeps the timer running; a null delay and unmounting stop it', async () => {
  const ticks: string[] = [];
  const { rerender, unmount } = await renderHook(
    ({ name, delay }: { name: string; delay: number | null }) =>
      useInterval(() => ticks.push(name), delay),
    { initialProps: { name: 'first', delay: 1000 } },
  );

  jest.advanceTimersByTime(900);
  await rerender({ name: 'second', delay: 1000 });
  jest.advanceTimersByTime(100);
  expect(ticks).toEqual(['second']);

  await rerender({ name: 'stopped', delay: null });
  jest.advanceTimersByTime(5000);
  await rerender({ name: 'third', delay: 1000 });
  jest.advanceTimersByTime(1000);
  await unmount();
  jest.advanceTimersByTime(5000);
  expect(ticks).toEqual(['second', 'third']);
});
