import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

const RISE = 16;

interface EntranceAnimationProps {
  delay?: number;
  duration?: number;
  /** Fades in without rising. */
  fadeInPlace?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fades its children in, once. They take their room from the start, so nothing around them moves. */
export function EntranceAnimation({
  delay = 0,
  duration = 400,
  fadeInPlace,
  style,
  children,
}: EntranceAnimationProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const entrance = Animated.timing(progress, {
      toValue: 1,
      delay,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    entrance.start();
    return () => entrance.stop();
  }, [progress, delay, duration]);

  const translateY = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [fadeInPlace ? 0 : RISE, 0],
  });

  return (
    <Animated.View style={[style, { opacity: progress, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}
