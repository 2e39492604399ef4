import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { formatPhoneNumber } from '@/app/ui/format/formatPhoneNumber';
import { useKYC } from '../kyc-form/useKYC';
import { personalSchema } from './personalSchema';

/** Follows the KYC form, which may be seeded after the screen opens, in the fields not yet edited. */
export function usePersonalForm() {
  const { firstName, middleName, lastName, phoneNumber, ssn, birthMonth, birthDay, birthYear } =
    useKYC();

  return useForm({
    resolver: zodResolver(personalSchema(new Date().getFullYear())),
    mode: 'onTouched',
    resetOptions: { keepDirtyValues: true, keepErrors: true, keepTouched: true },
    values: {
      firstName,
      middleName,
      lastName,
      phoneNumber: phoneNumber && formatPhoneNumber<never>(phoneNumber),
      ssn,
      birthMonth,
      birthDay,
      birthYear,
    },
  });
}
