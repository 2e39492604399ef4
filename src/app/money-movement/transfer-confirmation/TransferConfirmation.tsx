import { useIsFocused } from '@react-navigation/native';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useLoadingVeil } from '@/app/ui/overlay/useLoadingVeil';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, navigationTitle, strings, TransferActivityType } from '@/app/vocabulary';
import { UserStatusNotification } from '../status-banner/UserStatusNotification';
import { TransferSummary } from './TransferSummary';
import { useConfirmTransfer } from './useConfirmTransfer';
import { useTransferToConfirm } from './useTransferToConfirm';

const { TRANSFERS } = strings;

export function TransferConfirmation() {
  const navigation = useAppNavigation();
  const { canGoToPreviousStep, goToPreviousStep } = useFlow();
  const { transfer, withStartDay } = useTransferToConfirm();
  const { confirm, locked } = useConfirmTransfer(transfer);
  const onPressHandler = () => withStartDay(confirm);
  const isOneTime = transfer.transferActivityType === TransferActivityType.OneTime;
  const isCancel = transfer.transferActivityType === TransferActivityType.CancelRecurring;

  const isFocused = useIsFocused();
  useLoadingVeil(locked && isFocused);

  function goBack() {
    // The back key gets past the veil, and the form behind could send the same order again.
    if (locked) return;
    if (canGoToPreviousStep) goToPreviousStep();
    else navigation.goBack();
  }

  return (
    <ScreenLayout
      testID="transferConfirmationScreen"
      headerNavigationTitle={
        isCancel ? 'Confirm Cancel' : navigationTitle(Navigation.TransferConfirmation)
      }
      headerLeftComponent={<BackButton doNotGoBack onPress={goBack} />}
      fullBleed
      topPadding={0}
      toolbarButton={
        <ToolbarButton title={TRANSFERS.CONFIRM} loading={locked} onPress={onPressHandler} />
      }
      pinnedBottomComponent={
        <>
          {!isOneTime && (
            <CustomText unmask small italic light textCenter pt1>
              {TRANSFERS.SUCCESS_SCHEDULE_RECURRING_MESSAGE}
            </CustomText>
          )}
          <AppButton
            py1
            title={isCancel ? TRANSFERS.CANCEL_RECURRING : TRANSFERS.CONFIRM}
            loading={locked}
            onPress={onPressHandler}
          />
          {isCancel && (
            <TextButton unmask underline onPress={goBack}>
              {TRANSFERS.GO_BACK_RECURRING}
            </TextButton>
          )}
        </>
      }
    >
      <UserStatusNotification screen={Navigation.TransferConfirmation} />
      <TransferSummary transfer={transfer} />
    </ScreenLayout>
  );
}
