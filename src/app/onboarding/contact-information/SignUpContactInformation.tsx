import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { UNITED_STATES } from '@/app/ui/inputs/phone/PhoneCountry';
import { Block } from '@/app/ui/layout/Block';
import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { ContactInformationTypeName, DarkFlag, SnackbarType, strings } from '@/app/vocabulary';
import { ContinueStep } from '../steps/ContinueStep';
import { contactSchema } from './contactSchema';
import { EMAIL_INPUT_PROPS } from './emailField';
import { useSubmitContact } from './useSubmitContact';

const { CREATE_ACCOUNT } = strings;
const { PHONE_NUMBER } = strings.SIGN_UP;
const { Email, Sms } = ContactInformationTypeName;

const ContactPhoneField = lazyComponent(() =>
  import('./ContactPhoneField').then((m) => m.ContactPhoneField),
);

/** Asks for the e-mail address or US mobile number to which the code is sent. */
export function SignUpContactInformation() {
  const signUp = useSignUpForm();
  const byEmail = signUp.verifyEmailInsteadOfPhone;
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const { enqueueSnackbar } = useOverlay();
  const { submitContact, busy, isRefused, setIsRefused } = useSubmitContact();

  const { control, handleSubmit, getFieldState, trigger } = useForm({
    resolver: zodResolver(contactSchema({ byEmail })),
    defaultValues: {
      email: signUp.email ?? '',
      phoneNumber: signUp.phoneNumber ?? '',
      country: UNITED_STATES,
    },
    mode: 'onBlur',
    reValidateMode: 'onBlur',
  });

  // Typing can clear an error, but never raises one.
  function recheck(name: 'email' | 'phoneNumber') {
    if (getFieldState(name).invalid) void trigger(name);
  }

  function changeEmail() {
    setIsRefused(false);
    recheck('email');
  }

  function turnToEmail() {
    enqueueSnackbar({
      type: SnackbarType.Info,
      title: CREATE_ACCOUNT.NOT_AVAILABLE,
      body: CREATE_ACCOUNT.INTERNATIONAL_PHONE_NUMBER,
      showSupportLink: true,
    });
    setIsRefused(true);
    signUp.setContactInformationType(Email);
  }

  return (
    <ContinueStep
      message={PHONE_NUMBER.VERIFY_PHONE_NUMBER_CHAT_MESSAGE}
      loading={busy}
      lockBottomButton
      onContinue={handleSubmit(submitContact)}
    >
      {byEmail ? (
        <FormTextInput
          {...EMAIL_INPUT_PROPS}
          control={control}
          name="email"
          autoFocus
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => handleSubmit(submitContact)()}
          error={isRefused ? CREATE_ACCOUNT.INVALID_EMAIL : undefined}
          onChangeText={changeEmail}
        />
      ) : (
        <ContactPhoneField
          control={control}
          serverError={isRefused ? CREATE_ACCOUNT.INVALID_PHONE_NUMBER : undefined}
          onChangePhoneNumber={() => recheck('phoneNumber')}
          onForeignCountry={turnToEmail}
        />
      )}
      {getBooleanFeatureFlag(DarkFlag.ShowSignUpPhoneVerification) && (
        <Block alignStart>
          <TextButton
            unmask
            light
            small
            underline
            onPress={() => signUp.setContactInformationType(byEmail ? Sms : Email)}
          >
            {byEmail ? PHONE_NUMBER.VERIFY_PHONE_NUMBER_INSTEAD : PHONE_NUMBER.VERIFY_EMAIL_INSTEAD}
          </TextButton>
        </Block>
      )}
    </ContinueStep>
  );
}
