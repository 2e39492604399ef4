/*
 * Seeds investors who differ in the state of their identity check. Each starts as an ordinary
 * investor with a funded account and a completed check, and the seed then overrides that state, so
 * the override has to come last.
 */
import { startIdentityCheck } from '../world/users.ts';
import { ordinaryInvestor, type Seed } from './builders.ts';

export const identitySeeds = {
  kycNotCompleted: {
    name: 'Nadia Crewe',
    about: 'Must verify her identity to move more than $5,000 in a week',
    build: (user) => ordinaryInvestor(user, { kycState: 'ACTIVE_HAS_NOT_COMPLETED_KYC' }),
  },
  kycPending: {
    name: 'Piers Adeyemi',
    about: 'His identity check passes half a minute after log-in',
    build(user) {
      ordinaryInvestor(user);
      // Follows ordinaryInvestor, which would otherwise set the state to completed over the check
      // begun here. The 30 is the half minute in `about`.
      startIdentityCheck(user, 'ACTIVE_HAS_COMPLETED_KYC', 30);
    },
  },
  kycInformationRequired: {
    name: 'Imogen Rask',
    about: 'The identity check needs more information',
    build: (user) => ordinaryInvestor(user, { kycState: 'INFORMATION_REQUIRED' }),
  },
  kycDocumentationRequired: {
    name: 'Dmitri Vale',
    about: 'The identity check needs a document',
    build: (user) => ordinaryInvestor(user, { kycState: 'DOCUMENTATION_REQUIRED' }),
  },
  kycBroken: {
    name: 'Bridget Osei',
    about: 'The identity check has failed',
    build: (user) => ordinaryInvestor(user, { kycState: 'BROKEN' }),
  },
  business: {
    name: 'Bruno Keating',
    about: 'Invests as a business that is not yet verified',
    build(user) {
      ordinaryInvestor(user, { kycState: 'ACTIVE_HAS_NOT_COMPLETED_KYC' });
      // Setting up an ordinary investor makes the category 'INDIVIDUAL', so this line must come
      // after it.
      user.customer.category = 'BUSINESS';
    },
  },
} satisfies Record<string, Seed>;
