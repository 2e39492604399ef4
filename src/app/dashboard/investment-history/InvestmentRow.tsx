import { SwipeableRow } from '@/app/ui/controls/SwipeableRow';
import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

const STRIPE_WIDTH = 3;

export interface InvestmentFace {
  name: string;
  underline?: boolean;
  onPress?: () => void;
}

interface InvestmentRowProps extends InvestmentFace {
  amountCents: number | null;
  /** With it, a swipe uncovers the cancel action. */
  onCancel?: () => void;
  isCancelling: boolean;
}

export function InvestmentRow({
  name,
  underline,
  onPress,
  amountCents,
  onCancel,
  isCancelling,
}: InvestmentRowProps) {
  const { colors } = useTheme();
  const styles = useStyles();

  const face = (
    <Block row alignCenter py1 pl5 style={[styles.face, onCancel && styles.cancellable]}>
      <CustomText flex mr2 numberOfLines={1} underline={underline}>
        {name}
      </CustomText>
      {amountCents !== null && <CustomText>{formatCents(amountCents)}</CustomText>}
    </Block>
  );
  if (!onCancel) {
    return (
      <Block isTouchableOpacity testID="investment" onPress={onPress}>
        {face}
      </Block>
    );
  }

  return (
    <SwipeableRow
      lastItem
      testID="cancellableInvestment"
      onPress={onPress}
      actions={[
        {
          title: 'Cancel',
          backgroundColor: colors.error,
          loading: isCancelling,
          onPress: onCancel,
        },
      ]}
    >
      {face}
    </SwipeableRow>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  face: { paddingRight: sizes.base * 2, backgroundColor: colors.backgroundSecondary },
  cancellable: {
    paddingRight: sizes.base * 2 - STRIPE_WIDTH,
    borderRightWidth: STRIPE_WIDTH,
    borderRightColor: colors.error,
  },
}));
