import type { ReactNode } from 'react';
import Animated, {
  useAnimatedStyle,
  type DerivedValue,
  type SharedValue,
} from 'react-native-reanimated';
import Svg, { Line } from 'react-native-svg';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { curveYAt, type Curve } from './curve';

const DOT_RADIUS = 7.5;

interface CursorProps {
  x: SharedValue<number>;
  curve: DerivedValue<Curve>;
  height: number;
  /** The tooltip, which moves with the cursor. */
  children: ReactNode;
}

/** A dashed line under the finger, with a dot where it crosses the curve. */
export function Cursor({ x, curve, height, children }: CursorProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const across = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));
  const onCurve = useAnimatedStyle(() => ({
    transform: [{ translateY: curveYAt(curve.get(), x.get()) }],
  }));

  return (
    <Animated.View style={[styles.cursor, across]}>
      <Svg width={2} height={height} style={styles.line}>
        <Line
          x1={1}
          x2={1}
          y1={20}
          y2={height}
          stroke={colors.bodyTextLight}
          strokeWidth={2}
          strokeDasharray={[3, 1]}
        />
      </Svg>
      {children}
      <Animated.View style={[styles.dot, onCurve]} />
    </Animated.View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  cursor: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  line: { marginLeft: -1, opacity: 0.5 },
  dot: {
    position: 'absolute',
    top: -DOT_RADIUS,
    left: -DOT_RADIUS,
    width: DOT_RADIUS * 2,
    height: DOT_RADIUS * 2,
    borderRadius: DOT_RADIUS,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.primary,
  },
}));
