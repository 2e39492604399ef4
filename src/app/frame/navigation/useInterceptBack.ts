import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

const BACKWARD_MOVES = ['GO_BACK', 'POP'];

/**
 * While `active`, going back from the screen (by its button, the back key or a swipe) calls
 * `instead` and nothing else. A reset, or a move to a screen by name, still goes through.
 */
export function useInterceptBack(active: boolean, instead?: (goBackAnyway: () => void) => unknown) {
  const navigation = useNavigation();
  const runInstead = useEffectEvent((goBackAnyway: () => void) => instead?.(goBackAnyway));

  useEffect(() => {
    if (!active) return;
    return navigation.addListener('beforeRemove', (removal) => {
      if (!BACKWARD_MOVES.includes(removal.data.action.type)) return;
      removal.preventDefault();
      // The navigator does not ask twice about the same action.
      runInstead(() => navigation.dispatch(removal.data.action));
    });
  }, [active, navigation]);
}
