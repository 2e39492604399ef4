import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { HEADERLESS_TOP_PADDING } from '@/app/ui/layout/ResultHeading';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, navigationTitle, strings, TransferActivityType } from '@/app/vocabulary';
import { VerifiedHeading } from './VerifiedHeading';

/** Tells an existing investor that the transfer limit is gone, and offers to resume the transfer. */
export function ExistingUserConfirmation() {
  const { storedFundsTransfer } = useAccounts();
  const navigation = useAppNavigation();

  function addFunds() {
    const options = { name: Navigation.TransferOptions };
    if (!storedFundsTransfer) return navigation.resetToTabs(options);

    const isOneTime = storedFundsTransfer.transferActivityType === TransferActivityType.OneTime;
    const form = { name: isOneTime ? Navigation.TransferFunds : Navigation.RecurringTransfers };
    navigation.resetToTabs(options, form, { name: Navigation.TransferConfirmation });
  }

  return (
    <ScreenLayout
      topPadding={HEADERLESS_TOP_PADDING}
      pinnedBottomComponent={
        <>
          <AppButton py1 title={strings.VERIFY_ACCOUNT.ADD_FUNDS} onPress={addFunds} />
          <TextButton unmask underline onPress={() => navigation.navigate(Navigation.TabNavigator)}>
            {strings.ONBOARD_COMPLETE.SKIP}
          </TextButton>
        </>
      }
    >
      <VerifiedHeading title={navigationTitle(Navigation.OnboardingEmailVerified)} />
      <CustomText unmask textCenter>
        {strings.VERIFY_ACCOUNT.EXISTING_USER_VERIFIED}
      </CustomText>
    </ScreenLayout>
  );
}
