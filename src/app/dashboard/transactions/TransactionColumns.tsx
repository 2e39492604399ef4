import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useFontScale } from '@/app/ui/theme/useFontScale';

/** The largest text for which three columns fit on a phone of the usual width. */
const STACKING_FONT_SCALE = 1.4;
const USUAL_WIDTH = 390;
/** Holds "Dec 28, 2026" or "($999,999.99)" on one line. */
const SIDE_COLUMN_WIDTH = 76;

interface TransactionColumnsProps {
  date: string;
  description: string;
  amount: string;
  italicDescription?: boolean;
  amountColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The three columns that titles and rows share. Under large text they are stacked. */
export function TransactionColumns({
  date,
  description,
  amount,
  italicDescription,
  amountColor,
  style,
}: TransactionColumnsProps) {
  const styles = useStyles();
  const { fontScale } = useFontScale();
  const { width } = useWindowDimensions();
  const boostedFont = fontScale > STACKING_FONT_SCALE * Math.min(1, width / USUAL_WIDTH);
  const side = !boostedFont && { flexShrink: 0, minWidth: SIDE_COLUMN_WIDTH * fontScale };

  return (
    <View style={[styles.columns, !boostedFont && styles.row, style]}>
      <CustomText noContainer small style={side}>
        {date}
      </CustomText>
      <CustomText
        noContainer
        small
        italic={italicDescription}
        style={!boostedFont && styles.middle}
      >
        {description}
      </CustomText>
      <CustomText noContainer small right={!boostedFont} color={amountColor} style={side}>
        {amount}
      </CustomText>
    </View>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  columns: { paddingVertical: sizes.base * 1.25 },
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.base / 2 },
  middle: { flex: 1, minWidth: 0, textAlign: 'center' },
}));
