import { screen } from '@testing-library/react-native';
import { Navigation } from '@/app/vocabulary';
import { keyValueStore } from '@/platform/key-value-store';
import { LOCAL_API_TOKEN, LOCAL_GRAPHQL_URL } from '@/platform/stand-ins/localBackend';
import { expectRoute, pressBackKey, renderApp } from '@/testing/renderApp';

test('a custom host name is saved on leaving, unless it could point at another server', async () => {
  const settings = {
    BETA: 'true',
    API_HOST_AWS: LOCAL_GRAPHQL_URL,
    API_TOKEN_AWS: LOCAL_API_TOKEN,
  };
  const { user } = await renderApp({ screen: Navigation.SecretScreen, standIns: { settings } });
  await user.press(await screen.findByRole('radio', { name: 'custom' }));
  const field = await screen.findByLabelText(/^environment name/);

  await user.paste(field, 'evil.example.com/');
  await pressBackKey();
  expect(await keyValueStore.get('customHostNameKey')).toBeNull();
  await expectRoute(Navigation.SecretScreen);

  await user.paste(field, 'pr-77');
  await pressBackKey();
  await expectRoute(Navigation.Landing);
  expect(await keyValueStore.get('customHostNameKey')).toBe('pr-77');
});
