import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { TERMS } from '@/app/frame/tooltip/terms';
import { IndexDashboardModal, Navigation } from '@/app/vocabulary';

const ITEMS = { [IndexDashboardModal.MoneyAtWorkTooltip]: [TERMS.moneyAtWork] };

/** Gives a function that opens the explanation of that kind. */
export function useIndexDashboardTooltip() {
  const navigation = useAppNavigation();
  return (kind: IndexDashboardModal) =>
    navigation.navigate(Navigation.TooltipModal, { items: ITEMS[kind] });
}
