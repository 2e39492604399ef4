import { useEffect } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { InfoIcon } from '@/app/ui/cards/InfoIcon';
import { BackButton } from '@/app/ui/header/BackButton';
import { HeaderButton } from '@/app/ui/header/HeaderButton';
import { CurrencyInput } from '@/app/ui/inputs/currency/CurrencyInput';
import { PillButton } from '@/app/ui/inputs/currency/PillButton';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { AQ3DashboardModal, Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { FormLoadError } from '../transfer-form/FormLoadError';
import { ScheduleFormButtons } from '../transfer-form/ScheduleFormButtons';
import { useReloadForm } from '../transfer-form/useReloadForm';
import { AccountFields } from './AccountFields';
import { TimingFields } from './TimingFields';
import { useAQ3DashboardTooltip } from './useAQ3DashboardTooltip';
import { useRecurringFundsTransfer } from './useRecurringFundsTransfer';
import { useSubmitSchedule } from './useSubmitSchedule';

const { RECURRING_TRANSFERS } = strings;

export function RecurringTransfers() {
  const params = useRouteParams(Navigation.RecurringTransfers);
  const { refetchAccounts } = useAccounts();
  const openTooltip = useAQ3DashboardTooltip();
  const form = useRecurringFundsTransfer(params);
  const reload = useReloadForm(form.reads);
  const isEditing = Boolean(form.schedule);
  const { handleSubmit, handleCancel } = useSubmitSchedule(form, {
    reads: form.reads,
    weeklyTransferInLeftCents: form.weeklyTransferInLeftCents,
    keepsStateInFlow: true,
  });

  useEffect(() => void refetchAccounts(), [refetchAccounts]);

  return (
    <ScreenLayout
      testID="roundUpSettingsScreen"
      headerNavigationTitle={navigationTitle(Navigation.RecurringTransfers)}
      headerLeftComponent={<BackButton />}
      headerRightComponent={
        !isEditing && (
          <HeaderButton
            aria-label="About recurring transfers"
            onPress={() => openTooltip(AQ3DashboardModal.RecurringTransferPromoTooltip)}
          >
            <InfoIcon size={22} />
          </HeaderButton>
        )
      }
      loading={form.reads.loading}
      refreshCallback={reload}
      fullBleed
      lockBottomButton
      toolbarButton={
        <PillButton testID="bottomButton" onPress={handleSubmit}>
          {RECURRING_TRANSFERS.CONFIRM_TRANSFER}
        </PillButton>
      }
      pinnedBottomComponent={
        <ScheduleFormButtons
          testID="bottomButton"
          duplicateError={form.isRecurringTransferDuplicateError}
          onContinue={handleSubmit}
          onCancel={isEditing ? handleCancel : undefined}
        />
      }
    >
      <FormLoadError reads={form.reads} />
      <Block container pt1>
        <AccountFields form={form} isEditing={isEditing} />
        <CustomText unmask>{RECURRING_TRANSFERS.AMOUNT_TO_TRANSFER}</CustomText>
        <CurrencyInput
          leftJustify
          amountCents={form.amountCents}
          isError={Boolean(form.amountError)}
          onAmountCentsChange={form.setAmountCents}
        />
        <TextInputHint errorHint errorText={form.amountError} />
        <TimingFields draft={form} isEditing={isEditing} />
      </Block>
    </ScreenLayout>
  );
}
