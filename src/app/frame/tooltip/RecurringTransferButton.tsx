import { useNavigationState } from '@react-navigation/native';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Block } from '@/app/ui/layout/Block';
import { Navigation, NavigationState, strings } from '@/app/vocabulary';

const SCHEDULE_FORMS: string[] = [Navigation.TransferFlow, Navigation.RecurringTransfers];

export function RecurringTransferButton() {
  const navigation = useAppNavigation();
  const { setNavigationState } = useNavigationContext();
  const { isOnboarding } = useAccounts();
  const opener = useNavigationState(({ routes }) => routes.at(-2)?.name ?? '');

  function setUpRecurringTransfer() {
    // Starting afresh would throw away what the user has filled in.
    if (SCHEDULE_FORMS.includes(opener)) return navigation.goBack();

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
