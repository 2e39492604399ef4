import { Text, type StyleProp, type TextProps, type ViewStyle } from 'react-native';
import { Block } from '@/app/ui/layout/Block';
import { useLayoutFlags, type LayoutFlags } from '@/app/ui/layout/layoutFlags';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { isSecondTap } from '@/platform/double-tap';
import { settings } from '@/platform/settings';
import { QuestionButton } from './QuestionButton';
import { typography, withoutTypographyFlags, type TypographyFlags } from './typography';
import { useOpenLink } from './useOpenLink';

const MAX_FONT_SCALE = 1.95;

export interface CustomTextProps extends LayoutFlags, TypographyFlags, Omit<TextProps, 'onPress'> {
  color?: string;
  /** An address that a press opens. */
  link?: string;
  /** Wins over `link`. */
  onPress?: () => unknown;
  /** Adds a question-mark button after the text. */
  onPressTooltip?: () => void;
  tooltipIconColor?: string;
  /** False keeps the size whatever the system font scale. */
  isAdaptive?: boolean;
  /**
   * Lets session replay record the text. Never for personal or financial data, nor for the backend's
   * own words, such as an error: they may hold some.
   */
  unmask?: boolean;
  /** For a text inside another text. The layout flags and `loading` then have no effect. */
  noContainer?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  divider?: boolean;
  loading?: boolean;
  wideBone?: boolean;
  boneStyle?: StyleProp<ViewStyle>;
}

export function CustomText({
  color,
  link,
  onPress,
  onPressTooltip,
  tooltipIconColor,
  isAdaptive = true,
  unmask,
  noContainer,
  containerStyle,
  divider,
  loading,
  wideBone,
  boneStyle,
  testID,
  style,
  children,
  ...props
}: CustomTextProps) {
  const theme = useTheme();
  const styles = useStyles();
  const openLink = useOpenLink();
  const [layout, textProps] = useLayoutFlags(props);
  const look = typography({ ...textProps, color, link }, theme);

  const text = (
    <Text
      allowFontScaling={isAdaptive}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...pressProps(onPress, link, openLink)}
      {...withoutTypographyFlags(textProps)}
      testID={textTestID(testID, unmask)}
      style={[styles.text, look.style, (onPress ?? link) && !noContainer && styles.link, style]}
    >
      {children}
      {onPressTooltip && (
        <QuestionButton
          onPress={onPressTooltip}
          color={tooltipIconColor ?? color ?? theme.colors.bodyText}
        />
      )}
    </Text>
  );
  if (noContainer) return text;

  const mayHaveBorder = Boolean(divider) || Boolean(containerStyle);

  return (
    <Block
      divider={divider}
      inverseColors={props.inverseColors}
      unmask={unmask && !mayHaveBorder}
      loading={loading}
      boneStyle={[
        styles.bone,
        { minHeight: look.boneHeight },
        wideBone && styles.wideBone,
        boneStyle,
      ]}
      style={[layout, containerStyle]}
    >
      {unmask && mayHaveBorder ? (
        <Block unmask shrink>
          {text}
        </Block>
      ) : (
        text
      )}
    </Block>
  );
}

function pressProps(
  onPress: (() => unknown) | undefined,
  link: string | undefined,
  openLink: (address: string) => void,
): TextProps {
  const action = onPress ?? (link ? () => openLink(link) : undefined);
  if (!action) return {};

  return {
    role: 'link',
    onPress(event) {
      if (!isSecondTap(event)) action();
    },
  };
}

function textTestID(testID: string | undefined, unmask: boolean | undefined) {
  if (testID && settings.ENV === 'test') return testID;
  return unmask ? 'unmask' : undefined;
}

const useStyles = makeStyles(({ sizes }) => ({
  text: { flexShrink: 1 },
  // Android gives a text no `hitSlop`. The margin takes back the room of the padding.
  link: { paddingVertical: sizes.base, marginVertical: -sizes.base },
  bone: { maxWidth: 120, marginVertical: 2 },
  wideBone: { maxWidth: 320, marginBottom: sizes.base },
}));
