import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useOverlayStore } from './OverlayLayerProvider';

const BURST_MS = 3200;
const PIECE_COUNT = 70;
const COLORS = ['primary', 'accent1', 'accent2', 'accent3', 'accent5'] as const;

/** Positions are shares of the window's width, and times are shares of the burst. */
function scatterPieces() {
  return Array.from({ length: PIECE_COUNT }, (_, index) => {
    const start = Math.random() * 0.35;
    return {
      color: COLORS[index % COLORS.length] ?? 'primary',
      x: Math.random(),
      drift: (Math.random() - 0.5) * 0.5,
      inputRange: [start, start + 0.4 + Math.random() * 0.25],
      spin: `${(Math.random() - 0.5) * 1800}deg`,
    };
  });
}

/** One burst over the whole window. It removes itself from the overlay when it has fallen. */
export function Confetti() {
  const { colors } = useTheme();
  const { width, height } = useWindowDimensions();
  const { endConfetti } = useOverlayStore();
  const [pieces] = useState(scatterPieces);
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const burst = Animated.timing(progress, {
      toValue: 1,
      duration: BURST_MS,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    burst.start(({ finished }) => finished && endConfetti());
    return () => burst.stop();
  }, [progress, endConfetti]);

  return (
    <View aria-hidden testID="confetti" style={styles.window}>
      {pieces.map(({ color, x, drift, inputRange, spin }, index) => {
        const over = (outputRange: number[]) =>
          progress.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
        const transform = [
          { translateX: over([x * width, (x + drift) * width]) },
          { translateY: over([-20, height + 20]) },
          { rotate: over([0, 1]).interpolate({ inputRange: [0, 1], outputRange: ['0deg', spin] }) },
        ];
        return (
          <Animated.View
            key={index}
            style={[styles.piece, { backgroundColor: colors[color], transform }]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', width: 8, height: 14, borderRadius: 2 },
});
