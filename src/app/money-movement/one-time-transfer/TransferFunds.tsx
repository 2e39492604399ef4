import { useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { CurrencyInput } from '@/app/ui/inputs/currency/CurrencyInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import {
  AnalyticsEvent,
  formatString,
  Navigation,
  navigationTitle,
  strings,
} from '@/app/vocabulary';
import { FormLoadError } from '../transfer-form/FormLoadError';
import { TransferFormBackButton } from '../transfer-form/TransferFormBackButton';
import { useReloadForm } from '../transfer-form/useReloadForm';
import { TransferSidePickers } from './TransferSidePickers';
import { useSubmitOneTimeTransfer } from './useSubmitOneTimeTransfer';
import { useTransferFunds } from './useTransferFunds';

const { TRANSFERS } = strings;

export function TransferFunds() {
  const { initialAmountCents } = useRouteParams(Navigation.TransferFunds);
  const { storedFundsTransfer } = useAccounts();
  const { sendEvent } = useAnalytics();
  const amountInput = useRef<TextInputInstance>(null);
  const form = useTransferFunds({
    handleTransferConfirmationData: useSubmitOneTimeTransfer(),
    initialAmountCents,
    fundsTransferParams: storedFundsTransfer,
  });
  const reload = useReloadForm(form.reads);
  const amountQuestion = formatString(TRANSFERS.AMOUNT, form.toSelection?.name ?? 'account');

  function chooseDestination(id: string) {
    form.setToBankAccountId(id);
    amountInput.current?.focus();
  }

  function submit() {
    void sendEvent(AnalyticsEvent.VerifiedDeposit);
    form.handleSubmit();
  }

  return (
    <ScreenLayout
      testID="transferFundsScreen"
      headerNavigationTitle={navigationTitle(Navigation.TransferFunds)}
      headerLeftComponent={<TransferFormBackButton />}
      loading={form.reads.loading}
      refreshCallback={reload}
      fullBleed
      lockBottomButton
      toolbarButton={
        <ToolbarButton testID="continueToolbarButton" title={TRANSFERS.CONTINUE} onPress={submit} />
      }
      pinnedBottomComponent={
        <>
          <AppButton py1 testID="continueButton" title={TRANSFERS.VERIFY} onPress={submit} />
          <CustomText unmask small italic light textCenter>
            {TRANSFERS.FUNDS_STATEMENT}
          </CustomText>
        </>
      }
    >
      <FormLoadError reads={form.reads} />
      <Block container pt2>
        <TransferSidePickers form={form} onSelectDestination={chooseDestination} />
        <CustomText defaultLineHeight mb1>
          {amountQuestion}
          <CustomText noContainer lightItalic defaultLineHeight>
            {TRANSFERS.REQUIRED}
          </CustomText>
        </CustomText>
        <CurrencyInput
          ref={amountInput}
          leftJustify
          amountCents={form.amountCents}
          isError={Boolean(form.amountCentsError)}
          onAmountCentsChange={form.setAmountCents}
          onBlur={form.handleAmountCentsBlur}
          containerStyle={styles.amount}
        />
        <TextInputHint testID="amountRequired" errorHint={Boolean(form.amountCentsError)}>
          {form.amountCentsError ?? form.availableWithdrawMsg}
        </TextInputHint>
      </Block>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ amount: { width: '44%', minWidth: 156, marginBottom: 4 } });
