import type { TransferInvestPromo } from '@/app/api/records';
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { formatString, strings } from '@/app/vocabulary';

type Promo = Pick<
  TransferInvestPromo,
  'rewardAmountCents' | 'thresholdCents' | 'maxRewardCents' | 'promoEndOn'
>;

const plainDollars = (cents: number) => `$${cents / 100}`;

export function promoEndText(promo: Promo | null) {
  return formatCalendarDay(promo?.promoEndOn, 'MM/dd/yyyy') ?? '';
}

export function promoExplanation(promo: Promo | null) {
  if (!promo?.rewardAmountCents || !promo.thresholdCents || !promo.maxRewardCents) {
    return 'error loading promotion details';
  }
  return formatString(
    strings.TOOLTIP.TRANSFER_AND_INVEST_MESSAGE,
    plainDollars(promo.rewardAmountCents),
    plainDollars(promo.thresholdCents),
    promoEndText(promo),
    plainDollars(promo.maxRewardCents),
  );
}
