import { useIsFocused } from '@react-navigation/native';
import { useTimeout } from '@/app/ui/timing/useTimeout';

/** Makes the move some time after it has become due, but only while the screen is the one shown. */
export function useDelayedMove(isDue: boolean, move: () => void, delayMs = 0) {
  const isFocused = useIsFocused();
  useTimeout(move, isDue && isFocused ? delayMs : null);
}
