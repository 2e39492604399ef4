import type { PendingReferral } from '@/app/api/records';
import { createSortedRewardArray } from './createSortedRewardArray';
import { describeReferral } from './describeReferral';
import { shortenName } from './shortenName';

function referral(changes: Partial<PendingReferral>, maturation: number | null = 30) {
  return {
    __typename: 'PendingReferral',
    referralCampaign: {
      __typename: 'ReferralCampaign',
      referredRewardAmountCents: 5050,
      investmentThresholdAmountCents: 100_000,
      investmentMaturationThreshold: maturation,
    },
    createdAt: null,
    updatedAt: null,
    referrerRewardAmount: 5050,
    referredUserName: null,
    hasReferredUserCompletedInvestments: false,
    daysUntilReward: null,
    ...changes,
  } satisfies PendingReferral;
}

test.each([
  [12, 30, 80, 'Your $50 will be available in 12 days.'],
  [0, null, 98.33, 'in 1 day.'],
  [null, 30, 100, 'Send them a reminder'],
  [45, 30, 25, 'in 45 days.'],
  [90, 30, 0, 'in 90 days.'],
  [3, 0, 100, 'in 3 days.'],
])('a friend who invested, with %s of %s days left', (days, maturation, percent, status) => {
  const invested = { hasReferredUserCompletedInvestments: true, daysUntilReward: days };
  expect(describeReferral(referral(invested, maturation))).toEqual({
    step: 1,
    progressPercent: expect.closeTo(percent),
    status: expect.stringContaining(status),
    reminder: null,
  });
});

test('a reminder promises both the reward only when both get it, and needs a campaign', () => {
  const message = (changes: Partial<PendingReferral>) =>
    describeReferral(referral(changes)).reminder?.message;

  expect(message({})).toMatch(/first \$1,000 .* We'll both earn a \$50 .*funds-transfer$/);
  expect(message({ referrerRewardAmount: 2500 })).toContain("You'll earn a $50 referral bonus.");
  expect(message({ referralCampaign: null })).toBeUndefined();
});

test('the history is newest first, and a pending referral wins a tie', () => {
  const older = referral({ createdAt: '2025-01-02T10:00:00Z' });
  const newer = referral({ createdAt: '2025-03-04T10:00:00Z' });
  const undated = referral({});
  const reward = {
    ...older,
    __typename: 'RedeemedReward',
    redeemedAt: null,
    rewardedAccount: null,
  } as const;

  expect(createSortedRewardArray([undated, older, newer], [reward])).toEqual([
    newer,
    older,
    reward,
    undated,
  ]);
});

test('a name is cut after 31 characters', () => {
  const name = 'a'.repeat(31);
  expect([name, `${name}b`, null].map(shortenName)).toEqual([name, `${name}...`, '']);
});
