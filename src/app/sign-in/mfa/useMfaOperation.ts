import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { sleep } from '@/app/ui/timing/sleep';
import { MfaMutation, Navigation, strings } from '@/app/vocabulary';
import { useUpdatePassword } from '../account-changes/useUpdatePassword';
import { useUpdateUser } from '../account-changes/useUpdateUser';
import type { EnteredCode, MfaOperation } from './MfaOperation';
import type { useMfa } from './useMfa';
import { useMfaLogin } from './useMfaLogin';
import type { MfaRequest } from './useOpenMfaVerification';

const { SECURITY, SETTINGS } = strings;

const PAUSE_BEFORE_UNENROLLING_MS = 500;

function changedUser({ phoneNumber, phoneNumberE164, firstName, lastName, email }: MfaRequest) {
  if (phoneNumber) return { phoneNumber, ...(phoneNumberE164 && { phoneNumberE164 }) };
  return { firstName, lastName, email };
}

/** What a code completes. Undefined when the request does not say enough. */
export function useMfaOperation(
  request: MfaRequest,
  mfa: ReturnType<typeof useMfa>,
): MfaOperation | undefined {
  const navigation = useAppNavigation();
  const { updatePassword } = useUpdatePassword(Navigation.MfaVerification);
  const { updateUser } = useUpdateUser(Navigation.MfaVerification);
  const login = useMfaLogin(request, mfa);

  const backToSecurity = () => navigation.resetToTabs({ name: Navigation.Security });
  const verifyContact = () =>
    navigation.replace(Navigation.ContactInformationVerification, { newEmail: request.email });

  async function handleMfaEnrollment({ otp }: EnteredCode) {
    await mfa.completeMfaEnrollment({ otp });
    return null;
  }

  async function handleMfaUnenrollment(code: EnteredCode) {
    await mfa.verifyMfaAttempt(code);
    await sleep(PAUSE_BEFORE_UNENROLLING_MS);
    return mfa.unenrollFromMfa();
  }

  // The backend lets a change through when it is asked for again after a verified code.
  const { oldPassword: previousPassword = '', password: newPassword = '' } = request;
  const changePassword = () => updatePassword({ previousPassword, newPassword });
  const changeUser = () => updateUser({ input: { user: changedUser(request) } });
  const handleChangePassword = (code: EnteredCode) =>
    mfa.verifyMfaAttempt(code).then(changePassword);
  const handleUpdateUser = (code: EnteredCode) => mfa.verifyMfaAttempt(code).then(changeUser);

  switch (request.mfaMutationType) {
    case MfaMutation.Login:
      return login;

    case MfaMutation.MfaEnrollment:
      return {
        complete: handleMfaEnrollment,
        repeat: () => mfa.beginMfaEnrollment().then(({ mfaAttempt }) => mfaAttempt),
        finish: { message: SECURITY.MFA_ENABLED, leave: navigation.goBack },
      };

    case MfaMutation.MfaUnenrollment:
      return {
        complete: handleMfaUnenrollment,
        repeat: mfa.unenrollFromMfa,
        finish: { message: SECURITY.MFA_DISABLED, leave: navigation.goBack },
      };

    case MfaMutation.ChangePassword:
      if (!previousPassword || !newPassword) return undefined;
      return {
        complete: handleChangePassword,
        repeat: changePassword,
        finish: { message: SETTINGS.SUCCESS_PASSWORD_RESET, leave: backToSecurity },
      };

    case MfaMutation.UpdateUser:
      return {
        complete: handleUpdateUser,
        repeat: changeUser,
        finish: request.phoneNumber
          ? { message: SETTINGS.SUCCESS_PHONE_NUMBER, leave: backToSecurity }
          : { message: SETTINGS.SAVE_SUCCESS, leave: verifyContact },
      };

    default:
      return undefined;
  }
}
