import { act, renderHook } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/key-value-store';
import { isNumber } from './shapes';
import { storedRecord, type StoredValue } from './storedValue';
import { useStoredValue } from './useStoredValue';

type Draft = { amountCents: number } | null;
const draft = storedRecord<Draft>('draft', null, { amountCents: isNumber });

async function hold(stored: StoredValue<Draft>) {
  const onFailure = jest.fn();
  const { result, unmount } = await renderHook(() => useStoredValue(stored, onFailure));
  return { result, unmount, onFailure };
}

it.each([
  ['{"amountCents":5}', { amountCents: 5 }, 0],
  ['null', null, 0],
  ['{"private', null, 1],
  ['["private"]', null, 1],
  ['7', null, 1],
  ['{"amountCents":"private"}', null, 1],
  ['{"amountCents":null,"newer":1}', { amountCents: null, newer: 1 }, 0],
])('reads %s as %j', async (text, value, reports) => {
  await keyValueStore.set('draft', text);
  const { result, onFailure } = await hold(draft);

  expect(result.current).toMatchObject({ value, loaded: true });
  expect(onFailure).toHaveBeenCalledTimes(reports);
  expect(String(onFailure.mock.calls)).not.toContain('private');
});

it('keeps a change that is made while the device is still being read', async () => {
  let finishRead: (value: Draft) => void = () => undefined;
  const { result } = await hold({
    ...draft,
    read: () => new Promise((resolve) => (finishRead = resolve)),
  });
  await act(() => result.current.controls.set({ amountCents: 2 }));
  await act(() => finishRead({ amountCents: 1 }));

  expect(result.current.value).toEqual({ amountCents: 2 });
});

it('goes on in memory when the store fails', async () => {
  const fail = () => Promise.reject(new Error('disk'));
  const { result, onFailure } = await hold({ ...draft, read: fail, write: fail });
  expect(result.current.loaded).toBe(false);
  expect(onFailure).toHaveBeenCalledTimes(1);

  await act(() => result.current.controls.set({ amountCents: 2 }));
  expect(result.current.value).toEqual({ amountCents: 2 });
});

it('stores nothing once its owner is gone', async () => {
  const { result, unmount } = await hold(draft);
  const { save } = result.current.controls;
  await unmount();

  await save({ amountCents: 2 });
  expect(await keyValueStore.get('draft')).toBeNull();
});
