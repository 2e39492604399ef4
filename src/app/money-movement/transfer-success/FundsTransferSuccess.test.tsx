import { screen, waitFor } from '@testing-library/react-native';
import { standIns } from '@/platform/stand-ins/handle';
import { expectRoute, pressBackKey, renderApp } from '@/testing/renderApp';
import type { Backend } from '../../../../local-backend/createBackend.ts';
import { recordUiInteraction } from '../../../../local-backend/world/uiInteractions.ts';

const recorded = (backend: Backend) =>
  backend.requestsTo('RecordUiInteraction').map(({ variables }) => variables.input);

async function openSuccess(failingCalls: string[] = []) {
  const app = await renderApp({
    as: 'seasoned',
    screen: 'FundsTransferSuccess',
    standIns: { pushPermission: 'granted', failingCalls },
  });
  await screen.findByText('Transfer Completed');
  const press = async (name: string) => app.user.press(await screen.findByRole('button', { name }));
  return { ...app, press };
}

test('praise asks the store for a review, and ends the asking', async () => {
  const { backend, press } = await openSuccess();

  await press('Close');
  await press("It's been great!");

  await waitFor(() => expect(standIns.callsTo('storeReview.request')).toHaveLength(1));
  await waitFor(() =>
    expect(recorded(backend)).toMatchObject([
      { interaction: 'HAS_OPTED_OUT_FEEDBACK_REQUEST' },
      { interaction: 'FEEDBACK_REQUEST_LAST_SEEN' },
    ]),
  );
});

test('a review request that fails closes the sheet and records nothing', async () => {
  const { backend, press } = await openSuccess(['storeReview.request']);

  await press('Close');
  await press("It's been great!");

  await waitFor(() => expect(screen.queryByTestId('feedbackRequestSheet')).toBeNull());
  expect(recorded(backend)).toEqual([]);
});

test('the back key closes the question over the dashboard', async () => {
  const { backend, press } = await openSuccess();

  await press('Close');
  await screen.findByTestId('feedbackRequestSheet');
  await pressBackKey();

  await waitFor(() => expect(screen.queryByTestId('feedbackRequestSheet')).toBeNull());
  expect(recorded(backend)).toMatchObject([{ interaction: 'FEEDBACK_REQUEST_LAST_SEEN' }]);
});

test('the decision to ask uses the flags as they are on leaving', async () => {
  const { backend, press } = await openSuccess();
  const investor = backend.investor('seasoned');
  recordUiInteraction(investor, 'HAS_OPTED_OUT_FEEDBACK_REQUEST', investor.accounts[0] ?? null);

  await press('Close');

  await expectRoute('Dashboard');
  expect(JSON.stringify(standIns.callsTo('errorReporter.log'))).toContain('User has opted out');
});

test.each([
  ['fails', (backend: Backend) => backend.fail('FundsTransferList', 'dropped')],
  ['is not answered', (backend: Backend) => backend.hold('GetUiInteractions')],
])('the screen is left even when a reload %s', async (_, disturb) => {
  const { backend, press } = await openSuccess();
  disturb(backend);

  await press('Close');

  await expectRoute('Dashboard');
});
