import { StyleSheet } from 'react-native';
import type { Account } from '@/app/api/records';
import { getInvestmentSummaries } from '@/app/frame/accounts/getInvestmentSummaries';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { InfoIcon } from '@/app/ui/cards/InfoIcon';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Navigation } from '@/app/vocabulary';
import { formatBalance } from './formatBalance';

const ICON_SIZE = 20;
const ICON_GAP = 8;

interface BalanceDisplayProps {
  /** The selected account when absent. */
  account?: Account | null;
  loading?: boolean;
  tooltipColor?: string;
  /** Adds an info icon, and makes the whole figure a button. */
  onPressTooltip?: () => void;
  /** A product's dashboard shows that product's balance; any other screen, the account's. */
  screen?: Navigation;
}

function balanceCentsOn(screen: Navigation | undefined, account: Account | null) {
  const summaries = getInvestmentSummaries(account);
  if (screen === Navigation.IndexDashboard) return summaries.indexBalanceCents;
  if (screen === Navigation.LroDashboard) return summaries.lroBalanceCents;
  return summaries.totalBalanceCents;
}

/** The large figure at the top of a product's dashboard. */
export function BalanceDisplay({
  account: givenAccount,
  loading,
  tooltipColor,
  onPressTooltip,
  screen,
}: BalanceDisplayProps) {
  const { colors } = useTheme();
  const { account: selectedAccount } = useAccounts();
  const account = givenAccount ?? selectedAccount;
  const isKnown = !loading && Boolean(account);
  const { dollars, cents, subCents } = formatBalance(balanceCentsOn(screen, account) / 100);

  return (
    <Block row alignCenter justifyCenter isTouchableOpacity hitSlop={8} onPress={onPressTooltip}>
      <Block row alignBaseline style={onPressTooltip && styles.besideIcon}>
        <CustomText bold xxlarge isAdaptive={false} testID="balanceText">
          {isKnown ? dollars + cents : '$-'}
        </CustomText>
        {isKnown && subCents !== '' && (
          <CustomText bold large isAdaptive={false}>
            {subCents}
          </CustomText>
        )}
      </Block>
      {onPressTooltip && <InfoIcon size={ICON_SIZE} color={tooltipColor ?? colors.bodyTextLight} />}
    </Block>
  );
}

const styles = StyleSheet.create({
  // The icon's width is matched on the other side, which keeps the figure centred.
  besideIcon: { marginLeft: ICON_SIZE + ICON_GAP, marginRight: ICON_GAP },
});
