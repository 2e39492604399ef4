import type { ReferralSummary } from '@/app/api/records';
import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { strings } from '@/app/vocabulary';

const { REFERRAL_REWARDS } = strings;

const UNKNOWN_FIGURE = '–';
/** "Completed" still fits its third of a small phone. */
const LARGEST_TEXT = 1.2;

function figuresOf(summary: ReferralSummary | null) {
  const earnedCents = (summary?.redeemedRewards ?? []).reduce(
    (total, { referrerRewardAmount }) => total + Math.max(referrerRewardAmount ?? 0, 0),
    0,
  );
  return [
    { label: REFERRAL_REWARDS.EARNED, value: formatCents(earnedCents) },
    { label: REFERRAL_REWARDS.COMPLETED, value: summary?.redeemedRewards?.length },
    { label: REFERRAL_REWARDS.PENDING, value: summary?.pendingReferrals?.length },
  ];
}

export function RewardsSummary({ summary }: { summary: ReferralSummary | null }) {
  const styles = useStyles();

  return (
    <Block row py2 style={styles.card}>
      {figuresOf(summary).map(({ label, value }, index) => (
        <Block key={label} accessible flex alignCenter style={index > 0 && styles.separated}>
          <CustomText
            bold
            large
            numberOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={LARGEST_TEXT}
            containerStyle={styles.value}
          >
            {summary ? value : UNKNOWN_FIGURE}
          </CustomText>
          <CustomText unmask light defaultLineHeight maxFontSizeMultiplier={LARGEST_TEXT}>
            {label}
          </CustomText>
        </Block>
      ))}
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  card: { borderRadius: sizes.base * 2, backgroundColor: colors.cardBackground },
  separated: { borderLeftWidth: 1, borderLeftColor: colors.separator },
  value: { minHeight: sizes.base * 3.5 },
}));
