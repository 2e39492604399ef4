import { z } from 'zod';
import type { User } from '@/app/api/records';
import { isEmailAddress } from '@/app/ui/forms/emailAddress';
import { AppConstants } from '@/app/vocabulary';

const NAME_REQUIRED = 'Required. Cannot leave blank';
const REQUIRED = 'Required';
const INVALID_ZIP_CODE = 'Must be a valid zip code';

const ZIP_CODE = /^\d{5}(-\d{4})?$/;

const text = z.string().nullable();
const name = text.refine((value) => Boolean(value), NAME_REQUIRED);

export const profileSchema = z
  .object({
    firstName: name,
    lastName: name,
    email: text
      .refine((value) => Boolean(value), REQUIRED)
      .refine((value) => isEmailAddress(value?.trim() ?? ''), 'Must be a valid email'),
    address: text,
    aptSuite: text,
    city: text,
    state: text,
    zipCode: text,
    country: text,
  })
  .superRefine(({ country, state, zipCode }, context) => {
    if (country !== 'US') return;
    const fail = (field: string, message: string) =>
      context.addIssue({ code: 'custom', path: [field], message });

    if (!state) fail('state', REQUIRED);
    if (!zipCode) fail('zipCode', REQUIRED);
    else if (!ZIP_CODE.test(zipCode) || zipCode === AppConstants.PLACEHOLDER_ZIP_CODE) {
      fail('zipCode', INVALID_ZIP_CODE);
    }
  });

export type ProfileValues = z.infer<typeof profileSchema>;

/** The fields that make up one value. */
export const ADDRESS = ['address', 'aptSuite', 'city', 'state', 'zipCode', 'country'] as const;

export function storedValues(user: User | null): ProfileValues {
  const address = user?.address;
  return {
    firstName: user?.firstName ?? null,
    lastName: user?.lastName ?? null,
    email: user?.email ?? null,
    address: address?.address1 ?? null,
    aptSuite: address?.address2 ?? null,
    city: address?.city ?? null,
    state: address?.state ?? null,
    zipCode: address?.zipcode ?? null,
    country: address?.countryIsoCode ?? null,
  };
}

export function hasChanges(values: Partial<ProfileValues>, saved: ProfileValues) {
  return profileSchema.keyof().options.some((field) => values[field] !== saved[field]);
}

/** The values of the edited fields. An address is edited as a whole. */
export function editsOf(values: ProfileValues, edited: (keyof ProfileValues)[]) {
  const isHomeEdited = ADDRESS.some((field) => edited.includes(field));
  const fields = isHomeEdited ? [...edited, ...ADDRESS] : edited;
  return Object.fromEntries(fields.map((field) => [field, values[field]]));
}

/** The state and zip code that go with a newly chosen country. */
export function regionFor(country: string, saved: ProfileValues) {
  return country === 'US'
    ? { state: saved.state, zipCode: saved.zipCode ?? '' }
    : { state: null, zipCode: AppConstants.PLACEHOLDER_ZIP_CODE };
}

export function addressInput({
  address,
  aptSuite,
  city,
  state,
  zipCode,
  country,
}: Omit<ProfileValues, 'firstName' | 'lastName' | 'email'>) {
  return {
    address1: address,
    address2: aptSuite,
    city,
    state,
    zipcode: zipCode,
    countryIsoCode: country,
  };
}
