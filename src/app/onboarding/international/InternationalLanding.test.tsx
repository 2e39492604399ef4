import { screen } from '@testing-library/react-native';
import { AppConstants, Navigation, strings } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { renderApp } from '@/testing/renderApp';

const { FAQ, SUPPORT_EMAIL, SUPPORT_PHONE } = strings.INTERNATIONAL_LANDING;

test('each link opens its address, and one that cannot open says so', async () => {
  const { user } = await renderApp({
    as: 'international',
    screen: Navigation.InternationalLanding,
  });
  const follow = async (name: string) => user.press(await screen.findByRole('link', { name }));

  for (const name of [FAQ, SUPPORT_EMAIL, SUPPORT_PHONE]) await follow(name);
  expect(standIns.callsTo('links.open').flat()).toEqual([
    AppConstants.INTERNATIONAL_FAQ_URL,
    `mailto:${AppConstants.AQ_SUPPORT_URL}`,
    `tel://${AppConstants.AQ_SUPPORT_PHONE}`,
  ]);

  standIns.set({ failingCalls: ['links.open'] });
  await follow(SUPPORT_EMAIL);
  expect(await screen.findByTestId('snackbar')).toBeOnTheScreen();
});
