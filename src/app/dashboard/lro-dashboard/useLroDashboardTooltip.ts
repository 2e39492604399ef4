/*
 * Maps each kind of dashboard tooltip to the terms it explains, then opens the tooltip modal with
 * them. A new kind needs its own entry in ITEMS, or the modal would be given no items.
 */
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { TERMS } from '@/app/frame/tooltip/terms';
import { LroDashboardModal, Navigation } from '@/app/vocabulary';

const { moneyAtWork, totalLoans, annualizedReturn, pendingTransfer } = TERMS;

const ITEMS = {
  [LroDashboardModal.MoneyAtWorkTooltip]: [moneyAtWork],
  [LroDashboardModal.PortfolioSummaryTooltip]: [
    moneyAtWork,
    totalLoans,
    annualizedReturn,
    pendingTransfer,
  ],
};

/** Gives a function that opens the explanation of that kind. */
export function useLroDashboardTooltip() {
  const navigation = useAppNavigation();
  return (kind: LroDashboardModal) =>
    navigation.navigate(Navigation.TooltipModal, { items: ITEMS[kind] });
}
