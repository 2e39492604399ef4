import { act, renderHook } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/key-value-store';
import { useStoredValue } from '../storage/useStoredValue';
import { createPreferenceSetters } from './createPreferenceSetters';
import { readPreferences, recordOf, storedPreferences } from './userPreferences';

async function start() {
  const { result } = await renderHook(() => useStoredValue(storedPreferences));
  return {
    settersOf: (uuid: string | null, accountId: string | null) =>
      createPreferenceSetters(result.current.controls, uuid, accountId),
    valuesOf: (uuid: string, accountId: string) =>
      readPreferences(recordOf(result.current.value, uuid), accountId),
  };
}

it('keeps each user’s and each account’s choices apart, across a restart', async () => {
  const dismissedAt = new Date('2026-05-01T10:00:00Z');
  const { settersOf } = await start();
  await act(() => {
    settersOf('ann', 'a1').setInvestmentStrategy('DYNAMIC');
    settersOf('ann', 'a2').setInvestmentStrategy('MODERATE');
    settersOf('ann', 'a2').setFailedFundsTransferDismissedAt(dismissedAt);
    settersOf('bob', 'b1').setShowLroImages(false);
  });

  const { valuesOf } = await start();
  expect(valuesOf('ann', 'a1')).toMatchObject({
    investmentStrategy: 'DYNAMIC',
    showLroImages: true,
    failedFundsTransferDismissedAt: dismissedAt,
  });
  expect(valuesOf('bob', 'b1')).toMatchObject({ investmentStrategy: 'ALL', showLroImages: false });
});

it('writes nothing without a user or an account', async () => {
  const { settersOf } = await start();
  await act(() => {
    settersOf(null, 'a1').setHasSelectedInvestorExperience(true);
    settersOf('ann', null).setShowLroImages(false);
  });
  expect(await keyValueStore.get('[object Object]')).toBeNull();
});

it.each([
  '{"ann":',
  '{"ann":3}',
  '{"ann":{"accountsPreferences":null,"failedFundsTransferDismissedAt":"x"}}',
])('reads the damaged value %s as a new record', async (text) => {
  await keyValueStore.set('[object Object]', text);
  expect((await start()).valuesOf('ann', 'a1')).toMatchObject({
    doNotSoftPromptPushNotificationsAgain: false,
    investmentStrategy: 'ALL',
    failedFundsTransferDismissedAt: undefined,
  });
});
