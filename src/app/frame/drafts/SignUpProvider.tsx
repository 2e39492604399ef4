import { type PropsWithChildren, useState } from 'react';
import { createCompoundInterestProjection } from '@/app/ui/projection/createCompoundInterestProjection';
import { ContactInformationTypeName, DarkFlag } from '@/app/vocabulary';
import { useFeatureFlag } from '../flags/useFeatureFlag';
import { useStoredValue } from '../storage/useStoredValue';
import { createSignUpSetters } from './createSignUpSetters';
import { storedSignUpForm } from './signUpForm';
import { SignUpContext } from './useSignUpForm';

const PROJECTION_RATE = 0.1;
const PROJECTION_YEARS = 10;

export function SignUpProvider({ children }: PropsWithChildren) {
  const { value: form, controls } = useStoredValue(storedSignUpForm);
  const [setters] = useState(() => createSignUpSetters(controls));
  const { getBooleanFeatureFlag } = useFeatureFlag();

  const projectionAmountCents =
    typeof form.amountCents === 'number'
      ? createCompoundInterestProjection(form.amountCents, PROJECTION_RATE, PROJECTION_YEARS)
      : undefined;
  const verifyEmailInsteadOfPhone =
    !getBooleanFeatureFlag(DarkFlag.ShowSignUpPhoneVerification) ||
    form.contactInformationType === ContactInformationTypeName.Email;
  const wasCodeEmailed = Boolean(form.verificationContact?.includes('@'));

  return (
    <SignUpContext
      value={{
        ...form,
        ...setters,
        projectionAmountCents,
        verifyEmailInsteadOfPhone,
        wasCodeEmailed,
      }}
    >
      {children}
    </SignUpContext>
  );
}
