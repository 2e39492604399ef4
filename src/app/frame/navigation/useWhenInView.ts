import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Calls `act` once `isDue`, as soon as the screen is in view. */
export function useWhenInView(isDue: boolean, act: () => unknown) {
  const isTime = useIsFocused() && isDue;
  const run = useEffectEvent(act);

  useEffect(() => {
    if (isTime) run();
  }, [isTime]);
}
