import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Block } from '@/app/ui/layout/Block';
import { Navigation, NavigationState, strings } from '@/app/vocabulary';

export function RecurringTransferButton() {
  const navigation = useAppNavigation();
  const { setNavigationState } = useNavigationContext();
  const { isOnboarding } = useAccounts();

  function setUpRecurringTransfer() {
    void setNavigationState(NavigationState.RecurringTransferFlow);
    if (isOnboarding) navigation.navigate(Navigation.TransferFlow);
    else navigation.navigate(Navigation.TransferOptions, { showBackButton: true });
  }

  return (
    <Block mt1>
      <AppButton
        fullWidth
        title={strings.TRANSFERS.RECURRING_TRANSFER_PROMO_BUTTON}
        onPress={setUpRecurringTransfer}
      />
    </Block>
  );
}
