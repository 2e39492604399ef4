/*
 * Follows one contact verification from its start, through being verified, to the registration
 * that uses it up. The steps share one world and build on each other, so their order matters.
 */
import { DEMO_PASSWORD } from '../seeds/demoSecrets.ts';
import { seedWorld } from '../seeds/seedWorld.ts';
import { findOrStartVerification, registerUser } from './signUp.ts';

const contact = {
  contactInformation: 'maya@example.com',
  contactInformationType: 'EMAIL',
} as const;

test('a verification registers one user, at the address that it has verified', () => {
  const { world } = seedWorld();
  const verification = findOrStartVerification(world, contact);
  // Returns a function, so that each expect below runs the registration itself and can catch what
  // it throws.
  const register = (email: string) => () =>
    registerUser(world, {
      firstName: 'Maya',
      lastName: 'Okafor',
      credentials: { email, password: DEMO_PASSWORD },
      contactInformationVerificationSecureId: verification.secureId,
      contactInformationVerificationSecureToken: verification.secureToken,
    });

  expect(register('maya@example.com')).toThrow('not been verified');
  verification.verified = true;
  // Contact details alone start a new, unverified attempt. Only with the id and token is the
  // earlier one found again.
  expect(findOrStartVerification(world, contact).verified).toBe(false);
  expect(findOrStartVerification(world, { ...contact, ...verification })).toBe(verification);

  expect(register('other@example.com')).toThrow('not been verified');
  // The address matches despite its capital letter. This success consumes the verification, so the
  // next try finds none.
  expect(register('Maya@example.com')).not.toThrow();
  expect(register('maya@example.com')).toThrow('Verification not found');
});
