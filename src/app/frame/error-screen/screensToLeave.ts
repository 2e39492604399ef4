import { Navigation } from '@/app/vocabulary';

/** A refused e-mail address can only be corrected on the form before the MFA screen. */
export function screensToLeave(message: unknown, fromScreen: Navigation | undefined) {
  const isEmailRefused =
    typeof message === 'string' && message.toLowerCase().includes('email is invalid');
  return isEmailRefused && fromScreen === Navigation.MfaVerification ? 2 : 1;
}
