import { screen } from '@testing-library/react-native';
import { expectRoute, renderApp } from '@/testing/renderApp';

async function pickPhoto() {
  const { backend, user } = await renderApp({ as: 'kycDocumentationRequired' });
  const press = async (name: string) => user.press(await screen.findByRole('button', { name }));
  await press('Select');
  await press('Take Photo');
  await press('Clear photo');
  return { backend, submit: () => press('Use & Submit') };
}

test('a registration without a payload is a failure, and can be tried again', async () => {
  const { backend, submit } = await pickPhoto();
  backend.fail('UploadVerificationDocument', 'nullPayload', { times: 1 });

  await submit();
  await screen.findByText('Error uploading document. Try again');
  await submit();
  await expectRoute('VerifyIdentityPending');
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
