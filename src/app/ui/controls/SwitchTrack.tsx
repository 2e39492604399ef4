import { View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { makeStyles } from '@/app/ui/theme/makeStyles';

const KNOB_SIZE = 22;

/** The look of a switch. The row around it is the control. */
export function SwitchTrack({ isOn, dimmed }: { isOn: boolean; dimmed?: boolean }) {
  const styles = useStyles();
  const knobPosition = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(isOn ? KNOB_SIZE : 0, { duration: 180 }) }],
  }));

  return (
    <View style={[styles.track, isOn && styles.trackOn, dimmed && styles.dimmed]}>
      <Animated.View style={[styles.knob, knobPosition]} />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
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
