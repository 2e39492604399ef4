import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { makeStyles } from '@/app/ui/theme/makeStyles';

const PULSE_MS = 800;

interface BoneProps {
  inverseColors?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The pulsing placeholder that stands in for content while it loads. */
export function Bone({ inverseColors, style }: BoneProps) {
  const styles = useStyles();
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    // As an interaction, the pulse would keep the browser's lists from drawing further rows.
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: PULSE_MS,
        useNativeDriver: true,
        isInteraction: false,
      });
    const pulse = Animated.loop(Animated.sequence([fadeTo(0.45), fadeTo(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);

  return (
    <Animated.View
      testID="bone"
      style={[styles.bone, inverseColors && styles.onDark, style, { opacity }]}
    />
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  bone: {
    width: '100%',
    // A parent that is sized by its content has no width to share.
    minWidth: sizes.base * 6,
    minHeight: sizes.base * 2,
    flexShrink: 1,
    borderRadius: 6,
    backgroundColor: colors.backgroundAltDarkInverse,
    // A browser drops a press whose own element goes before it ends, as a placeholder may.
    pointerEvents: 'none',
  },
  onDark: { backgroundColor: colors.notificationBackground },
}));
