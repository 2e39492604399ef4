/*
 * Judges referral codes and ties a newly joined user to the campaign and to the investor whose
 * code they entered. establishReferralSession relies on referralCodeStatus for validity, makes its
 * checks, and only then writes to the two users.
 */
import type { ReferralCodeStatus } from '../generated/schema.ts';
import { DEMO_EXPIRED_PROMO_CODE, DEMO_PROMO_CODE } from '../seeds/demoSecrets.ts';
import { found, refuse } from './refuse.ts';
import type { User, World } from './types.ts';
import { fullName, nextId } from './users.ts';

const HOUR_MS = 60 * 60 * 1000;

const ownerOf = (world: World, code: string) =>
  world.findUser(({ referralCode }) => referralCode === code);

/** An investor's own code belongs to the current campaign. A promotion's is a custom one. */
export function referralCodeStatus(world: World, code: string): ReferralCodeStatus {
  // Promotion codes are settled before any owner is looked up, so they are valid without belonging
  // to an investor.
  if (code === DEMO_PROMO_CODE) return 'VALID_CUSTOM';
  if (code === DEMO_EXPIRED_PROMO_CODE) return 'EXPIRED_CUSTOM';
  if (!ownerOf(world, code)) return 'INVALID';
  return world.referralCampaign ? 'VALID_GLOBAL' : 'NO_CURRENT_GLOBAL';
}

export function establishReferralSession(world: World, user: User, code: string) {
  // "INVALID" does not start with "VALID", so the prefix picks out just the two valid states.
  const isValid = referralCodeStatus(world, code).startsWith('VALID');
  // Even a valid promotion code needs a running campaign, because the rewards come from it.
  // Without one the code is reported as not found.
  const campaign = found(isValid ? world.referralCampaign : null, 'Referral code');
  const referrer = ownerOf(world, code);
  const hoursSinceJoining = (Date.now() - user.createdAt.getTime()) / HOUR_MS;

  if (referrer === user) refuse('USED_OWN_REFERRAL_CODE', 'This is your own code');
  if (user.referralSessionId) refuse('USER_ALREADY_REFERRED', 'You have already been referred');
  // A campaign without a window accepts a code at any time. With a window of 48, a user who joined
  // 49 hours ago is refused.
  if (hoursSinceJoining > (campaign.registrationWindowHours ?? Infinity)) {
    refuse('USER_REGISTRATION_DATE_PAST_REFERRAL_WINDOW', 'It is too late to enter a code');
  }

  user.referralSessionId = nextId(user);
  // A promotion code may have no owner, and then no referral is waiting for anyone and the
  // returned name is undefined.
  referrer?.pendingReferrals.push({
    referralCampaign: campaign,
    referredUserName: fullName(user),
    referrerRewardAmount: campaign.referrerRewardAmountCents,
    hasReferredUserCompletedInvestments: false,
    daysUntilReward: campaign.investmentMaturationThreshold,
    createdAt: new Date(),
    updatedAt: new Date(),
  });
  return {
    referrerName: referrer?.firstName,
    rewardAmountCents: campaign.referredRewardAmountCents,
    referralSessionId: user.referralSessionId,
  };
}
