import { useState } from 'react';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { DarkFlag, Navigation } from '@/app/vocabulary';
import { TabBar } from './TabBar';
import { tabBarItems, type TabBarItem } from './tabBarItems';
import { TransactionPathButton } from './TransactionPathButton';

/** The tab bar and the sheet that its Transfer tab opens. The bar stays pressable over the sheet. */
export function TabControls({ shownTab }: { shownTab: string | undefined }) {
  const navigation = useAppNavigation();
  const { sendEvent } = useAnalytics();
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const [isSheetOpen, setSheetOpen] = useState(false);

  const tabs = tabBarItems(getBooleanFeatureFlag(DarkFlag.ShowTransfersTabInTabBar));
  const activeRoute = isSheetOpen ? Navigation.TabTransferStack : shownTab;
  const activeIndex = tabs.findIndex((tab) => tab.navigate === activeRoute);

  function pressTab(tab: TabBarItem) {
    const opensSheet = tab.navigate === Navigation.TabTransferStack;
    setSheetOpen(opensSheet);
    if (!opensSheet) navigation.navigate(tab.navigate);
    void sendEvent(tab.analytics);
  }

  return (
    <>
      <TransactionPathButton isOpen={isSheetOpen} closeBottomSheet={() => setSheetOpen(false)} />
      <TabBar tabs={tabs} activeIndex={Math.max(activeIndex, 0)} onPressTab={pressTab} />
    </>
  );
}
