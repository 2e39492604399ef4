import { z } from 'zod';
import {
  CAPITAL_LETTER_REGEX,
  DECIMAL_DIGIT_REGEX,
  LOWERCASE_LETTER_REGEX,
  MINIMUM_PASSWORD_LENGTH,
  SPECIAL_CHARACTER_REGEX,
  strings,
} from '@/app/vocabulary';

const { CREATE_ACCOUNT, LOG_IN } = strings;

/** In the order of `passwordRuleFlags`. */
export const PASSWORD_STATUS_TEXT = [
  CREATE_ACCOUNT.PASSWORD_AT_LEAST_8,
  CREATE_ACCOUNT.PASSWORD_ONE_NUMBER,
  CREATE_ACCOUNT.PASSWORD_ONE_SYMBOL,
  CREATE_ACCOUNT.PASSWORD_ONE_UPPERCASE,
  CREATE_ACCOUNT.PASSWORD_ONE_LOWERCASE,
];

/** By strength score. */
export const PASSWORD_STRENGTH_TEXT = [
  '',
  CREATE_ACCOUNT.PASSWORD_WEAK,
  CREATE_ACCOUNT.PASSWORD_NEEDS_IMPROVEMENT,
  CREATE_ACCOUNT.PASSWORD_OKAY,
  CREATE_ACCOUNT.PASSWORD_STRONG,
] as const;

/** Which rules a password meets. The ticks and the validation both read this, so they agree. */
export function passwordRuleFlags(password: string) {
  return [
    password.length >= MINIMUM_PASSWORD_LENGTH,
    DECIMAL_DIGIT_REGEX.test(password),
    SPECIAL_CHARACTER_REGEX.test(password),
    CAPITAL_LETTER_REGEX.test(password),
    LOWERCASE_LETTER_REGEX.test(password),
  ];
}

export const NEW_PASSWORD_VALIDATION_SCHEMA = z
  .string()
  .min(1, CREATE_ACCOUNT.PASSWORD_REQUIRED)
  .refine(
    (password) => passwordRuleFlags(password).every(Boolean),
    LOG_IN.PASSWORD_REQUIREMENTS_INCLUDED,
  );
