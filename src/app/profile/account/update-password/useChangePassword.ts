import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useUpdatePassword } from '@/app/sign-in/account-changes/useUpdatePassword';
import { useOpenMfaVerification } from '@/app/sign-in/mfa/useOpenMfaVerification';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { MfaMutation, Navigation, SnackbarType, strings } from '@/app/vocabulary';
import type { PasswordChange } from './updatePasswordValidation';

export function useChangePassword() {
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const { updatePassword } = useUpdatePassword(Navigation.UpdatePassword);
  const openMfaVerification = useOpenMfaVerification();
  const { submit, busy } = useSubmitGuard({ repeatable: true });

  const changePassword = ({ oldPassword, newPassword }: PasswordChange) =>
    submit(() => updatePassword({ previousPassword: oldPassword, newPassword }), {
      onSuccess: (attempt) =>
        attempt
          ? openMfaVerification(attempt, {
              mfaMutationType: MfaMutation.ChangePassword,
              oldPassword,
              password: newPassword,
            })
          : enqueueSnackbar({
              type: SnackbarType.Success,
              body: strings.SETTINGS.SAVE_SUCCESS,
              testID: 'passwordSnackbar',
            }),
      onFailure: ({ text, handled }) =>
        handled || navigation.navigate(Navigation.Error, { message: text }),
    });

  return { changePassword, loading: busy };
}
