import type { LucideIcon } from 'lucide-react-native';
import DollarSign from 'lucide-react-native/icons/dollar-sign';
import House from 'lucide-react-native/icons/house';
import UserRound from 'lucide-react-native/icons/user-round';
import type { TabName } from '@/app/frame/navigation/params/frame';
import { AnalyticsEvent, Navigation } from '@/app/vocabulary';

export interface TabBarItem {
  name: string;
  Icon: LucideIcon;
  /** The tab route that it stands for. */
  navigate: TabName;
  analytics: AnalyticsEvent;
  testID?: string;
}

const HOME: TabBarItem = {
  name: 'Home',
  Icon: House,
  navigate: Navigation.TabDashboardStack,
  analytics: AnalyticsEvent.TabMenuHome,
};

const TRANSFER: TabBarItem = {
  name: 'Transfer',
  Icon: DollarSign,
  navigate: Navigation.TabTransferStack,
  analytics: AnalyticsEvent.FundsTransferInitiation,
  testID: 'tabTransferButton',
};

const PROFILE: TabBarItem = {
  name: 'Profile',
  Icon: UserRound,
  navigate: Navigation.TabProfileMenu,
  analytics: AnalyticsEvent.TabMenuMore,
  testID: 'tabMoreButton',
};

export function tabBarItems(showsTransferTab: boolean) {
  return showsTransferTab ? [HOME, TRANSFER, PROFILE] : [HOME, PROFILE];
}
