import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import type { LogInRouteParams } from '@/app/frame/navigation/params/signIn';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { useAuth } from '@/app/frame/session/useAuth';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { SupportFooter } from '@/app/ui/buttons/SupportFooter';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { DarkFlag, Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { BiometricRow } from './BiometricRow';
import { LogInFields } from './LogInFields';
import { logInSchema } from './logInSchema';
import { useArrivalNotices } from './useArrivalNotices';
import { useLogInAttempts } from './useLogInAttempts';

// Made here, so that Zod loads when this screen is preloaded and not on the press that opens it.
const emailResolver = zodResolver(logInSchema(false));
const emailOrMobileResolver = zodResolver(logInSchema(true));

export function LogInWrapper() {
  const params = useRouteParams(Navigation.LogIn);
  useArrivalNotices(params);
  return <LogIn {...params} />;
}

/** With `loadingScreen` it keeps the form that was just sent in view while the signed-in app starts. */
export function LogIn({ initialEmail = '', loadingScreen = false }: LogInRouteParams) {
  const navigation = useAppNavigation();
  const { loginCredentials: held, savedLoginContactInformation: savedContact } = useAuth();
  const offersMobile = useFeatureFlag().getBooleanFeatureFlag(DarkFlag.ShowSignUpPhoneVerification);
  const [wantsBiometrics, setWantsBiometrics] = useState(false);

  const form = useForm({
    resolver: offersMobile ? emailOrMobileResolver : emailResolver,
    defaultValues: {
      contactInformation: held?.contactInformation ?? savedContact ?? initialEmail,
      password: held?.password ?? '',
    },
    mode: 'onTouched',
  });
  const typedContact = useWatch({ control: form.control, name: 'contactInformation' });
  const { logInWithPassword, logInWithBiometrics, loading } = useLogInAttempts(typedContact);

  const submit = () =>
    void form.handleSubmit((values) => logInWithPassword(values, wantsBiometrics))();

  function leave() {
    if (loadingScreen) return;
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace(Navigation.Landing);
  }

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton doNotGoBack onPress={leave} />}
      headerNavigationTitle={navigationTitle(Navigation.LogIn)}
      topPadding={24}
      loading={loading || loadingScreen}
      lockBottomButton
      toolbarButton={
        <ToolbarButton testID="logInToolbarButton" title={strings.LOG_IN.LOG_IN} onPress={submit} />
      }
      pinnedBottomComponent={
        <>
          <AppButton py1 testID="logInButton" title={strings.LOG_IN.LOG_IN} onPress={submit} />
          <SupportFooter>{strings.LOG_IN.CONTACT_SUPPORT}</SupportFooter>
        </>
      }
    >
      <LogInFields form={form} offersMobile={offersMobile} onSubmit={submit} />
      <BiometricRow
        wantsBiometrics={wantsBiometrics}
        onWantsBiometricsChange={setWantsBiometrics}
        onUse={logInWithBiometrics}
      />
    </ScreenLayout>
  );
}
