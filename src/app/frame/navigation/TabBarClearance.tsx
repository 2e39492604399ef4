import { TabBarLayoutContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { View } from 'react-native';

/** The tab bar's measures above the bottom inset: the gap under it, itself, and its raised circle. */
export const TAB_BAR = { gap: 3, height: 49, circleLift: 30 };

/** Ends a page that the tab bar lies over. Outside the tabs it takes no room. */
export function TabBarClearance() {
  const isInTabs = Boolean(use(TabBarLayoutContext));
  return isInTabs && <View style={{ height: TAB_BAR.gap + TAB_BAR.height + TAB_BAR.circleLift }} />;
}
