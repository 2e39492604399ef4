import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { z } from 'zod';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { AppConstants, Navigation, RegistrationErrorCode, strings } from '@/app/vocabulary';
import { useStepSubmit } from '../steps/useStepSubmit';
import { useModifyAddressForOnboardingUser } from './useModifyAddressForOnboardingUser';

const { INVALID_ZIPCODE, ZIP_CODE_REQ, ZIP_CODE_WARNING } = strings.CREATE_ACCOUNT;

const UNITED_STATES = 'US';

const locationSchema = z.object({
  country: z.string().min(1, 'required'),
  zipCode: z
    .string()
    .min(1, strings.ERROR.REQUIRED)
    .regex(/^[0-9]+$/, ZIP_CODE_REQ)
    .length(5, ZIP_CODE_WARNING),
});

export function useLocationForm() {
  const signUp = useSignUpForm();
  const { submitStep, busy } = useStepSubmit();
  const { modifyAddressForOnboardingUser } = useModifyAddressForOnboardingUser({
    navigationScreen: Navigation.OnboardingLocation,
  });
  const [zipCodeRefusal, setZipCodeRefusal] = useState<string>();
  const { control, handleSubmit, setValue } = useForm({
    mode: 'all',
    resolver: zodResolver(locationSchema),
    defaultValues: {
      country: signUp.countryIsoCode || UNITED_STATES,
      zipCode: signUp.zipCode ?? '',
    },
  });
  const hasZipCode = useWatch({ control, name: 'country' }) === UNITED_STATES;
  const clearZipCodeRefusal = () => setZipCodeRefusal(undefined);

  // The stored answers may be read from the device after the step has appeared.
  useEffect(() => {
    if (signUp.countryIsoCode) setValue('country', signUp.countryIsoCode);
    if (signUp.zipCode) setValue('zipCode', signUp.zipCode);
  }, [signUp.countryIsoCode, signUp.zipCode, setValue]);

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
