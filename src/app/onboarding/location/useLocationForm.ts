import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { z } from 'zod';
import type { AccountFields } from '@/app/frame/accounts/useAccountFields';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { AppConstants, Navigation, RegistrationErrorCode, strings } from '@/app/vocabulary';
import { useStepSubmit } from '../steps/useStepSubmit';
import { useModifyAddressForOnboardingUser } from './useModifyAddressForOnboardingUser';

const { INVALID_ZIPCODE, ZIP_CODE_REQ, ZIP_CODE_WARNING } = strings.CREATE_ACCOUNT;

const UNITED_STATES = 'US';

const locationSchema = z.object({
  country: z.string().min(1, 'required'),
  zipCode: z.string(),
});

const usLocationSchema = locationSchema.extend({
  zipCode: z
    .string()
    .min(1, strings.ERROR.REQUIRED)
    .regex(/^[0-9]+$/, ZIP_CODE_REQ)
    .length(5, ZIP_CODE_WARNING),
});

/** Identity verification asks for a street too, and may have corrected what was answered here. */
function verifiedLocation({ address }: AccountFields) {
  if (!address?.address1 || !address.zipcode) return undefined;
  const { countryIsoCode, zipcode } = address;
  // The field has no room for the four digits that can follow.
  return {
    countryIsoCode,
    zipCode: countryIsoCode === UNITED_STATES ? zipcode.slice(0, 5) : zipcode,
  };
}

export function useLocationForm() {
  const signUp = useSignUpForm();
  const { countryIsoCode, zipCode } = verifiedLocation(useAccounts()) ?? signUp;
  const { submitStep, busy } = useStepSubmit();
  const { modifyAddressForOnboardingUser } = useModifyAddressForOnboardingUser({
    navigationScreen: Navigation.OnboardingLocation,
  });
  const [zipCodeRefusal, setZipCodeRefusal] = useState<string>();
  const { control, handleSubmit, setValue, formState } = useForm({
    mode: 'all',
    // Abroad the field is hidden, and a postal code from identity verification can have any length.
    resolver: (values, ...rest) =>
      zodResolver(values.country === UNITED_STATES ? usLocationSchema : locationSchema)(
        values,
        ...rest,
      ),
    defaultValues: {
      country: countryIsoCode || UNITED_STATES,
      zipCode: zipCode ?? '',
    },
  });
  const hasZipCode = useWatch({ control, name: 'country' }) === UNITED_STATES;
  const clearZipCodeRefusal = () => setZipCodeRefusal(undefined);

  // The answers may come after the step has appeared, and after the user has changed them. Whoever
  // returns to what the form began with has still chosen it.
  const [isEdited, setIsEdited] = useState(false);
  if (formState.isDirty && !isEdited) setIsEdited(true);
  useEffect(() => {
    if (isEdited) return;
    if (countryIsoCode) setValue('country', countryIsoCode);
    if (zipCode) setValue('zipCode', zipCode);
  }, [countryIsoCode, zipCode, isEdited, setValue]);

  function resetZipCodeFor(country: string) {
    setValue('zipCode', country === UNITED_STATES ? '' : AppConstants.PLACEHOLDER_ZIP_CODE, {
      shouldValidate: true,
    });
    clearZipCodeRefusal();
  }

  function send({ zipCode, country }: z.infer<typeof locationSchema>) {
    signUp.setZipCode(zipCode);
    signUp.setCountryIsoCode(country);
    const address = { zipcode: zipCode, countryIsoCode: country };
    return modifyAddressForOnboardingUser({ address });
  }

  function explainFailure({ codes, text }: RequestFailure) {
    const isZipCode = hasZipCode && [...codes, text].includes(RegistrationErrorCode.InvalidZipcode);
    if (isZipCode) setZipCodeRefusal(INVALID_ZIPCODE);
    return isZipCode;
  }

  const submit = () => handleSubmit((values) => submitStep(() => send(values), explainFailure))();

  return {
    control,
    hasZipCode,
    resetZipCodeFor,
    zipCodeRefusal,
    clearZipCodeRefusal,
    submit,
    busy,
  };
}
