import { MINIMUM_PASSWORD_LENGTH } from '../../src/app/vocabulary/passwordRules.ts';
import type { UserInput } from '../generated/schema.ts';
import { invalid, refuse } from './refuse.ts';
import type { User, World } from './types.ts';
import { hasContact } from './users.ts';

export const EMAIL = /^[^@\s]+@[^@\s]+\.[^@\s]+$/;
const E164 = /^\+(1\d{10}|[2-9]\d{6,14})$/;

export function requireLongEnough(password: string) {
  if (password.length < MINIMUM_PASSWORD_LENGTH) invalid('Password is too short');
}

/** Changes what is given. A new address or number has to be verified anew, and a new number ends MFA. */
export function changeUser(world: World, user: User, changes: UserInput) {
  const { id, firstName, lastName, email, phoneNumber } = changes;
  // A number that names no country is taken for a US one.
  const phone = changes.phoneNumberE164 ?? (phoneNumber && `+1${phoneNumber.replace(/\D/g, '')}`);
  const isTaken = (contact: Parameters<typeof hasContact>[1]) =>
    world.findUser((other) => other !== user && hasContact(other, contact));

  if (id && id !== user.id) refuse('UNAUTHORIZED_ARGUMENTS', 'Not your user', { status: 403 });
  if (firstName?.trim() === '' || lastName?.trim() === '') {
    invalid("Name can't be blank");
  }
  if (email && !EMAIL.test(email)) invalid('Email is invalid');
  if (email && isTaken({ email })) refuse('DUPLICATE_EMAIL', 'Email has already been taken');
  if (phone && !E164.test(phone)) {
    invalid('Phone number is not a plausible e164 phone number');
  }
  if (phone && isTaken({ phoneNumber: phone })) {
    refuse('RESOURCE_NOT_UNIQUE', 'Phone number has already been taken');
  }

  user.firstName = firstName ?? user.firstName;
  user.lastName = lastName ?? user.lastName;
  if (email && !hasContact(user, { email })) Object.assign(user, { email, emailVerified: false });
  if (phone && phone !== user.phoneNumberE164) {
    Object.assign(user, { phoneNumberE164: phone, smsVerified: false, mfaEnabled: false });
  }
  user.updatedAt = new Date();
}
