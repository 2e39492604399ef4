import { z } from 'zod';
import { NEW_PASSWORD_VALIDATION_SCHEMA } from '@/app/profile/account/password-rules/passwordRules';
import { strings } from '@/app/vocabulary';
import { emailSchema } from '../contact-information/emailField';

const { REQUIRED, FIRST_AND_LAST_REQUIRED, NO_MIDDLE_NAME } = strings.CREATE_ACCOUNT;

const wordsOf = (name: string) => name.trim().split(/\s+/);

const nameSchema = z
  .string()
  .min(1, REQUIRED)
  .refine((name) => wordsOf(name).length >= 2, FIRST_AND_LAST_REQUIRED)
  .refine((name) => wordsOf(name).length <= 2, NO_MIDDLE_NAME);

/** Checks the form, and gives the details to register. */
export function createAccountSchema({ showEmailField }: { showEmailField: boolean }) {
  return z
    .object({
      name: nameSchema,
      email: showEmailField ? emailSchema : z.string(),
      password: NEW_PASSWORD_VALIDATION_SCHEMA,
    })
    .transform(({ name, ...credentials }) => {
      const [firstName = '', lastName = ''] = wordsOf(name);
      return { firstName, lastName, ...credentials };
    });
}

export type Registration = z.output<ReturnType<typeof createAccountSchema>>;
