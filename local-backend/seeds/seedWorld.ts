/*
 * Creates the world that the local backend works on, and builds demo investors only when they are
 * asked for. The returned `investor` and world.findUser share one cache, `seeded`, so each
 * investor is built once and keeps later changes.
 */
import { daysAgo } from '../world/calendar.ts';
import type { User, World } from '../world/types.ts';
import { createUser } from '../world/users.ts';
import type { Seed } from './builders.ts';
import {
  DEMO_LOGINS,
  DEMO_PASSWORD,
  INVESTOR_KEYS,
  INVESTORS,
  type InvestorKey,
} from './investors.ts';
import { seedLoans } from './loans.ts';
import { seedCorbel, seedIndexCohort } from './products.ts';

/**
 * Keeps the ids of newly registered users apart from those of demo investors, which count up from
 * 1.
 */
const FIRST_REGISTERED_ID = 1000;

function seedInvestor(key: InvestorKey, world: World): User {
  const { name, joined = 90, build }: Seed = INVESTORS[key];
  const [firstName = '', lastName = ''] = name.split(' ');
  // The position in INVESTOR_KEYS fixes the id and the phone number: the first key gets id 1 and a
  // number ending in 0101. Reordering the keys changes both.
  const id = INVESTOR_KEYS.indexOf(key) + 1;
  const user = createUser(String(id), {
    firstName,
    lastName,
    email: DEMO_LOGINS[key].email,
    emailVerified: true,
    phoneNumberE164: `+1804555${String(100 + id).padStart(4, '0')}`,
    password: DEMO_PASSWORD,
    createdAt: daysAgo(joined),
  });
  world.users.push(user);
  build(user, world);
  return user;
}

export function seedWorld() {
  const seeded: Partial<Record<InvestorKey, User>> = {};
  // Refers to `world` before its declaration, which works because nothing calls this until the
  // world exists.
  const investor = (key: InvestorKey) => (seeded[key] ??= seedInvestor(key, world));
  let registered = 0;

  const world: World = {
    users: [],
    // Users already present are tried first. Otherwise investors are built in key order until one
    // matches, so a search that finds nobody builds them all.
    findUser(matches) {
      const known = world.users.find(matches);
      if (known) return known;
      const key = INVESTOR_KEYS.find((candidate) => matches(investor(candidate)));
      return key && investor(key);
    },
    addUser(details) {
      const user = createUser(String(FIRST_REGISTERED_ID + registered++), details);
      world.users.push(user);
      return user;
    },
    loans: seedLoans(),
    corbel: seedCorbel(),
    indexCohort: seedIndexCohort(),
    configuration: {
      investor_auto_minimum_first_transfer_amount_dollars: '100',
      investor_minimum_first_transfer_amount_dollars: '100',
      high_return_threshold_percentage: '20',
      bank_account_probationary_period_days: '180',
    },
    referralCampaign: {
      id: '1',
      systemName: 'standard_referral',
      referredRewardAmountCents: 5000,
      referrerRewardAmountCents: 5000,
      rewardThresholdAmountCents: 100_000,
      rewardThresholdAmountCurrency: 'USD',
      investmentThresholdAmountCents: 100_000,
      investmentMaturationThreshold: 30,
      registrationWindowHours: 72,
    },
    uploads: [],
    contactVerifications: [],
    usedAntiAbuseTokens: new Set(),
  };
  return { world, investor };
}
