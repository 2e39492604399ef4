import type { StackNavigationEventMap, StackNavigationOptions } from '@react-navigation/stack';
import { ignoreTapsInPlace } from '@/platform/double-tap';

/** What every stack and flow starts from. Each screen draws its own top bar. */
export const baseStackOptions = {
  headerShown: false,
  presentation: 'card',
  // In the browser a card would otherwise grow with its content and scroll the whole page.
  cardStyle: { flex: 1, overflow: 'hidden' },
} satisfies StackNavigationOptions;

type Transition = StackNavigationEventMap['transitionStart'];

/** A page is in its place some time before its animation ends. */
const pageIsThere = () => ignoreTapsInPlace(200);

/** The listeners of every stack and flow. */
export const baseStackListeners = {
  transitionStart({ data }: Transition) {
    // The end follows sooner, even on a slow phone.
    if (!data.closing) ignoreTapsInPlace(1500);
  },
  transitionEnd({ data }: Transition) {
    if (!data.closing) pageIsThere();
  },
  // A page that is left while it opens never tells of its end.
  beforeRemove: pageIsThere,
};
