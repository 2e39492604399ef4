import { act, renderHook } from '@testing-library/react-native';
import { DarkFlag } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { FeatureFlagProvider } from './FeatureFlagProvider';
import { useFeatureFlag } from './useFeatureFlag';

const phone = { deviceId: 'Demo1,1', deviceKey: 'device-1', deviceType: 'ios' };
const renderFlags = () => renderHook(useFeatureFlag, { wrapper: FeatureFlagProvider });

it('serves defaults, then what the service says, through a new getter', async () => {
  const { result } = await renderFlags();
  const before = result.current;
  expect(before.getBooleanFeatureFlag(DarkFlag.ShowTransfersTabInTabBar)).toBe(true);
  expect(before.getStringFeatureFlag(DarkFlag.CorbelUpgradeDeadline)).toBe('');

  await act(() => standIns.set({ flags: { ShowTransfersTabInTabBar: false } }));

  expect(result.current.getBooleanFeatureFlag(DarkFlag.ShowTransfersTabInTabBar)).toBe(false);
  expect(result.current.getBooleanFeatureFlag).not.toBe(before.getBooleanFeatureFlag);
  expect(result.current.darkFlags).toBeUndefined();
});

it('refuses to read a flag as the wrong type', async () => {
  const { current } = (await renderFlags()).result;
  expect(() => current.getBooleanFeatureFlag(DarkFlag.CorbelUpgradeDeadline)).toThrow(
    'string flag',
  );
  expect(() => current.getStringFeatureFlag(DarkFlag.CanInvestPendingFunds)).toThrow(
    'boolean flag',
  );
});

it.each([
  [{ email: 'a@example.com', uuid: 'u1' }, [{ kind: 'user', key: 'u1', email: 'a@example.com' }]],
  [{ email: 'a@example.com' }, [{ kind: 'user', key: 'anonymous', anonymous: true }]],
  [{ deviceKey: '' }, []],
])('identifies %j', async (identity, users) => {
  const { result } = await renderFlags();
  await act(() => result.current.updateDarklyClient({ ...phone, ...identity }));

  const device = { kind: 'device', key: 'device-1', type: 'ios' };
  expect(standIns.callsTo('featureFlags.identify')).toEqual(
    users.map((user) => [{ kind: 'multi', user, device }]),
  );
});

it('keeps the flags that it has when an identification fails', async () => {
  standIns.set({ flags: { CanInvestPendingFunds: true } });
  const { result } = await renderFlags();
  await act(() => result.current.updateDarklyClient(phone));
  standIns.set({ failingCalls: ['featureFlags.identify'] });
  await act(() => result.current.updateDarklyClient(phone));

  expect(result.current).toMatchObject({
    loading: false,
    darkFlags: { CanInvestPendingFunds: true },
  });
});
