import { zodResolver } from '@hookform/resolvers/zod';
import { useForm, useWatch } from 'react-hook-form';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { PasswordRuleList } from '@/app/profile/account/password-rules/PasswordRuleList';
import { PasswordStrength } from '@/app/profile/account/password-rules/PasswordStrength';
import { FormPasswordInput } from '@/app/sign-in/password-input/FormPasswordInput';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { useFieldOrder } from '@/app/ui/forms/useFieldOrder';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, Navigation, strings } from '@/app/vocabulary';
import { EMAIL_INPUT_PROPS } from '../contact-information/emailField';
import { ContinueStep } from '../steps/ContinueStep';
import { createAccountSchema } from './createAccountSchema';
import { NavigationLink } from './NavigationLink';
import { useCreateAccount } from './useCreateAccount';

const { CREATE_ACCOUNT, SIGN_UP } = strings;

export function SignUpCreateAccount() {
  const signUp = useSignUpForm();
  const { firstName, lastName } = signUp;
  const showEmailField = !(signUp.wasCodeEmailed && signUp.isContactInformationVerified);
  const { createAccount, busy } = useCreateAccount();

  const { control, handleSubmit, setFocus } = useForm({
    resolver: zodResolver(createAccountSchema({ showEmailField })),
    defaultValues: {
      name: firstName && lastName ? `${firstName} ${lastName}` : '',
      email: signUp.email ?? '',
      password: signUp.password ?? '',
    },
    mode: 'all',
  });
  const password = useWatch({ control, name: 'password' });
  const { inOrder, toolbarArrows } = useFieldOrder<'name' | 'email' | 'password'>(
    showEmailField ? ['name', 'email', 'password'] : ['name', 'password'],
    setFocus,
  );

  return (
    <ContinueStep
      testID="signUpCreateAccountScreen"
      headerLeftComponent={<BackButton onPress={signUp.removePassword} />}
      message={SIGN_UP.EMAIL_PASSWORD.CHAT_MESSAGE}
      loading={busy}
      lockBottomButton
      toolbarArrows={toolbarArrows}
      onContinue={handleSubmit(createAccount)}
    >
      <FormTextInput
        {...inOrder('name')}
        control={control}
        label={CREATE_ACCOUNT.FULL_NAME_LABEL}
        autoCapitalize="words"
        autoCorrect={false}
        autoFocus
      />
      {showEmailField && (
        <Block mt1>
          <FormTextInput {...EMAIL_INPUT_PROPS} {...inOrder('email')} control={control} />
        </Block>
      )}
      <FormPasswordInput
        {...inOrder('password')}
        control={control}
        label={CREATE_ACCOUNT.PASSWORD_LABEL}
        autoCorrect={false}
      />
      <PasswordStrength password={password} />
      <PasswordRuleList password={password} mt2 />
      <CustomText unmask light mt1>
        {formatString(
          CREATE_ACCOUNT.ALREADY_USER,
          <NavigationLink navigationLocation={Navigation.LogIn} text={CREATE_ACCOUNT.LOG_IN} />,
        )}
      </CustomText>
    </ContinueStep>
  );
}
