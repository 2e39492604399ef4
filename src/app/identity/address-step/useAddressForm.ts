import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { useFollowSavedValues } from '@/app/ui/forms/useFollowSavedValues';
import { KYCKeys } from '../kyc-form/KYCKeys';
import { useKYC } from '../kyc-form/useKYC';
import { addressSchema } from './addressSchema';

export const FIELDS = [
  KYCKeys.Address,
  KYCKeys.Apartment,
  KYCKeys.ZipCode,
  KYCKeys.City,
  KYCKeys.State,
];

export function useAddressForm() {
  const { countryIsoCode, address1, address2, zipcode, city, addressState } = useKYC();
  const address = { countryIsoCode, address1, address2, zipcode, city, addressState };
  const form = useForm({
    resolver: zodResolver(addressSchema),
    defaultValues: address,
    mode: 'onTouched',
  });
  const { getValues, setValue } = form;
  useFollowSavedValues(form, address, { whole: [KYCKeys.CountryIsoCode, ...FIELDS] });

  // The look-up of the zip code can be answered after the street has been typed.
  useEffect(() => {
    const typed = getValues();
    const isSameZip = typed.zipcode === zipcode && typed.countryIsoCode === countryIsoCode;
    if (!isSameZip || typed.city || typed.addressState || !city) return;
    setValue('city', city, { shouldValidate: true });
    setValue('addressState', addressState, { shouldValidate: true });
  }, [zipcode, countryIsoCode, city, addressState, getValues, setValue]);

  return form;
}
