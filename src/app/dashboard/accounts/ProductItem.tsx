import { ChevronIcon } from '@/app/ui/cards/ChevronIcon';
import { OrientDirection } from '@/app/ui/charts/OrientDirection';
import { PieChart } from '@/app/ui/charts/PieChart';
import { formatCents } from '@/app/ui/format/formatCents';
import { formatPercentage } from '@/app/ui/format/formatPercentage';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, strings } from '@/app/vocabulary';

const RING_SIZE = { width: 35, height: 35 };

interface ProductItemProps {
  label: string;
  balanceCents: number;
  /** Of the account, in whole percent. */
  share: number;
  onPress?: () => void;
}

export function ProductItem({ label, balanceCents, share, onPress }: ProductItemProps) {
  const { colors, sizes } = useTheme();
  const styles = useStyles();

  return (
    <Block row alignCenter isTouchableOpacity onPress={onPress} style={styles.row}>
      <PieChart
        size={RING_SIZE}
        orientDirection={OrientDirection.Left}
        arcWidth={sizes.base / 2}
        data={[
          { value: share, color: colors.primary },
          { value: 100 - share, color: colors.cardBackground },
        ]}
      />
      <Block shrink>
        <CustomText unmask medium defaultLineHeight>
          {label}
        </CustomText>
        <CustomText small light>
          {formatString(strings.ACCOUNT_DASHBOARD.PRODUCT_PERCENTAGE, formatPercentage(share, 0))}
        </CustomText>
      </Block>
      {balanceCents !== 0 && (
        <Block row alignCenter style={styles.balance}>
          <CustomText semiBold style={styles.amount}>
            {formatCents(balanceCents)}
          </CustomText>
          {onPress && <ChevronIcon color={colors.bodyText} />}
        </Block>
      )}
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  row: {
    flexWrap: 'wrap',
    gap: sizes.base,
    marginBottom: sizes.base,
    padding: sizes.base * 1.25,
    borderRadius: sizes.base,
    backgroundColor: colors.background,
  },
  balance: { gap: sizes.base, marginLeft: 'auto' },
  amount: { fontSize: 18 },
}));
