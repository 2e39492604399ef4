import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { ThoughtBubbleIllustration } from '@/app/ui/artwork/ThoughtBubbleIllustration';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { SupportFooter } from '@/app/ui/buttons/SupportFooter';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, navigationTitle, SnackbarType, strings } from '@/app/vocabulary';
import { forgotPasswordSchema } from './forgotPasswordSchema';
import { useRequestPasswordReset } from './useRequestPasswordReset';

export function ForgotPassword() {
  const { email } = useRouteParams(Navigation.ForgotPassword);
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();

  const { control, handleSubmit } = useForm({
    resolver: zodResolver(forgotPasswordSchema),
    defaultValues: { email: email ?? '' },
    mode: 'onTouched',
  });

  const { requestPasswordReset, loading } = useRequestPasswordReset({
    onCompleted: () =>
      enqueueSnackbar({
        type: SnackbarType.Success,
        body: strings.RESULTS.PASSWORD_EMAIL_SENT,
        testID: 'snackbar',
      }),
    onError: (message) => navigation.navigate(Navigation.Error, { message }),
  });

  return (
    <ScreenLayout
      testID="forgotPasswordScreen"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.ForgotPassword)}
      pinnedBottomComponent={
        <>
          <AppButton
            py1
            testID="forgotPasswordButton"
            title={strings.LOG_IN.SEND_LINK}
            loading={loading}
            onPress={handleSubmit(requestPasswordReset)}
          />
          <SupportFooter />
        </>
      }
    >
      <Block alignCenter my3>
        <ThoughtBubbleIllustration />
      </Block>
      <CustomText unmask bold textCenter>
        {strings.LOG_IN.NO_WORRIES}
      </CustomText>
      <CustomText unmask light textCenter mb3>
        {strings.LOG_IN.ENTER_EMAIL}
      </CustomText>
      <FormTextInput
        control={control}
        name="email"
        label={strings.LOG_IN.EMAIL_ADDRESS}
        bold
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="email-address"
        returnKeyType="next"
        onSubmitEditing={() => handleSubmit(requestPasswordReset)()}
      />
    </ScreenLayout>
  );
}
