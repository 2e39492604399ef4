import type { FrameParamList } from '@/app/frame/navigation/params/frame';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { AQ3DashboardModal, Navigation, strings, TooltipModalSplashImages } from '@/app/vocabulary';

const { TOOLTIP, TRANSFERS } = strings;
const { GET_FIT } = TOOLTIP;

const term = (title: string, description: string) => ({ title, description });
const moneyAtWork = term(TOOLTIP.MONEY_AT_WORK_TITLE, TOOLTIP.MONEY_AT_WORK_DESCRIPTION);
const netEarnings = term(TOOLTIP.NET_EARNINGS_TITLE, TOOLTIP.NET_EARNINGS_DESCRIPTION);
const pending = term(TOOLTIP.PENDING_TRANSFER_TITLE, TOOLTIP.PENDING_TRANSFER_DESCRIPTION);
const cashTarget = term(TOOLTIP.CASH_TARGET_TITLE, TOOLTIP.CASH_TARGET_DESCRIPTION);
const available = term(TOOLTIP.AVAILABLE_TO_INVEST_TITLE, TOOLTIP.AVAILABLE_TO_INVEST_DESCRIPTION);
const totalLoans = term(TOOLTIP.TOTAL_LOANS_TITLE, TOOLTIP.TOTAL_LOANS_DESCRIPTION);
const annualizedReturn = term(
  TOOLTIP.ANNUALIZED_RETURN_TITLE,
  TOOLTIP.AVERAGE_REPAYMENT_RETURN_INTEREST_DESCRIPTION,
);

const TOOLTIPS: Partial<Record<AQ3DashboardModal, FrameParamList['TooltipModal']>> = {
  [AQ3DashboardModal.AutoInvestorAccountSummarySectionTooltip]: {
    items: [moneyAtWork, netEarnings, pending, cashTarget, available],
  },
  [AQ3DashboardModal.InvestorAccountSummarySectionTooltip]: {
    items: [moneyAtWork, netEarnings, pending],
  },
  [AQ3DashboardModal.MoneyAtWork]: { items: [moneyAtWork] },
  [AQ3DashboardModal.PortfolioSummaryTooltip]: {
    items: [moneyAtWork, available, totalLoans, annualizedReturn, cashTarget, pending],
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
