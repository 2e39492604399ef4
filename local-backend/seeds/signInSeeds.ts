/*
 * Defines users who meet a special case at sign-in or hold special rights. Each is an ordinary
 * investor with one or two flags overridden, and those flags are what set them apart.
 */
import { ordinaryInvestor, type Seed } from './builders.ts';

export const signInSeeds = {
  mfa: {
    name: 'Farid Lindqvist',
    about: 'Is asked for a second factor',
    build: (user) => ordinaryInvestor(user, { mfaEnabled: true }),
  },
  locked: {
    name: 'Lorna Pike',
    about: 'Is locked out',
    build: (user) => ordinaryInvestor(user, { isLocked: true }),
  },
  unverifiedContact: {
    name: 'Ugo Ferrante',
    about: 'Has verified neither e-mail nor phone',
    build: (user) => ordinaryInvestor(user, { emailVerified: false, smsVerified: false }),
  },
  staff: {
    name: 'Sam Whitlock',
    about: "Staff: may assume a user's identity (the long-standing investor is user 1)",
    build: (user) => ordinaryInvestor(user, { isStaff: true }),
  },
} satisfies Record<string, Seed>;
