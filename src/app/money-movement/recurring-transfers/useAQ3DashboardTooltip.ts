import type { FrameParamList } from '@/app/frame/navigation/params/frame';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { TERMS } from '@/app/frame/tooltip/terms';
import { AQ3DashboardModal, Navigation, strings, TooltipModalSplashImages } from '@/app/vocabulary';

const { TOOLTIP, TRANSFERS } = strings;
const { GET_FIT } = TOOLTIP;

const {
  moneyAtWork,
  netEarnings,
  pendingTransfer,
  cashTarget,
  available,
  totalLoans,
  annualizedReturn,
} = TERMS;

const TOOLTIPS: Partial<Record<AQ3DashboardModal, FrameParamList['TooltipModal']>> = {
  [AQ3DashboardModal.AutoInvestorAccountSummarySectionTooltip]: {
    items: [moneyAtWork, netEarnings, pendingTransfer, cashTarget, available],
  },
  [AQ3DashboardModal.InvestorAccountSummarySectionTooltip]: {
    items: [moneyAtWork, netEarnings, pendingTransfer],
  },
  [AQ3DashboardModal.MoneyAtWork]: { items: [moneyAtWork] },
  [AQ3DashboardModal.PortfolioSummaryTooltip]: {
    items: [moneyAtWork, available, totalLoans, annualizedReturn, cashTarget, pendingTransfer],
    showFooter: true,
  },
  [AQ3DashboardModal.GetFinanciallyFitTooltip]: {
    items: [
      { splashImage: TooltipModalSplashImages.GetFitGraph },
      { superTitle: true, title: GET_FIT.HEADER_1, description: GET_FIT.MESSAGE_1 },
      { title: GET_FIT.HEADER_2, descriptionList: [GET_FIT.MESSAGE_2A] },
      { title: GET_FIT.HEADER_3, descriptionList: [GET_FIT.MESSAGE_3A, GET_FIT.MESSAGE_3B] },
      { description: GET_FIT.MESSAGE_4 },
    ],
  },
  [AQ3DashboardModal.RecurringTransferPromoTooltip]: {
    items: [
      { superTitle: true, title: TRANSFERS.RECURRING_TRANSFER_PROMO_TOOLTIP_LABEL },
      { splashImage: TooltipModalSplashImages.CalendarLarge },
      { description: TRANSFERS.RECURRING_TRANSFER_PROMO_EXPLANATION },
      {
        title: TRANSFERS.RECURRING_TRANSFER_PROMO_ENHANCED,
        descriptionList: [
          TRANSFERS.RECURRING_TRANSFER_PROMO_ENHANCED_1,
          TRANSFERS.RECURRING_TRANSFER_PROMO_ENHANCED_2,
        ],
      },
      { cta: true },
    ],
  },
};

/** Gives a function that opens the explanation of that kind, if there is one. */
export function useAQ3DashboardTooltip() {
  const navigation = useAppNavigation();

  return (kind: AQ3DashboardModal) => {
    const tooltip = TOOLTIPS[kind];
    if (tooltip) navigation.navigate(Navigation.TooltipModal, tooltip);
  };
}
