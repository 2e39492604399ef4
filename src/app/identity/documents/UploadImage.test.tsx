import { act, screen, waitFor } from '@testing-library/react-native';
import type { AccountsQuery } from '@/app/api/generated/operations';
import { standIns } from '@/platform/stand-ins/handle';
import { alterAnswers } from '@/testing/alterAnswers';
import { expectRoute, renderApp } from '@/testing/renderApp';

async function pickPhoto() {
  const { backend, user } = await renderApp({ as: 'kycDocumentationRequired' });
  const press = async (name: string) => user.press(await screen.findByRole('button', { name }));
  await press('Select');
  await press('Take Photo');
  await press('Clear photo');
  return { backend, submit: () => press('Use & Submit') };
}

afterEach(() => jest.restoreAllMocks());

test('a registration without a payload is a failure, and can be tried again', async () => {
  const { backend, submit } = await pickPhoto();
  backend.fail('UploadVerificationDocument', 'nullPayload', { times: 1 });

  await submit();
  await screen.findByText('Error uploading document. Try again');
  await submit();
  await expectRoute('VerifyIdentityPending');
});

test('moves on after a registration whose answer was lost', async () => {
  const { backend, submit } = await pickPhoto();
  backend.fail('UploadVerificationDocument', 'answerLost');

  await submit();
  await screen.findByText(/Your verification is currently pending/);
});

test.each(['ACTIVE_HAS_NOT_COMPLETED_KYC', 'BROKEN'] as const)(
  'leaves for the dashboard once no document is asked for (%s)',
  async (kycState) => {
    const { backend, submit } = await pickPhoto();
    backend.investor('kycDocumentationRequired').kycState = kycState;

    await submit();
    await expectRoute('Dashboard');
    expect(screen.queryByText(/Error uploading document/)).toBeNull();
  },
);

test('calls a document unclear only once the backend has looked at it', async () => {
  const { submit } = await pickPhoto();
  let kycState = 'DOCUMENTATION_REQUIRED';
  let reads = 0;
  alterAnswers<AccountsQuery>('query Accounts(', ({ fetchUserByClient }) => {
    Object.assign(fetchUserByClient ?? {}, { kycState });
    reads += 1;
  });
  const readAs = async (state: string) => {
    kycState = state;
    const readsBefore = reads;
    await act(async () => standIns.emit('appState', 'active'));
    await waitFor(() => expect(reads).toBeGreaterThan(readsBefore));
  };
  await submit();
  await screen.findByText(/Your verification is currently pending/);

  await readAs('DOCUMENTATION_REQUIRED');
  await readAs('PENDING');
  await expectRoute('VerifyIdentityPending');
  await readAs('DOCUMENTATION_REQUIRED');
  await screen.findByText(/Uploaded document is unclear/);
});

test('a document that stays unanswered for a minute can be sent again, and is not called unclear', async () => {
  const { submit } = await pickPhoto();
  alterAnswers<AccountsQuery>('query Accounts(', ({ fetchUserByClient }) => {
    Object.assign(fetchUserByClient ?? {}, { kycState: 'DOCUMENTATION_REQUIRED' });
  });
  await submit();
  await screen.findByText(/Your verification is currently pending/);

  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  await act(async () => standIns.emit('appState', 'active'));
  await screen.findByText(/Select a document to upload/);
  expect(screen.queryByText(/Uploaded document is unclear/)).toBeNull();
});

test('moves on after a registration although the accounts cannot be read', async () => {
  const { backend, submit } = await pickPhoto();
  backend.fail('Accounts', 'dropped');

  await submit();
  await screen.findByText(/Your verification is currently pending/);
  await expectRoute('VerifyIdentityPending');
});

test('moves on when verification completes at once', async () => {
  const { backend, submit } = await pickPhoto();
  backend.fail(({ operationName }) => {
    if (operationName === 'Accounts') backend.moveOn();
    return false;
  }, 'dropped');

  await submit();
  await expectRoute('KycIdentityVerified');
});
