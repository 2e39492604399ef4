import { zodResolver } from '@hookform/resolvers/zod';
import { useForm, useWatch } from 'react-hook-form';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { FormPasswordInput } from '@/app/sign-in/password-input/FormPasswordInput';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { settings } from '@/platform/settings';
import { PasswordRuleList } from '../password-rules/PasswordRuleList';
import { PasswordStrength } from '../password-rules/PasswordStrength';
import { updatePasswordValidation } from './updatePasswordValidation';
import { useChangePassword } from './useChangePassword';

const { SETTINGS } = strings;

export function UpdatePassword() {
  const { email } = useRouteParams(Navigation.UpdatePassword);
  const navigation = useAppNavigation();
  const { changePassword, loading } = useChangePassword();

  const { control, handleSubmit } = useForm({
    resolver: zodResolver(updatePasswordValidation),
    defaultValues: { oldPassword: '', newPassword: '' },
    mode: 'onTouched',
  });
  const newPassword = useWatch({ control, name: 'newPassword' });
  const submit = handleSubmit(changePassword);
  // The system's password prompts would get in the way of automated tests.
  const offersAutofill = settings.ENV !== 'test';

  return (
    <ScreenLayout
      testID="updatePasswordScreen"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.UpdatePassword)}
      loading={loading}
      toolbarButton={
        <ToolbarButton testID="savePasswordToolbarButton" title={SETTINGS.SAVE} onPress={submit} />
      }
      pinnedBottomComponent={
        <AppButton
          py1
          testID="savePasswordButton"
          title={SETTINGS.PASSWORD_RESET_BUTTON}
          loading={loading}
          onPress={submit}
        />
      }
    >
      <FormPasswordInput
        control={control}
        name="oldPassword"
        label={SETTINGS.PASSWORD_RESET_OLD}
        labelDecorator={SETTINGS.REQUIRED}
        detail={SETTINGS.FORGOT_PASSWORD}
        onPress={() => navigation.navigate(Navigation.ForgotPassword, { email })}
        textContentType={offersAutofill ? 'password' : 'none'}
      />
      <FormPasswordInput
        control={control}
        name="newPassword"
        label={SETTINGS.PASSWORD_RESET_NEW}
        labelDecorator={SETTINGS.REQUIRED}
        textContentType={offersAutofill ? 'newPassword' : 'none'}
      />
      <PasswordStrength password={newPassword} mb3 />
      <PasswordRuleList password={newPassword} />
    </ScreenLayout>
  );
}
