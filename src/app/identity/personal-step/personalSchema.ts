import { z } from 'zod';
import { requiredText } from '@/app/ui/forms/requiredText';
import { strings } from '@/app/vocabulary';

const { YUP } = strings;

const MASKED_PHONE_LENGTH = '(555) 555-0123'.length;
const DASHED_SSN_LENGTH = 'NNN-NN-NNNN'.length;
const EARLIEST_BIRTH_YEAR = 1900;

function datePart(name: string, least: number, most: number, tooLarge: string) {
  return requiredText
    .refine((text) => Number(text) >= least, `${name} must be greater than or equal to ${least}`)
    .refine((text) => Number(text) <= most, tooLarge);
}

/** Each part of the birth date is checked on its own. The backend judges the date as a whole. */
export function personalSchema(thisYear: number) {
  return z.object({
    firstName: requiredText,
    middleName: z.string(),
    lastName: requiredText,
    phoneNumber: requiredText.length(MASKED_PHONE_LENGTH, YUP.PHONE_ERROR),
    ssn: requiredText.length(DASHED_SSN_LENGTH, YUP.SSN_FORMAT),
    birthMonth: datePart('Month', 1, 12, YUP.MONTH_FORMAT),
    birthDay: datePart('Day', 1, 31, YUP.DAY_FORMAT),
    birthYear: datePart('Year', EARLIEST_BIRTH_YEAR, thisYear, `${YUP.YEAR_FORMAT} ${thisYear}`),
  });
}

export type PersonalForm = z.infer<ReturnType<typeof personalSchema>>;
