import { screen, waitFor } from '@testing-library/react-native';
import { Navigation, strings } from '@/app/vocabulary';
import { expectRoute, pressBackKey, renderApp } from '@/testing/renderApp';

const ACCEPT = 'AcceptCorbelParticipation';
const DISMISSAL = expect.objectContaining({
  interaction: 'HAS_DISMISSED_INDEX_TERMS_AND_CONDITIONS_MODAL',
});

const upgrade = () => screen.findByRole('button', { name: 'Upgrade' });
const open = () => renderApp({ as: 'autoBeforeCorbel', screen: Navigation.CorbelUpgradeModal });

test('after a failure the upgrade is sent once more, ignores all else, and closes the page', async () => {
  const { backend, user } = await open();
  backend.fail(ACCEPT, 'nullPayload', { times: 1 });
  await user.press(await upgrade());
  expect(await screen.findByText(strings.AQ3_SETTINGS.SAVE_FAILURE)).toBeOnTheScreen();

  const answer = backend.hold(ACCEPT);
  await user.press(await upgrade());
  await user.press(await upgrade());
  await pressBackKey();
  await expectRoute(Navigation.CorbelUpgradeModal);
  answer();

  await expectRoute(Navigation.Dashboard);
  expect(backend.requestsTo(ACCEPT)).toHaveLength(2);
  expect(backend.investor('autoBeforeCorbel').uiInteractions).not.toContainEqual(DISMISSAL);
});

test('closing the page is remembered', async () => {
  const { backend } = await open();
  await upgrade();

  await pressBackKey();

  await expectRoute(Navigation.Dashboard);
  await waitFor(() =>
    expect(backend.investor('autoBeforeCorbel').uiInteractions).toContainEqual(DISMISSAL),
  );
});

test('a user without an automatic account gets the error screen, and nothing is sent', async () => {
  const { backend, user } = await renderApp({
    as: 'funded',
    screen: Navigation.CorbelUpgradeModal,
  });

  await user.press(await upgrade());

  await expectRoute(Navigation.Error);
  expect(backend.requestsTo(ACCEPT)).toEqual([]);
});
