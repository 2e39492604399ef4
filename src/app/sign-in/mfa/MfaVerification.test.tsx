import { act, fireEvent, screen } from '@testing-library/react-native';
import { MfaMutation } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { DEMO_CODE, DEMO_PASSWORD } from '../../../../local-backend/seeds/investors.ts';
import { startMfaAttempt } from '../../../../local-backend/world/mfaAttempts.ts';
import { handOverPasswords } from './passwordHandover';

const NEW_PASSWORD = 'Quiet-Meadow-77?';

async function openMfa(mfaMutationType: MfaMutation, params: object = {}) {
  const isForLogIn = mfaMutationType === MfaMutation.Login;
  const app = await renderApp({ as: isForLogIn ? undefined : 'mfa' });
  const investor = app.backend.investor('mfa');
  investor.mfaEnabled = mfaMutationType !== MfaMutation.MfaEnrollment;
  const attempt = startMfaAttempt(investor, { isForLogIn });

  if (mfaMutationType === MfaMutation.ChangePassword) {
    handOverPasswords({ oldPassword: DEMO_PASSWORD, password: NEW_PASSWORD });
  }
  await openScreen('MfaVerification', { mfaMutationType, mfaAttemptId: attempt.id, ...params });
  await screen.findByRole('heading', { name: 'Check Your Text Messages' });
  return { ...app, investor, attempt };
}

const enterCode = (code = DEMO_CODE) =>
  fireEvent.changeText(screen.getByLabelText('Verification code'), code);

const chatContactChanges = () =>
  standIns
    .callsTo('supportChat.updateUser')
    .flat()
    .filter((profile) => !Object.hasOwn(Object(profile), 'customAttributes'));

test('enrolment offers no e-mail, sends no short code, and turns MFA on', async () => {
  const { user, backend, investor } = await openMfa(MfaMutation.MfaEnrollment);
  expect(screen.queryByText('Email my code instead')).toBeNull();

  await enterCode('24681');
  await user.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(await screen.findByText('Must be exactly 6 digits')).toBeOnTheScreen();

  await enterCode();
  await expectRoute('Dashboard');
  await screen.findByText('MFA enabled');
  expect(investor.mfaEnabled).toBe(true);
  expect(backend.requestsTo('CompleteMfaEnrollment')).toHaveLength(1);
});

test('a success under the maintenance screen leaves the form once it shows again', async () => {
  const { backend } = await openMfa(MfaMutation.MfaEnrollment);
  const answer = backend.hold('CompleteMfaEnrollment');
  await enterCode();
  await openScreen('MaintenanceMode');

  await act(async () => answer());
  await screen.findByText('MFA enabled');
  await expectRoute('MaintenanceMode');
  await pressBackKey();
  await expectRoute('Dashboard');
});

test('unenrolment holds one anti-abuse token ahead, and turns MFA off', async () => {
  const { investor } = await openMfa(MfaMutation.MfaUnenrollment);
  expect(standIns.callsTo('antiAbuse.execute').filter(([action]) => action === 'mfa')).toHaveLength(
    1,
  );

  await enterCode();
  await expectRoute('Dashboard');
  await screen.findByText('MFA disabled');
  expect(investor.mfaEnabled).toBe(false);
});

test('a password change that is challenged again succeeds only on the new attempt', async () => {
  const { backend, investor, attempt } = await openMfa(MfaMutation.ChangePassword);
  attempt.isSpent = true;

  await enterCode();
  await screen.findByText('MFA code sent');
  expect(screen.getByLabelText('Verification code')).toHaveDisplayValue('');
  expect(investor.password).toBe(DEMO_PASSWORD);
  await expectRoute('MfaVerification');

  await enterCode();
  await expectRoute('Security');
  expect(investor.password).toBe(NEW_PASSWORD);
  expect(backend.requestsTo('VerifyMfaAttempt')).toHaveLength(2);
});

test('a new phone number keeps its country, and then reaches the support chat', async () => {
  const phone = { phoneNumber: '2079460999', phoneNumberE164: '+442079460999' };
  const { investor } = await openMfa(MfaMutation.UpdateUser, phone);

  await enterCode();
  await expectRoute('Security');
  await screen.findByText('Phone number successfully updated');
  expect(investor.phoneNumberE164).toBe(phone.phoneNumberE164);
  expect(chatContactChanges()).toEqual([{ phone: phone.phoneNumber }]);
});

test('a new e-mail address goes on to its verification, even when the accounts fail to reload', async () => {
  const { backend } = await openMfa(MfaMutation.UpdateUser, {
    firstName: 'A',
    lastName: 'B',
    email: 'ab@example.com',
  });
  backend.fail('Accounts', { status: 500 });

  await enterCode();
  await screen.findByText(/check your email ab@example.com/);
  await screen.findByText('Successfully Saved');
  expect(chatContactChanges()).toEqual([{ name: 'A B', email: 'ab@example.com' }]);
});

test('a refused change says why and leaves the support chat alone', async () => {
  await openMfa(MfaMutation.UpdateUser, { email: 'funded@example.com' });

  await enterCode();
  await screen.findByText(/Email has already been taken\./);
  expect(chatContactChanges()).toEqual([]);
});

test('a demand for MFA that brings no attempt is a failure', async () => {
  const { backend } = await openMfa(MfaMutation.MfaUnenrollment);
  backend.fail('UnenrollFromMfa', { payloadError: { code: 'MFA_REQUIRED', detail: 'Required' } });

  await enterCode();
  await screen.findByText(/It appears there was an error\./);
  expect(screen.queryByText('MFA disabled')).toBeNull();
});

test('an expired log-in that cannot be repeated promises no new code', async () => {
  const { attempt } = await openMfa(MfaMutation.Login, { username: 'mfa@example.com' });
  attempt.createdAt = new Date(0);

  await enterCode();
  await screen.findByText(/It appears there was an error\./);
  expect(screen.queryByText(/We've sent a new code/)).toBeNull();
});

test('a log-in verified without a token is a failure', async () => {
  await openMfa(MfaMutation.Login);
  const answer = { data: { verifyMfaAttempt: { success: true, jwt: null, errors: [] } } };
  globalThis.fetch = async () => Response.json(answer);

  await enterCode();
  await expectRoute('Error');
});

test('a channel switch that fails leaves the screen on the channel that has the code', async () => {
  const { user, backend } = await openMfa(MfaMutation.Login);
  backend.fail('ResendMfa', 'dropped');

  await user.press(screen.getByRole('button', { name: 'Email my code instead' }));
  await user.press(await screen.findByRole('button', { name: 'Try Again' }));
  await screen.findByRole('heading', { name: 'Check Your Text Messages' });
});
