import type { Navigation, TooltipModalSplashImages } from '@/app/vocabulary';

interface ErrorRouteParams {
  /** What went wrong. Anything but a text is shown in its text form. */
  message?: unknown;
  title?: string | null;
  ctaText?: string | null;
  linkText?: string | null;
  fromScreen?: Navigation;
}

/** One block of the tooltip page. It shows only the parts that are set. */
export interface TooltipModalItem {
  title?: string;
  /** Draws the title larger. */
  superTitle?: boolean;
  splashImage?: TooltipModalSplashImages;
  description?: string;
  descriptionList?: string[];
  showContactSupport?: boolean;
  /** Shows the button that sets up a recurring transfer. */
  cta?: boolean;
  link?: string;
  linkText?: string;
}

export type TabName = 'TabDashboardStack' | 'TabTransferStack' | 'TabProfileMenu';

interface TabNavigatorParams {
  screen?: TabName;
  /** The first page of the dashboard tab. */
  initialRouteName?: 'Dashboard' | 'LroDashboard';
}

export type FrameParamList = {
  /** The root's signed-in screen, which holds the main stack. */
  Master: undefined;
  LandingStack: undefined;
  MaintenanceMode: undefined;
  TabNavigator: TabNavigatorParams | undefined;
  TabDashboardStack: undefined;
  TabTransferStack: undefined;
  TabProfileMenu: undefined;
  Error: ErrorRouteParams | undefined;
  TooltipModal: { items: TooltipModalItem[]; showFooter?: boolean };
};
