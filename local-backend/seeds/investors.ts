/*
 * Merges the groups of seeds into one table and derives the investor keys and demo log-ins from
 * it. Because ids follow the order of the table, a seed added to an early group shifts the ids of
 * those after it. A key used in two groups would keep only the later seed.
 */
import { autoInvestorSeeds } from './autoInvestorSeeds.ts';
import { bankSeeds } from './bankSeeds.ts';
import { accountSinceJoining, established, joinedCorbel, type Seed } from './builders.ts';
import { dashboardSeeds } from './dashboardSeeds.ts';
import { identitySeeds } from './identitySeeds.ts';
import { moneySeeds } from './moneySeeds.ts';
import { onboardingSeeds } from './onboardingSeeds.ts';
import { seasoned } from './seasoned.ts';
import { signInSeeds } from './signInSeeds.ts';

export { DEMO_CODE, DEMO_PASSWORD } from './demoSecrets.ts';

const newcomer: Seed = {
  name: 'Nico Alvarez',
  about: 'New: an empty automatic account, no bank yet and an unverified phone',
  joined: 2,
  build(user) {
    // The changes override the verified phone and completed identity check that established sets.
    established(user, { smsVerified: false, kycState: 'ACTIVE_HAS_NOT_COMPLETED_KYC' });
    joinedCorbel(accountSinceJoining(user, 'INVESTOR_AUTO'), 2);
  },
};

/** A user's id is their place here, counted from 1. */
export const INVESTORS = {
  seasoned,
  newcomer,
  ...moneySeeds,
  ...signInSeeds,
  ...identitySeeds,
  ...bankSeeds,
  ...onboardingSeeds,
  ...dashboardSeeds,
  ...autoInvestorSeeds,
};

export type InvestorKey = keyof typeof INVESTORS;

// The language types neither `Object.keys` nor `Object.fromEntries` by their keys.
export const INVESTOR_KEYS = Object.keys(INVESTORS) as InvestorKey[];

/**
 * Each capital in a key becomes a hyphen and a small letter, so 'bankOnProbation' logs in as
 * 'bank-on-probation' at the example domain.
 */
export const DEMO_LOGINS = Object.fromEntries(
  INVESTOR_KEYS.map((key) => [
    key,
    {
      email: `${key.replace(/[A-Z]/g, '-$&').toLowerCase()}@example.com`,
      about: INVESTORS[key].about,
    },
  ]),
) as Record<InvestorKey, { email: string; about: string }>;
