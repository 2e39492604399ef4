import type { StackNavigationOptions } from '@react-navigation/stack';

/** What every stack and flow starts from. Each screen draws its own top bar. */
export const baseStackOptions = {
  headerShown: false,
  presentation: 'card',
  // In the browser a card would otherwise grow with its content and scroll the whole page.
  cardStyle: { flex: 1, overflow: 'hidden' },
} satisfies StackNavigationOptions;
