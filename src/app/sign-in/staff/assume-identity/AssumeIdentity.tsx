import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { LayoutAnimation } from 'react-native';
import { useLogin } from '@/app/sign-in/log-in/useLogin';
import { FormPasswordInput } from '@/app/sign-in/password-input/FormPasswordInput';
import { Notification } from '@/app/ui/banners/Notification';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, strings } from '@/app/vocabulary';
import { assumeIdentitySchema } from './assumeIdentitySchema';

export function AssumeIdentity() {
  const [error, setError] = useState<string | null>(null);
  const { control, handleSubmit, setFocus } = useForm({
    resolver: zodResolver(assumeIdentitySchema),
    defaultValues: { email: '', password: '', id: '' },
    mode: 'all',
  });

  function showError(text: string | null) {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setError(text);
  }

  const { ghostLogIn, loading } = useLogin({
    screen: Navigation.AssumeIdentity,
    onError: showError,
  });
  const submit = () => void handleSubmit(ghostLogIn)();

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle="Assume Identity 👻"
      subHeaderComponent={error && <Notification message={error} onPress={() => showError(null)} />}
      topPadding={24}
      loading={loading}
      toolbarButton={<ToolbarButton title={strings.LOG_IN.LOG_IN} onPress={submit} />}
      pinnedBottomComponent={
        <AppButton py1 title={strings.LOG_IN.LOG_IN} loading={loading} onPress={submit} />
      }
    >
      <FormTextInput
        control={control}
        name="email"
        label={strings.LOG_IN.EMAIL_ADDRESS}
        bold
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        textContentType="username"
        keyboardType="email-address"
        returnKeyType="next"
        onSubmitEditing={() => setFocus('password')}
      />
      <FormPasswordInput
        control={control}
        name="password"
        label={strings.LOG_IN.PASSWORD}
        textContentType="password"
        returnKeyType="next"
        onSubmitEditing={submit}
      />
      <FormTextInput
        control={control}
        name="id"
        label="User ID"
        keyboardType="number-pad"
        returnKeyType="send"
        onSubmitEditing={submit}
      />
    </ScreenLayout>
  );
}
