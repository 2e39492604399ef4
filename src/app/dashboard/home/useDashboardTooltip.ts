import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { DashboardModal, Navigation, strings } from '@/app/vocabulary';

const ITEMS = {
  [DashboardModal.TotalPortfolioValue]: [
    {
      title: strings.TOOLTIP.TOTAL_PORTFOLIO_VALUE_TITLE,
      description: strings.TOOLTIP.TOTAL_PORTFOLIO_VALUE_DESCRIPTION,
    },
  ],
};

/** Gives a function that opens the explanation of that kind. */
export function useDashboardTooltip() {
  const navigation = useAppNavigation();
  return (kind: DashboardModal) =>
    navigation.navigate(Navigation.TooltipModal, { items: ITEMS[kind] });
}
