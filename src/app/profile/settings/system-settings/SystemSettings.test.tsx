import { screen } from '@testing-library/react-native';
import { USER_PREFERENCES_KEY } from '@/app/frame/storage/storageKeys';
import { Navigation } from '@/app/vocabulary';
import { keyValueStore } from '@/platform/key-value-store';
import { expectRoute, renderApp } from '@/testing/renderApp';

test.each([
  ['Close', false],
  ['Take Me to Settings', false],
  ["Don't show this again", true],
])('"%s" ends on the dashboard; the prompt is off for good: %s', async (name, isOffForGood) => {
  const { user } = await renderApp({
    as: 'staff',
    screen: Navigation.SystemSettings,
    standIns: { failingCalls: ['links.openSystemSettings'] },
  });

  await user.press(await screen.findByRole('button', { name }));

  await expectRoute(Navigation.Dashboard);
  const preferences = (await keyValueStore.get(USER_PREFERENCES_KEY)) ?? '';
  expect(preferences.includes('"doNotSoftPromptPushNotificationsAgain":true')).toBe(isOffForGood);
});
