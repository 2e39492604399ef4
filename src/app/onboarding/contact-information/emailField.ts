import topLevelDomains from 'tlds';
import { z } from 'zod';
import { strings } from '@/app/vocabulary';

const { EMAIL_FORMAT, EMAIL_REQUIRED } = strings.CREATE_ACCOUNT;

function hasKnownTopLevelDomain(address: string) {
  const ending = address.toLowerCase().split('.').slice(1).at(-1) ?? '';
  // The list holds the international domains in their own scripts, not as they are typed in ASCII.
  return topLevelDomains.includes(ending) || ending.startsWith('xn--');
}

/** Trims, because a keyboard's suggestion ends in a space. */
export const emailSchema = z
  .string()
  .trim()
  .min(1, EMAIL_REQUIRED)
  .regex(z.regexes.html5Email, EMAIL_FORMAT)
  .refine(hasKnownTopLevelDomain, 'Email is invalid. Please enter a valid email address.');

export const EMAIL_INPUT_PROPS = {
  label: strings.CREATE_ACCOUNT.EMAIL_LABEL,
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'email',
} as const;
