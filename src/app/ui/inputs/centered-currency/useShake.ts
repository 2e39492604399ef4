import { useRef } from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const REST_MS = 1000;

/** A style that shakes sideways on demand, at most once a second. */
export function useShake() {
  const offset = useSharedValue(0);
  const lastShakeAt = useRef(-Infinity);
  const shakeStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  function shake() {
    if (Date.now() - lastShakeAt.current < REST_MS) return;
    lastShakeAt.current = Date.now();
    offset.set(
      withSequence(
        withTiming(10, { duration: 90 }),
        withTiming(-10, { duration: 60 }),
        withTiming(10, { duration: 60 }),
        withTiming(-10, { duration: 90 }),
        withTiming(0, { duration: 60 }),
      ),
    );
  }

  return { shakeStyle, shake };
}
