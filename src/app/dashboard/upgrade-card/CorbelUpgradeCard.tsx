import { useEffect, useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Card } from '@/app/ui/cards/Card';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { AdminPauseReason, AnalyticsEvent, DarkFlag, Navigation, strings } from '@/app/vocabulary';
import { appState } from '@/platform/app-state';
import { upgradeCardCopy } from './upgradeCardCopy';

const CARD_COLOR = '#F7D1D2';

interface CorbelUpgradeCardProps {
  onPressUpgrade: () => unknown;
  isUpgrading: boolean;
}

/** Invites the automatic account into the Corbel Portfolio: plainly, by a deadline, or to resume. */
export function CorbelUpgradeCard({ onPressUpgrade, isUpgrading }: CorbelUpgradeCardProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { sendEvent } = useAnalytics();
  const { getStringFeatureFlag } = useFeatureFlag();
  const { autoInvestorAccount } = useAccounts();
  // No timer drives the countdown: it catches up whenever the investor comes back to it.
  const [now, setNow] = useState(() => new Date());
  useOnFocus(() => setNow(new Date()));
  useEffect(() => appState.onForeground(() => setNow(new Date())), []);

  const isPaused =
    autoInvestorAccount?.autoInvestorAccountConfig?.adminPauseReason ===
    AdminPauseReason.DefaultStrategyUnavailable;
  const { title, subHeader, body, hasDeadline } = upgradeCardCopy({
    deadlineFlag: getStringFeatureFlag(DarkFlag.CorbelUpgradeDeadline),
    isPaused,
    now,
  });
  const isUrgent = subHeader !== undefined;

  function learnMore() {
    void sendEvent(AnalyticsEvent.CorbelCardLearnMore);
    navigation.navigate(Navigation.CorbelProductDetails);
  }

  return (
    <Card
      noFlex
      mt2
      mb1
      label={title}
      labelStyle={[styles.title, !hasDeadline && styles.besideBadge, isUrgent && styles.countdown]}
      newPromoCardAlert={!hasDeadline}
      backgroundColor={CARD_COLOR}
      style={[!hasDeadline && styles.glow, isPaused && styles.paused]}
    >
      {isUrgent && (
        <CustomText unmask large bold textCenter mt1>
          {subHeader}
        </CustomText>
      )}
      <CustomText unmask mt1 textCenter={isUrgent} style={styles.body}>
        {body}
      </CustomText>
      <Block row justifyBetween mt2>
        <AppButton
          secondary
          title={strings.UPGRADE_CARD.CTA1}
          containerStyle={styles.buttonPlace}
          style={styles.button}
          onPress={learnMore}
        />
        <AppButton
          primary
          title={strings.UPGRADE_CARD.CTA2}
          loading={isUpgrading}
          containerStyle={styles.buttonPlace}
          style={styles.button}
          onPress={onPressUpgrade}
        />
      </Block>
    </Card>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  glow: { boxShadow: `inset 0 0 16px ${colors.skeletonHighlightInverse}` },
  paused: { borderWidth: 1, borderColor: colors.accent5 },
  title: { fontSize: 26, lineHeight: 31, fontWeight: '700' },
  besideBadge: { width: '75%' },
  countdown: { marginTop: sizes.base, textAlign: 'center' },
  body: { lineHeight: 21 },
  buttonPlace: { width: '48%', paddingVertical: 0 },
  button: { minHeight: 55 },
}));
