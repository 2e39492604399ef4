import { useIsFocused } from '@react-navigation/native';
import { InfoIcon } from '@/app/ui/cards/InfoIcon';
import { formatSignedCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { DashboardModal, strings } from '@/app/vocabulary';
import { AccountDropdown } from '../account-picker/AccountDropdown';
import { useDashboardTooltip } from './useDashboardTooltip';

const TOTAL_HEIGHT = 40;

interface TotalPortfolioValueProps {
  /** Undefined when it could not be loaded. */
  totalCents: number | undefined;
  /** It has yet to load, which it does only while the dashboard is in view. */
  isAwaited: boolean;
}

/** The head of the home dashboard: the total, and the choice of accounts that it covers. */
export function TotalPortfolioValue({ totalCents, isAwaited }: TotalPortfolioValueProps) {
  const { colors, sizes } = useTheme();
  const styles = useStyles();
  const isFocused = useIsFocused();
  const openTooltip = useDashboardTooltip();

  return (
    <Block mt2>
      <Block row alignCenter justifyBetween style={styles.row}>
        <Block
          row
          alignCenter
          isTouchableOpacity
          hitSlop={12}
          style={styles.label}
          onPress={() => openTooltip(DashboardModal.TotalPortfolioValue)}
        >
          <CustomText unmask light maxFontSizeMultiplier={sizes.maxFontMultiplier}>
            {strings.DASHBOARD.TOTAL_PORTFOLIO_VALUE_LABEL}
          </CustomText>
          <InfoIcon size={sizes.base * 2} color={colors.bodyTextLight} />
        </Block>
        <AccountDropdown />
      </Block>
      <Block
        testID="totalPortfolioValue"
        loading={isAwaited && isFocused}
        style={styles.place}
        boneStyle={styles.bone}
      >
        <CustomText xxlarge bold maxFontSizeMultiplier={1.5} style={styles.total}>
          {isAwaited ? '' : formatSignedCents(totalCents)}
        </CustomText>
      </Block>
    </Block>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  row: { gap: sizes.base },
  label: { gap: sizes.base * 0.75 },
  place: { minHeight: TOTAL_HEIGHT },
  total: { lineHeight: TOTAL_HEIGHT },
  bone: { height: TOTAL_HEIGHT, maxWidth: 170 },
}));
