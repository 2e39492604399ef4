import { useEffect, useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { CenteredCurrencyInput } from '@/app/ui/inputs/centered-currency/CenteredCurrencyInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { AnalyticsEvent, strings } from '@/app/vocabulary';
import { IntervalPicker } from '../interval-picker/IntervalPicker';
import { TransferInvestPromoBanner } from '../promo-banner/TransferInvestPromoBanner';
import { FormLoadError } from '../transfer-form/FormLoadError';
import { ScheduleFormButtons } from '../transfer-form/ScheduleFormButtons';
import { TransferFormBackButton } from '../transfer-form/TransferFormBackButton';
import { useReloadForm } from '../transfer-form/useReloadForm';
import { MoveFundsAccounts } from './MoveFundsAccounts';
import { useMoveFundsForm } from './useMoveFundsForm';

export function MoveFunds() {
  const { refetchAccounts, isTransferInvestPromoActive } = useAccounts();
  const { sendEvent } = useAnalytics();
  const [isPromoDismissed, setIsPromoDismissed] = useState(false);
  const form = useMoveFundsForm();
  const { transfer, draft, reads } = form;
  const reload = useReloadForm(reads);

  useEffect(() => void refetchAccounts(), [refetchAccounts]);

  function submitFromToolbar() {
    void sendEvent(AnalyticsEvent.VerifiedDeposit);
    form.submit();
  }

  return (
    <ScreenLayout
      testID="moveFundsScreen"
      headerNavigationTitle="Move Money"
      headerLeftComponent={<TransferFormBackButton />}
      loading={reads.loading}
      refreshCallback={reload}
      fullBleed
      lockBottomButton
      toolbarButton={
        <ToolbarButton
          testID="continueToolbarButton"
          title={strings.TRANSFERS.CONTINUE}
          onPress={submitFromToolbar}
        />
      }
      pinnedBottomComponent={
        <ScheduleFormButtons
          testID="continueButton"
          duplicateError={form.duplicateError}
          onContinue={form.submit}
          onCancel={form.cancel}
        />
      }
    >
      <FormLoadError reads={reads} />
      <CenteredCurrencyInput
        autoFocus={false}
        amountCents={transfer.amountCents}
        setFieldValue={transfer.setAmountCents}
      />
      <Block container>
        {isTransferInvestPromoActive && !isPromoDismissed && (
          <TransferInvestPromoBanner noPadding mb1 onDismiss={() => setIsPromoDismissed(true)} />
        )}
        <Block alignCenter mb2>
          <TextInputHint testID="amountRequired" errorHint={Boolean(form.amountError)}>
            {form.amountError ?? form.availabilityText}
          </TextInputHint>
        </Block>
        <MoveFundsAccounts form={form} />
        <IntervalPicker
          isVisible={form.canRecur}
          editExistingTransfer={Boolean(form.schedule)}
          interval={draft.interval}
          startOnDate={draft.startOnDate}
          startOnDateError={draft.startOnDateError}
          setIntervalValue={draft.setInterval}
          setDateValue={draft.setStartOnDate}
        />
      </Block>
    </ScreenLayout>
  );
}
