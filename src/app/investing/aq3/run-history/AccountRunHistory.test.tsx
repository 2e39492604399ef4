import { screen, waitFor, type userEvent } from '@testing-library/react-native';
import { DarkFlag, Navigation, strings } from '@/app/vocabulary';
import { expectRoute, renderApp } from '@/testing/renderApp';
import { findButton, swipe } from '@/testing/screenQueries';
import type { Backend } from '../../../../../local-backend/createBackend.ts';

const PAGE = 'AutoInvestorAccountRunCollection';

const open = (options: Parameters<typeof renderApp>[0]) =>
  renderApp({ screen: Navigation.AutoInvestorAccountRunHistory, ...options });

const findRuns = () => screen.findAllByRole('button', { name: /, \d{4}/ });

async function cancelRun(user: ReturnType<typeof userEvent.setup>) {
  await swipe(await screen.findByTestId('cancellableStrip'), 'Cancel');
  await user.press(await findButton('Yes, Cancel'));
}

/** Leaves the run that can be cancelled alone on the second page. */
function pendingRunLast(backend: Backend) {
  for (const account of backend.investor('seasoned').accounts) {
    account.runs = account.runs.reverse().slice(0, 11);
  }
}

test('a cancel that brings no payload is told of as uncertain, and the run stays', async () => {
  const { backend, user } = await open({ as: 'seasoned', standIns: { pushPermission: 'granted' } });
  backend.fail('CancelAutoInvestorAccountRun', 'nullPayload');

  await cancelRun(user);

  expect(await screen.findByText('Please Check First')).toBeOnTheScreen();
  expect(await screen.findByTestId('cancellableStrip')).toBeOnTheScreen();
});

test('a run that was cancelled though the answer was lost is not offered again', async () => {
  const { backend, user } = await open({ as: 'seasoned', standIns: { pushPermission: 'granted' } });
  backend.fail('CancelAutoInvestorAccountRun', 'answerLost');

  await cancelRun(user);

  await screen.findByText('Please Check First');
  await waitFor(() => expect(screen.queryByTestId('cancellableStrip')).toBeNull());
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

test('a page that brings no collection says that it failed, and ends its spinner', async () => {
  await open({
    as: 'autoOnly',
    prepare: (backend) => backend.fail(PAGE, 'nullPayload'),
  });

  expect(await screen.findByText('Error fetching data')).toBeOnTheScreen();
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.queryByText(strings.ACCOUNT_RUNS.NO_INVESTMENTS_FOUND)).toBeNull();
});

test('a cancelled run goes though its page fails to reload, and so does a page left empty', async () => {
  const { backend, user } = await open({
    as: 'seasoned',
    standIns: { pushPermission: 'granted' },
    prepare: pendingRunLast,
  });
  await user.press(await findButton(/Next/));
  await screen.findByTestId('cancellableStrip');
  backend.fail(PAGE, 'dropped', { times: 1 });

  await cancelRun(user);
  const tryAgain = await findButton(/Try Again/);
  expect(screen.queryByRole('button', { name: /, \d{4}/ })).toBeNull();
  expect(await findButton(/Previous/)).toBeOnTheScreen();

  await user.press(tryAgain);
  expect(await findRuns()).toHaveLength(10);
});

test.each(['funded', 'autoOnly'] as const)('%s, who has no runs, is told so', async (as) => {
  await open({
    as,
    prepare: (backend) => backend.investor(as).accounts.forEach(({ runs }) => runs.splice(0)),
  });

  expect(await screen.findByText(strings.ACCOUNT_RUNS.NO_INVESTMENTS_FOUND)).toBeOnTheScreen();
});
