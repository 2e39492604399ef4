import { z } from 'zod';
import { strings } from '@/app/vocabulary';

const { ERROR, YUP } = strings;

const MASKED_PHONE_LENGTH = '(555) 555-0123'.length;
const DASHED_SSN_LENGTH = 'NNN-NN-NNNN'.length;
const EARLIEST_BIRTH_YEAR = 1900;

const required = z.string().min(1, ERROR.REQUIRED);

function datePart(name: string, least: number, most: number, tooLarge: string) {
  return required
    .refine((text) => Number(text) >= least, `${name} must be greater than or equal to ${least}`)
    .refine((text) => Number(text) <= most, tooLarge);
}

/** Each part of the birth date is checked on its own. The backend judges the date as a whole. */
export function personalSchema(thisYear: number) {
  return z.object({
    firstName: required,
    middleName: z.string(),
    lastName: required,
    phoneNumber: required.length(MASKED_PHONE_LENGTH, YUP.PHONE_ERROR),
    ssn: required.length(DASHED_SSN_LENGTH, YUP.SSN_FORMAT),
    birthMonth: datePart('Month', 1, 12, YUP.MONTH_FORMAT),
    birthDay: datePart('Day', 1, 31, YUP.DAY_FORMAT),
    birthYear: datePart('Year', EARLIEST_BIRTH_YEAR, thisYear, `${YUP.YEAR_FORMAT} ${thisYear}`),
  });
}

export type PersonalForm = z.infer<ReturnType<typeof personalSchema>>;
