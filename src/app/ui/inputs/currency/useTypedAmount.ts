import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

/**
 * Tells an amount that is being typed, to which a digit is added, from one that was there before,
 * which a digit replaces.
 */
export function useTypedAmount(amountCents: number) {
  const [typedCents, setTypedCents] = useState<number>();
  // Some Android keyboards report a deletion as they leave, sooner than React draws again.
  const takesKeys = useRef(false);

  function begin() {
    takesKeys.current = true;
  }

  function end() {
    takesKeys.current = false;
    setTypedCents(undefined);
  }

  // Android's back key lowers the keyboard but leaves the field its focus.
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', begin),
      Keyboard.addListener('keyboardDidHide', end),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  return {
    isTyped: typedCents === amountCents,
    note: setTypedCents,
    begin,
    end,
    takesKeys: () => takesKeys.current,
  };
}
