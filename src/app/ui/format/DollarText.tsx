import DollarSign from 'lucide-react-native/icons/dollar-sign';
import { View } from 'react-native';
import { Block } from '@/app/ui/layout/Block';
import { useLayoutFlags } from '@/app/ui/layout/layoutFlags';
import { CustomText, type CustomTextProps } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { dollarDigits, type DollarDigitsOptions } from './dollarDigits';

interface DollarTextProps extends DollarDigitsOptions, Omit<CustomTextProps, 'children'> {
  amountCents?: number | null;
  /** The amount in cents, when `amountCents` is not given. */
  children?: number | null;
  fontSize?: number;
  /** The colour of the dollar sign only. */
  color?: string;
}

/** An amount whose dollar sign hangs outside its left edge: leave room for it with `ml2`. */
export function DollarText({
  amountCents,
  children,
  abbreviate,
  shouldRemoveCents,
  fontSize: givenFontSize,
  regular,
  color,
  loading,
  boneStyle,
  containerStyle,
  style,
  ...props
}: DollarTextProps) {
  const { colors, fonts, sizes } = useTheme();
  const styles = useStyles();
  const { limitedFontScale } = useFontScale();
  const [layout, textProps] = useLayoutFlags(props);

  const cents = amountCents ?? children;
  const digits =
    typeof cents === 'number' ? dollarDigits(cents, { abbreviate, shouldRemoveCents }) : undefined;
  const fontSize = givenFontSize ?? sizes.bodyText;
  const fontFamily = regular ? fonts.body : fonts.bodyBold;
  const signSize = (fontSize / 1.4) * limitedFontScale;
  const boneHeight = fontSize + sizes.textMinHeightIncrement + sizes.skeletonTextMinHeightIncrement;

  return (
    <Block
      loading={loading}
      boneStyle={[styles.bone, { minHeight: boneHeight }, boneStyle]}
      style={[layout, containerStyle]}
    >
      <CustomText
        defaultLineHeight
        bold={!regular}
        aria-label={digits && `$${digits}`}
        maxFontSizeMultiplier={sizes.maxFontMultiplier}
        {...textProps}
        style={[styles.digits, style, { fontSize, fontFamily }]}
      >
        {digits}
      </CustomText>
      <View aria-hidden style={[styles.sign, { top: fontSize / 8, left: 2 - signSize }]}>
        <DollarSign size={signSize} strokeWidth={2.5} color={color ?? colors.bodyText} />
      </View>
    </Block>
  );
}

const useStyles = makeStyles(() => ({
  bone: { maxWidth: 120, paddingVertical: 2 },
  digits: { marginBottom: 4 },
  sign: { position: 'absolute' },
}));
