import { useHoldInterruptions } from './interruptions';
import { useInterceptBack } from './useInterceptBack';

/**
 * For an order in flight: while `active`, going back does nothing, and links and automatic pages
 * wait. Someone who left would miss the outcome, and could come back and place the order again.
 */
export function useStayOnScreen(active: boolean) {
  useInterceptBack(active);
  useHoldInterruptions(active);
}
