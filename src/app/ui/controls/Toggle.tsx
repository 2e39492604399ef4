import { Pressable, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

const KNOB_SIZE = 22;

interface ToggleProps {
  title: string;
  subText?: string;
  subTextColor?: string;
  isToggledOn: boolean;
  onToggle?: (isOn: boolean) => void;
  loading?: boolean;
  disabled?: boolean;
  /** Says why, while the row is disabled. */
  disabledText?: string;
  onDisabledPress?: () => void;
  withDivider?: boolean;
  testID?: string;
}

/** A settings row with a switch. The whole row is the control. */
export function Toggle({
  title,
  subText,
  subTextColor,
  isToggledOn,
  onToggle,
  loading,
  disabled,
  disabledText,
  onDisabledPress,
  withDivider,
  testID,
}: ToggleProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const knobPosition = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(isToggledOn ? KNOB_SIZE : 0, { duration: 180 }) }],
  }));

  function press() {
    if (disabled) onDisabledPress?.();
    else if (!loading) onToggle?.(!isToggledOn);
  }

  return (
    <Pressable
      role="switch"
      aria-label={title}
      aria-checked={isToggledOn}
      aria-busy={loading}
      accessibilityHint={(disabled && disabledText) || subText}
      disabled={disabled && !onDisabledPress}
      testID={testID}
      onPress={press}
    >
      <Block row alignCenter justifyBetween mt3 mb1 mx2>
        <CustomText bold large containerStyle={styles.title}>
          {title}
        </CustomText>
        <View style={[styles.track, isToggledOn && styles.trackOn, disabled && styles.dimmed]}>
          <Animated.View style={[styles.knob, knobPosition]} />
        </View>
      </Block>
      <Block mx2 divider={withDivider} pb2={withDivider}>
        {subText ? <CustomText color={subTextColor}>{subText}</CustomText> : null}
        {disabled && disabledText ? (
          <CustomText italic mt2 color={colors.accent5}>
            {disabledText}
          </CustomText>
        ) : null}
      </Block>
    </Pressable>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  title: { width: '75%' },
  track: {
    width: KNOB_SIZE * 2 + 6,
    padding: 3,
    borderRadius: KNOB_SIZE,
    backgroundColor: colors.gray2,
  },
  trackOn: { backgroundColor: colors.primary },
  dimmed: { opacity: 0.5 },
  knob: {
    width: KNOB_SIZE,
    height: KNOB_SIZE,
    borderRadius: KNOB_SIZE / 2,
    backgroundColor: colors.bodyTextInverse,
    boxShadow: `0 1px 2px ${colors.dropDownBoxShadow}`,
  },
}));
