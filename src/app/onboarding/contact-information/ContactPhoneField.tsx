import { useEffect, useEffectEvent } from 'react';
import { useController, type Control } from 'react-hook-form';
import { UNITED_STATES, type PhoneCountry } from '@/app/ui/inputs/phone/PhoneCountry';
import { PhoneNumberInput } from '@/app/ui/inputs/phone/PhoneNumberInput';
import { readInternationalNumber } from '@/app/ui/inputs/phone/phoneNumbers';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import type { ContactValues } from './contactSchema';

interface ContactPhoneFieldProps {
  control: Control<ContactValues>;
  serverError?: string;
  onChangePhoneNumber: () => void;
  onForeignCountry: () => void;
}

export function ContactPhoneField({
  control,
  serverError,
  onChangePhoneNumber,
  onForeignCountry,
}: ContactPhoneFieldProps) {
  const { field: number, fieldState, formState } = useController({ control, name: 'phoneNumber' });
  const { field: country } = useController({ control, name: 'country' });

  // The form starts from the held number, whose calling code only the phone metadata can split off.
  const splitHeldNumber = useEffectEvent(() => {
    const held = readInternationalNumber(number.value);
    if (!held) return;
    country.onChange(held.country);
    number.onChange(held.phoneNumber);
  });
  useEffect(() => splitHeldNumber(), []);

  function changeNumber(phoneNumber: string) {
    number.onChange(phoneNumber);
    onChangePhoneNumber();
  }

  function changeCountry(chosen: PhoneCountry) {
    country.onChange(chosen);
    if (chosen.cca2 !== UNITED_STATES.cca2) onForeignCountry();
  }

  const wasLeft = fieldState.isTouched || formState.isSubmitted;
  const error = wasLeft ? (serverError ?? fieldState.error?.message) : undefined;

  return (
    <>
      <CustomText unmask defaultLineHeight mb1>
        {strings.VERIFY_ACCOUNT.PHONE_NUMBER}
      </CustomText>
      <PhoneNumberInput
        testID="phoneNumberInput"
        keyboardType="numeric"
        returnKeyType="next"
        value={number.value}
        selectedCountry={country.value}
        isError={wasLeft && fieldState.invalid}
        onChangePhoneNumber={changeNumber}
        onChangeSelectedCountry={changeCountry}
        onBlur={() => number.onBlur()}
      />
      <TextInputHint errorHint errorText={error} />
    </>
  );
}
