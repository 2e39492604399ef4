import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

export const MOVE_MS = 300;

/** A value that glides to `target` whenever that changes. */
export function useAnimatedTarget(target: number, { from = target, duration = MOVE_MS } = {}) {
  const [value] = useState(() => new Animated.Value(from));

  useEffect(() => {
    const glide = Animated.timing(value, { toValue: target, duration, useNativeDriver: true });
    glide.start();
    return () => glide.stop();
  }, [value, target, duration]);

  return value;
}
