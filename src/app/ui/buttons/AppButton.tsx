import type { ReactNode } from 'react';
import { Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Block } from '@/app/ui/layout/Block';
import { useLayoutFlags, type LayoutFlags } from '@/app/ui/layout/layoutFlags';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString } from '@/app/vocabulary';
import { buttonLabelColor, buttonSurface, type ButtonVariant } from './buttonLook';
import { Spinner } from './Spinner';
import { Touchable, type TouchableProps } from './Touchable';

const CORNER_RADIUS = 30;

export interface AppButtonProps
  extends LayoutFlags, ButtonVariant, Omit<TouchableProps, 'busy' | 'disabled'> {
  /** The label; without it, the children are. */
  title?: string;
  /** Goes into the label's "{0}". */
  titleInsert?: string;
  underlineInsert?: boolean;
  icon?: ReactNode;
  /** A loading button ignores presses. */
  loading?: boolean;
  /** False shows a bone in place of the whole button while it is loading. */
  showSpinner?: boolean;
  largeText?: boolean;
  maxFontSizeMultiplier?: number;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  boneStyle?: StyleProp<ViewStyle>;
}

/** The full-width button. It keeps 24 points clear above and below; `py1` and its kin change that. */
export function AppButton({
  title,
  titleInsert,
  underlineInsert,
  icon,
  enabled = true,
  loading = false,
  showSpinner = true,
  primary,
  secondary,
  inverse,
  borderButton,
  buttonGroup,
  backgroundColor,
  largeText,
  maxFontSizeMultiplier,
  numberOfLines,
  textStyle,
  style,
  containerStyle,
  boneStyle,
  children,
  ...props
}: AppButtonProps) {
  const theme = useTheme();
  const styles = useStyles();
  const [layout, touchableProps] = useLayoutFlags(props);

  const variant = {
    enabled,
    primary,
    secondary,
    inverse,
    borderButton,
    buttonGroup,
    backgroundColor,
  };
  const labelColor = buttonLabelColor(variant, theme);
  const label = title || children;
  const insert = underlineInsert ? <Text style={styles.insert}>{titleInsert}</Text> : titleInsert;

  return (
    <Block
      loading={loading && !showSpinner}
      boneStyle={[styles.bone, boneStyle]}
      style={[styles.container, layout, containerStyle]}
    >
      <Touchable
        selected={buttonGroup?.selected}
        {...touchableProps}
        disabled={!enabled}
        busy={loading}
        style={[styles.button, buttonSurface(variant, theme), style]}
      >
        {icon ? <Block>{icon}</Block> : null}
        <CustomText
          unmask
          shrink
          medium
          textCenter
          color={labelColor}
          numberOfLines={numberOfLines}
          maxFontSizeMultiplier={maxFontSizeMultiplier ?? theme.sizes.maxFontMultiplier}
          style={[styles.label, largeText && styles.largeLabel, textStyle]}
        >
          {insert && typeof label === 'string' ? formatString(label, insert) : label}
        </CustomText>
        {loading && <Spinner aria-hidden size="small" color={labelColor} style={styles.spinner} />}
      </Touchable>
    </Block>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  container: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: sizes.base * 3,
  },
  bone: { minHeight: sizes.buttonMinHeight, borderRadius: CORNER_RADIUS },
  button: {
    width: '100%',
    minHeight: sizes.buttonMinHeight,
    borderRadius: CORNER_RADIUS,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: sizes.buttonText, padding: sizes.base },
  largeLabel: { fontSize: sizes.buttonTextLarge },
  insert: { textDecorationLine: 'underline' },
  spinner: { position: 'absolute', top: 0, bottom: 0, right: 20 },
}));
