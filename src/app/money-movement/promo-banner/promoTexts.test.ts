import { promoExplanation } from './promoTexts';

const promo = {
  rewardAmountCents: 1250,
  thresholdCents: 100_000,
  maxRewardCents: 50_000,
  promoEndOn: '2025-03-01',
};

test('the explanation names the amounts and the last calendar day', () => {
  expect(promoExplanation(promo)).toMatch(
    /^Earn \$12\.5 in investor credits for every \$1000 .* by 03\/01\/2025; Earn up to \$500\./,
  );
});

test.each([null, { ...promo, rewardAmountCents: 0 }, { ...promo, maxRewardCents: null }])(
  'an incomplete promotion promises nothing: %j',
  (incomplete) => expect(promoExplanation(incomplete)).toBe('error loading promotion details'),
);
