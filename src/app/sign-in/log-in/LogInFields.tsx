import type { UseFormReturn } from 'react-hook-form';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { CustomText } from '@/app/ui/text/CustomText';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { Navigation, strings } from '@/app/vocabulary';
import { settings } from '@/platform/settings';
import { useBiometrics } from '../biometrics/useBiometrics';
import { FormPasswordInput } from '../password-input/FormPasswordInput';
import type { LogInValues } from './logInSchema';

/** Above this font scale the link no longer fits beside the password's label. */
const LARGEST_SCALE_FOR_DETAIL = 1.4;

interface LogInFieldsProps {
  form: UseFormReturn<LogInValues>;
  offersMobile: boolean;
  onSubmit: () => void;
}

export function LogInFields({ form, offersMobile, onSubmit }: LogInFieldsProps) {
  const navigation = useAppNavigation();
  const { isBiometricsEnabled, disableBiometrics } = useBiometrics();
  const hasLargeText = useFontScale().fontScale > LARGEST_SCALE_FOR_DETAIL;
  // The system's offer to save the password would get in the way of automated tests.
  const offersAutofill = settings.ENV !== 'test';

  const openForgotPassword = () =>
    navigation.navigate(Navigation.ForgotPassword, { email: form.getValues('contactInformation') });

  return (
    <>
      <FormTextInput
        control={form.control}
        name="contactInformation"
        testID="emailOrMobileNumberInput"
        label={offersMobile ? strings.LOG_IN.EMAIL_OR_MOBILE : strings.LOG_IN.EMAIL_ADDRESS}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        textContentType={offersAutofill ? 'username' : 'none'}
        returnKeyType="next"
        onSubmitEditing={() => form.setFocus('password')}
        onChangeText={() => {
          // The device's key belongs to the saved contact.
          if (isBiometricsEnabled) void disableBiometrics();
        }}
      />
      <FormPasswordInput
        control={form.control}
        name="password"
        label={strings.LOG_IN.PASSWORD}
        detail={hasLargeText ? undefined : strings.LOG_IN.FORGOT_PASSWORD}
        onPress={openForgotPassword}
        textContentType={offersAutofill ? 'password' : 'none'}
        returnKeyType="send"
        onSubmitEditing={onSubmit}
      />
      {hasLargeText && (
        <CustomText
          unmask
          underline
          lightItalic
          mb2
          testID="inputDetail"
          onPress={openForgotPassword}
        >
          {strings.LOG_IN.FORGOT_PASSWORD}
        </CustomText>
      )}
    </>
  );
}
