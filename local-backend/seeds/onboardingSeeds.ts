/*
 * Defines investors who are new or live abroad, by building the user and then adjusting it in
 * place.
 */
import { accountSinceJoining, established, type Seed } from './builders.ts';

export const onboardingSeeds = {
  onboarding: {
    name: 'Odile Marsh',
    about: 'Has registered and is about to start onboarding',
    joined: 0,
    build: (user) => accountSinceJoining(user, 'INVESTOR_AUTO'),
  },
  international: {
    name: 'Ines Carvalho',
    about: 'Lives outside the United States',
    build(user) {
      established(user, {
        phoneNumberE164: '+442079460123',
        kycState: 'ACTIVE_HAS_NOT_COMPLETED_KYC',
      });
      // Goes into both of the user's addresses so that they agree; address fields not listed here
      // keep their values.
      const home = { city: 'London', state: null, zipcode: '00000', countryIsoCode: 'GB' };
      Object.assign(user.address, home);
      Object.assign(user.customer.address, home);
      accountSinceJoining(user, 'INVESTOR');
    },
  },
} satisfies Record<string, Seed>;
