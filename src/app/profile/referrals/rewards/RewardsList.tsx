import { StyleSheet } from 'react-native';
import type { PendingReferral, RedeemedReward } from '@/app/api/records';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { formatInstant } from '@/app/ui/format/calendarDay';
import { wholeDollars } from '@/app/ui/format/wholeDollars';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import { describeReferral, type Reminder } from './describeReferral';
import { shortenName } from './shortenName';
import { SteppedProgressBar } from './SteppedProgressBar';

const { REFERRAL_REWARDS } = strings;

const STEPS = ['Signed Up', 'Invested', 'REWARDS!'];

interface RowProps<Entry> {
  entry: Entry;
  onRemind: (reminder: Reminder) => void;
}

/** One row of the referral history. */
export function RewardsList({ entry, onRemind }: RowProps<PendingReferral | RedeemedReward>) {
  return (
    <Block divider py2>
      {'redeemedAt' in entry ? (
        <Redeemed entry={entry} />
      ) : (
        <Pending entry={entry} onRemind={onRemind} />
      )}
    </Block>
  );
}

function Redeemed({ entry }: { entry: RedeemedReward }) {
  const { sizes } = useTheme();

  return (
    <Block row alignCenter>
      <Block alignStart style={styles.side}>
        <Block alignCenter>
          <CustomText small light>
            {formatInstant(entry.redeemedAt, 'MMM')}
          </CustomText>
          <CustomText large>{formatInstant(entry.redeemedAt, 'dd')}</CustomText>
        </Block>
      </Block>
      <Block style={styles.middle}>
        <FriendName name={entry.referredUserName} />
        <CustomText light style={styles.line}>
          {REFERRAL_REWARDS.AWARDED_TO_LABEL + shortenName(entry.rewardedAccount?.nickname)}
        </CustomText>
      </Block>
      <Block style={styles.side}>
        <CustomText bold right maxFontSizeMultiplier={sizes.maxFontMultiplier}>
          {wholeDollars(entry.referrerRewardAmount)}
        </CustomText>
      </Block>
    </Block>
  );
}

function Pending({ entry, onRemind }: RowProps<PendingReferral>) {
  const { step, progressPercent, status, reminder } = describeReferral(entry);

  return (
    <>
      <Block row alignStart mb2>
        <Block flex>
          <FriendName name={entry.referredUserName} />
          <CustomText light style={styles.line}>
            {status}
          </CustomText>
        </Block>
        {reminder && (
          <AppButton
            ml2
            title={REFERRAL_REWARDS.REMINDER_CTA}
            onPress={() => onRemind(reminder)}
            containerStyle={styles.remindContainer}
            style={styles.remind}
          />
        )}
      </Block>
      <SteppedProgressBar
        progressPercent={progressPercent}
        totalSteps={STEPS.length}
        currentStep={step}
        labels={STEPS}
      />
    </>
  );
}

function FriendName({ name }: { name: string | null }) {
  if (!name) return null;
  return (
    <CustomText bold style={styles.line}>
      {shortenName(name)}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  side: { flex: 0.2 },
  middle: { flex: 0.8 },
  line: { lineHeight: 20 },
  remindContainer: { width: 100, paddingVertical: 0 },
  remind: { minHeight: 44, borderRadius: 22 },
});
