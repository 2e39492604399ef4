import { screen } from '@testing-library/react-native';
import { allowLogs } from '@/testing/allowLogs';
import { expectRoute, renderApp } from '@/testing/renderApp';
import { swipeRow } from '@/testing/screenQueries';

const REMOVE = 'RemoveRecurringTransferSchedule';

async function openSchedules() {
  allowLogs('Error removing recurring transfer schedule');
  const { user, backend } = await renderApp({
    as: 'seasoned',
    standIns: { pushPermission: 'granted' },
    screen: 'TransfersAndInvestments',
  });
  async function answerCancel(answer: string) {
    await swipeRow('recurringInvestment0', 'Cancel');
    await user.press(await screen.findByRole('button', { name: answer }));
  }
  return { user, backend, answerCancel };
}

test('a transfer is cancelled only when confirmed, and its row stays when that fails', async () => {
  const { user, backend, answerCancel } = await openSchedules();
  await answerCancel('Not now');
  expect(backend.requestsTo(REMOVE)).toEqual([]);

  backend.fail(REMOVE, 'nullPayload', { times: 1 });
  await answerCancel('Yes, Cancel');
  await screen.findByText('Please Check First');
  await user.press(screen.getByTestId('modalBackdrop', { includeHiddenElements: true }));
  await user.press(screen.getByRole('button', { name: 'Ok' }));
  await screen.findByText('Recurring Transfers & Investments (3)');

  const answer = backend.hold(REMOVE);
  await answerCancel('Yes, Cancel');
  expect(await screen.findByTestId('loadingVeil')).toBeOnTheScreen();

  answer();
  expect(await screen.findByText('Recurring Transfers & Investments (2)')).toBeOnTheScreen();
});

test('an outage does not hide that the cancellation may have gone through', async () => {
  const { backend, answerCancel } = await openSchedules();
  backend.fail(REMOVE, { status: 503 });
  await answerCancel('Yes, Cancel');

  await expectRoute('MaintenanceMode');
  await screen.findByText('Please Check First');
});
