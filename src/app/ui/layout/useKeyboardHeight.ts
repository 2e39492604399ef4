import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, type KeyboardEvent } from 'react-native';

const SHORTEST_DURATION_MS = 10;

interface KeyboardFrame {
  /** 0 while the keyboard is hidden. */
  keyboardHeight: number;
  duration: number;
  easing?: KeyboardEvent['easing'];
}

function coveredHeight({ endCoordinates }: KeyboardEvent) {
  return Math.max(0, Dimensions.get('screen').height - endCoordinates.screenY);
}

/** How much of the screen the keyboard covers, and how it last moved. */
export function useKeyboardHeight(): KeyboardFrame {
  const [frame, setFrame] = useState<KeyboardFrame>({
    keyboardHeight: 0,
    duration: SHORTEST_DURATION_MS,
  });

  useEffect(() => {
    const setHeight = (keyboardHeight: number) => setFrame((last) => ({ ...last, keyboardHeight }));
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', (event) => setHeight(coveredHeight(event))),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
      Keyboard.addListener('keyboardWillChangeFrame', (event) =>
        setFrame({
          keyboardHeight: coveredHeight(event),
          duration: Math.max(event.duration, SHORTEST_DURATION_MS),
          easing: event.easing,
        }),
      ),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  return frame;
}
