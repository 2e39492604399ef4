import type { ValueOf } from './ValueOf';

/** A snackbar without a title shows its kind, capitalised. */
export const SnackbarType = {
  Success: 'success',
  Error: 'error',
  Info: 'information',
  Warning: 'warning',
} as const;
export type SnackbarType = ValueOf<typeof SnackbarType>;

/** The picture of the overlay modal. */
export const ModalRequestState = {
  SUCCESS: 'success',
  ERROR: 'error',
  CONSTRUCTION: 'construction',
  ANNOUNCEMENT: 'announcement',
} as const;
export type ModalRequestState = ValueOf<typeof ModalRequestState>;

export const PromoBannerIcon = {
  GIFT_BOX_OPEN: 'giftBoxOpen',
  GIFT_BOX_SHAKE: 'giftBoxShake',
  TRANSFER_AND_INVEST: 'transferAndInvest',
} as const;
export type PromoBannerIcon = ValueOf<typeof PromoBannerIcon>;

export const TooltipModalSplashImages = {
  GetFitGraph: 'GET_FIT_GRAPH',
  CalendarLarge: 'CALENDAR_LARGE',
} as const;
export type TooltipModalSplashImages = ValueOf<typeof TooltipModalSplashImages>;

/** The explanation that a dashboard card opens. */
export const AQ3DashboardModal = {
  MoneyAtWork: 'moneyAtWork',
  HighPercentage: 'highPercentage',
  PortfolioSummaryTooltip: 'portfolioSummaryTooltip',
  GetFinanciallyFitTooltip: 'getFinanciallyFitTooltip',
  RecurringTransferPromoTooltip: 'recurringTransferPromoTooltip',
  InvestorAccountSummarySectionTooltip: 'investorAccountSummarySectionTooltip',
  AutoInvestorAccountSummarySectionTooltip: 'autoInvestorAccountSummarySectionTooltip',
} as const;
export type AQ3DashboardModal = ValueOf<typeof AQ3DashboardModal>;

export const DashboardModal = {
  TotalPortfolioValue: 'totalPortfolioValue',
} as const;
export type DashboardModal = ValueOf<typeof DashboardModal>;

export const LroDashboardModal = {
  MoneyAtWorkTooltip: 'MoneyAtWorkTooltip',
  PortfolioSummaryTooltip: 'PortfolioSummaryTooltip',
} as const;
export type LroDashboardModal = ValueOf<typeof LroDashboardModal>;

export const IndexDashboardModal = {
  MoneyAtWorkTooltip: 'MoneyAtWorkTooltip',
} as const;
export type IndexDashboardModal = ValueOf<typeof IndexDashboardModal>;

/** How the soft prompt for push notifications is shown. */
export const NotificationPromptState = {
  ShowBanner: 'showBanner',
  ShowModal: 'showModal',
  None: 'none',
} as const;
export type NotificationPromptState = ValueOf<typeof NotificationPromptState>;
