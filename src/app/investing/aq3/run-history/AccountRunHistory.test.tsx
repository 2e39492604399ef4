import { fireEvent, screen } from '@testing-library/react-native';
import { DarkFlag, Navigation, strings } from '@/app/vocabulary';
import { expectRoute, renderApp } from '@/testing/renderApp';

const open = (options: Parameters<typeof renderApp>[0]) =>
  renderApp({ screen: Navigation.AutoInvestorAccountRunHistory, ...options });

test('a cancel that brings no payload is a failure, and the run stays', async () => {
  const { backend, user } = await open({ as: 'seasoned', standIns: { pushPermission: 'granted' } });
  backend.fail('CancelAutoInvestorAccountRun', 'nullPayload');

  await fireEvent(await screen.findByTestId('cancellableStrip'), 'accessibilityAction', {
    nativeEvent: { actionName: 'Cancel' },
  });
  await user.press(await screen.findByRole('button', { name: 'Yes, Cancel' }));

  expect(await screen.findByText('Error. Try again')).toBeOnTheScreen();
  expect(await screen.findByTestId('cancellableStrip')).toBeOnTheScreen();
});

test('with the flag off no run can be cancelled, and an opened run leads to its loan', async () => {
  const { user } = await open({
    as: 'seasoned',
    standIns: { pushPermission: 'granted', flags: { [DarkFlag.CanCancelAQ3InvestmentRun]: false } },
  });
  const [, settledRun] = await screen.findAllByRole('button', { name: /, \d{4}/, expanded: false });
  expect(screen.queryByTestId('cancellableStrip')).toBeNull();

  if (settledRun) await user.press(settledRun);
  await user.press(screen.getByRole('button', { name: /Street|Avenue|Lane|Court|Road/ }));

  await expectRoute(Navigation.PropertyDetails);
});

test('a failed page says so and ends its spinner', async () => {
  await open({
    as: 'autoOnly',
    prepare: (backend) => backend.fail('AutoInvestorAccountRunCollection', 'dropped'),
  });

  expect(await screen.findByText('Error fetching data')).toBeOnTheScreen();
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a user without an automatic account is not left waiting', async () => {
  await open({ as: 'funded' });

  expect(await screen.findByText(strings.ACCOUNT_RUNS.NO_INVESTMENTS_FOUND)).toBeOnTheScreen();
});
