import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, type KeyboardEvent, type KeyboardMetrics } from 'react-native';

const SHORTEST_DURATION_MS = 10;

interface KeyboardFrame {
  /** 0 while the keyboard is hidden. */
  keyboardHeight: number;
  duration: number;
  easing?: KeyboardEvent['easing'];
}

function coveredHeight(keyboard: KeyboardMetrics | null | undefined) {
  // With "Prefer Cross-Fade Transitions" on, iOS reports a leaving keyboard at the very top.
  if (!keyboard?.screenY) return 0;
  return Math.max(0, Dimensions.get('screen').height - keyboard.screenY);
}

/** How much of the screen the keyboard covers, and how it last moved. */
export function useKeyboardHeight(): KeyboardFrame {
  const [frame, setFrame] = useState<KeyboardFrame>(() => ({
    // A keyboard that stays up from one screen to the next sends no new event on Android.
    keyboardHeight: Keyboard.isVisible() ? coveredHeight(Keyboard.metrics()) : 0,
    duration: SHORTEST_DURATION_MS,
  }));

  useEffect(() => {
    const setHeight = (keyboardHeight: number) => setFrame((last) => ({ ...last, keyboardHeight }));
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', (event) =>
        setHeight(coveredHeight(event.endCoordinates)),
      ),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
      Keyboard.addListener('keyboardWillChangeFrame', (event) =>
        setFrame({
          keyboardHeight: coveredHeight(event.endCoordinates),
          duration: Math.max(event.duration, SHORTEST_DURATION_MS),
          easing: event.easing,
        }),
      ),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  return frame;
}
