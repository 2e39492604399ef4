import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { baseStackOptions } from '@/app/frame/navigation/baseStackOptions';
import type { RootParamList } from '@/app/frame/navigation/RootParamList';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { screenFor } from '@/app/root/screens/screenFor';
import { usePreloadWhenIdle } from '@/app/ui/lazy/usePreloadWhenIdle';
import { DarkFlag, KycState, Navigation } from '@/app/vocabulary';
import { Stack, stackScreens } from '../Stack';
import { TabControls } from './TabControls';
import { TabPage } from './TabPage';

const Tabs = createBottomTabNavigator<RootParamList>();

const LIKELY_SCREENS = [
  Navigation.TabProfileMenu,
  Navigation.MoveFundsFlow,
  Navigation.InvestmentFlow,
  Navigation.AccountTransactions,
  Navigation.IndexDashboard,
  Navigation.LroDashboard,
].map(screenFor);

const LIKELY_NEXT = [
  ...LIKELY_SCREENS,
  // A flow loads each step only as it draws it, and this brings all of Reanimated's exits along.
  { preload: () => import('@/app/ui/inputs/centered-currency/SlidingAmount') },
];

/** The signed-in home. */
export function TabNavigator() {
  const { initialRouteName } = useRouteParams(Navigation.TabNavigator);
  usePreloadWhenIdle(LIKELY_NEXT);

  return (
    <Tabs.Navigator
      initialRouteName={Navigation.TabDashboardStack}
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <TabPage>{children}</TabPage>}
      tabBar={({ state }) => <TabControls shownTab={state.routes[state.index]?.name} />}
    >
      <Tabs.Screen name={Navigation.TabDashboardStack}>
        {() => (
          <Stack.Navigator initialRouteName={initialRouteName} screenOptions={baseStackOptions}>
            {stackScreens([Navigation.Dashboard, Navigation.LroDashboard])}
          </Stack.Navigator>
        )}
      </Tabs.Screen>
      <Tabs.Screen name={Navigation.TabTransferStack} component={TransferStack} />
      <Tabs.Screen
        name={Navigation.TabProfileMenu}
        component={screenFor(Navigation.TabProfileMenu)}
      />
    </Tabs.Navigator>
  );
}

function TransferStack() {
  const { kycState } = useAccounts();
  const { getBooleanFeatureFlag } = useFeatureFlag();

  function page() {
    if (kycState === KycState.Pending) {
      return { name: Navigation.PendingCustomerCreation, initialParams: { showGoBack: false } };
    }
    return getBooleanFeatureFlag(DarkFlag.ShowTransfersTabInTabBar)
      ? { name: Navigation.TransferOptions, initialParams: { showBackButton: false } }
      : { name: Navigation.TransferFunds };
  }
  const { name, initialParams } = page();

  return (
    <Stack.Navigator screenOptions={baseStackOptions}>
      <Stack.Screen name={name} component={screenFor(name)} initialParams={initialParams} />
    </Stack.Navigator>
  );
}
