import type {
  FindOrCreateOrphanedContactInformationVerificationInput,
  RegisterOnboardingUserInput,
} from '../generated/schema.ts';
import { openAccount } from './accounts.ts';
import { startVerification, verificationByPair } from './contactVerifications.ts';
import { found, invalid, refuse } from './refuse.ts';
import type { ContactVerification, World } from './types.ts';
import { EMAIL, requireLongEnough } from './userChanges.ts';
import { hasContact } from './users.ts';

const US_NUMBER = /^\+1[2-9]\d{9}$/;

/** The contact as it is kept. Refuses one that is malformed, or that a user has already. */
function unusedContact(world: World, type: ContactVerification['type'], given: string) {
  const isEmail = type === 'EMAIL';
  const name = isEmail ? 'Email' : 'Phone number';
  const value = isEmail ? given.toLowerCase() : given.replace(/[ ()-]/g, '');
  if (!(isEmail ? EMAIL : US_NUMBER).test(value)) invalid(`${name} is invalid`);

  const contact = isEmail ? { email: value } : { phoneNumber: value };
  if (world.findUser((user) => hasContact(user, contact))) {
    refuse('DUPLICATE_RESOURCE', `${name} has already been taken`);
  }
  return value;
}

/** Only its pair finds a verification: knowing an address must not be enough to claim it. */
export function findOrStartVerification(
  world: World,
  input: FindOrCreateOrphanedContactInformationVerificationInput,
) {
  const type = input.contactInformationType;
  const value = unusedContact(world, type, input.contactInformation);
  const held = verificationByPair(world, input);
  if (held?.value === value && !held.owner) return held;
  return startVerification(world, { type, value, owner: null });
}

export function registerUser(world: World, input: RegisterOnboardingUserInput) {
  const { firstName, lastName, credentials } = input;
  const held = verificationByPair(world, {
    secureId: input.contactInformationVerificationSecureId,
    secureToken: input.contactInformationVerificationSecureToken,
  });
  const verification = found(held?.owner ? undefined : held, 'Verification');
  const byEmail = verification.type === 'EMAIL';
  const email = unusedContact(world, 'EMAIL', credentials.email ?? '');
  const password = credentials.password ?? '';

  if (!verification.verified || (byEmail && verification.value !== email)) {
    refuse('UNPROCESSABLE_ENTITY', 'The contact information has not been verified');
  }
  if (!firstName.trim() || !lastName.trim()) invalid("Name can't be blank");
  requireLongEnough(password);

  const user = world.addUser({
    firstName,
    lastName,
    email,
    password,
    emailVerified: byEmail,
    smsVerified: !byEmail,
    phoneNumberE164: byEmail ? null : unusedContact(world, 'SMS', verification.value),
  });
  verification.owner = user;
  openAccount(user, 'INVESTOR_AUTO');
  return user;
}
