import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DarkFlag, Navigation, strings } from '@/app/vocabulary';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton, untilLoaded } from '@/testing/screenQueries';

const copy = strings.AQ3_SETTINGS;
const LOAD = 'AutoInvestorAccountConfig';
const CHANGE = 'SetAutoInvestorAccountConfig';

const autoInvest = () => screen.getByRole('switch', { name: 'Auto Invest' });

async function open(options: Parameters<typeof renderApp>[0]) {
  const app = await renderApp({ screen: Navigation.AQ3Settings, ...options });
  await screen.findByText(copy.CASH_TARGET_LABEL);
  await untilLoaded();
  return app;
}

test('a failed change leaves the switch where the backend last confirmed it', async () => {
  const { backend, user } = await open({ as: 'autoPaused' });
  await user.press(autoInvest());
  await waitFor(() =>
    expect(backend.investor('autoPaused').affiliateEvents).toContain('AUTO_INVEST_ENABLED'),
  );
  await untilLoaded();

  backend.fail(CHANGE, 'dropped');
  for (const control of [autoInvest(), await findButton('Save')]) {
    await user.press(control);
    await user.press(await findButton('Try Again'));
    await expectRoute(Navigation.AQ3Settings);
    await waitFor(() => expect(autoInvest()).toBeChecked());
  }
  expect(screen.queryByText(copy.SAVE_SUCCESS)).toBeNull();
});

test('settings that failed to load are neither shown nor saved, until they arrive', async () => {
  const { backend, user } = await renderApp({
    as: 'autoPaused',
    screen: Navigation.AQ3Settings,
    prepare: (backend) => backend.fail(LOAD, 'dropped'),
  });
  await findButton(/Try Again/);
  expect(screen.queryByRole('switch')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();

  backend.heal();
  await user.press(await findButton(/Try Again/));

  expect(await screen.findByText('$40.00')).toBeOnTheScreen();
  expect(autoInvest()).not.toBeChecked();
});

test('automatic investing can be resumed after the first run was cancelled', async () => {
  const { backend, user } = await open({
    as: 'newcomer',
    prepare({ investor }) {
      const config = investor('newcomer').accounts[0]?.autoInvestorAccountConfig;
      if (config) config.paused = true;
    },
  });

  await user.press(autoInvest());

  await waitFor(() => expect(autoInvest()).toBeChecked());
  expect(backend.requestsTo(CHANGE)).toHaveLength(1);
});

test('a cash target that is typed while another is saved stays', async () => {
  const { backend, user } = await open({ as: 'autoPaused' });
  const target = screen.getByLabelText(copy.CASH_TARGET_LABEL);
  await fireEvent.changeText(target, '5000');
  const answer = backend.hold(CHANGE);
  await user.press(await findButton('Save'));
  await fireEvent.changeText(target, '6000');
  await act(async () => answer());

  await screen.findByText(copy.SAVE_SUCCESS);
  expect(screen.getByText('$60.00')).toBeOnTheScreen();
});

test('a change whose answer was lost is shown as made', async () => {
  const { backend, user } = await open({ as: 'autoPaused' });
  backend.fail(CHANGE, 'answerLost');

  await user.press(autoInvest());
  await user.press(await findButton('Try Again'));

  expect(await screen.findByRole('switch', { checked: true })).toBeOnTheScreen();
});

test("a second visit never shows the first one's settings in place of a failure", async () => {
  const { backend, user } = await open({ as: 'autoPaused' });
  await user.press(autoInvest());
  await waitFor(() => expect(backend.requestsTo(CHANGE)).toHaveLength(1));
  await untilLoaded();
  await pressBackKey();
  await expectRoute(Navigation.Dashboard);

  backend.fail(LOAD, 'dropped');
  await openScreen(Navigation.AQ3Settings);

  await findButton(/Try Again/);
  expect(screen.queryByRole('switch')).toBeNull();
});

test('before the first run nothing can be changed', async () => {
  const { backend, user } = await open({ as: 'newcomer' });

  await user.press(autoInvest());
  await user.type(screen.getByLabelText(copy.CASH_TARGET_LABEL), '5');
  await user.press(await findButton('Save'));

  expect(await screen.findByTestId('AQ3AccountSettingsSnackbar')).toHaveTextContent(
    /after your first investment run/,
  );
  expect(screen.queryByText('$0.05')).toBeNull();
  expect(backend.requestsTo(CHANGE)).toEqual([]);
});

test('a failed acceptance of the terms is shown, and the next one is recorded', async () => {
  const { backend, user } = await open({
    as: 'autoBeforeCorbel',
    standIns: { flags: { [DarkFlag.IsAQIndexEarlyAccessEnabled]: true } },
    // Null for the acceptances means that there are none yet.
    prepare: (prepared) =>
      prepared.fail('GetTermsAndConditionsAcceptances', 'nullPayload', { times: 1 }),
  });
  backend.fail('AcceptCorbelParticipation', 'dropped', { times: 1 });
  await user.press(await findButton('Accept'));
  await user.press(await findButton('Try Again'));
  await user.press(await findButton('Accept'));

  expect(await screen.findByText(copy.TERMS_AND_CONDITIONS)).toBeOnTheScreen();
  await waitFor(() =>
    expect(backend.investor('autoBeforeCorbel').uiInteractions).toContainEqual(
      expect.objectContaining({ interaction: 'HAS_ACCEPTED_INDEX_TERMS_AND_CONDITIONS' }),
    ),
  );
});
