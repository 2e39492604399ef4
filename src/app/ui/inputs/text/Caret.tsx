import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

/** A blinking caret, for inputs that draw their own text. It takes no room in its row. */
export function Caret({ height }: { height: number }) {
  const { colors } = useTheme();
  const opacity = useSharedValue(1);
  const blink = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    opacity.set(withRepeat(withTiming(0, { duration: 530, easing: Easing.exp }), -1, true));
  }, [opacity]);

  return (
    <Animated.View
      style={[{ width: 2, marginRight: -2, height, backgroundColor: colors.accent4 }, blink]}
    />
  );
}
