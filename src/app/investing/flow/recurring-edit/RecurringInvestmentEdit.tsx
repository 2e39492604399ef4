import { useState } from 'react';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { IntervalPicker } from '@/app/money-movement/interval-picker/IntervalPicker';
import { useStartDay } from '@/app/money-movement/schedules/useStartDay';
import { FormLoadError } from '@/app/money-movement/transfer-form/FormLoadError';
import { whenKnown } from '@/app/money-movement/transfer-form/formReads';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { toDayText } from '@/app/ui/format/calendarDay';
import { BackButton } from '@/app/ui/header/BackButton';
import { CenteredCurrencyInput } from '@/app/ui/inputs/centered-currency/CenteredCurrencyInput';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { editedAmountError } from '../amountRules';
import { VerificationLayout } from '../VerificationLayout';
import { useUpdateRecurringInvestment } from './useUpdateRecurringInvestment';

const copy = strings.INVESTMENT_FLOW;

/** Changes the amount and the next day of a recurring investment. Its frequency is fixed. */
export function RecurringInvestmentEdit() {
  const { schedule, reads, update, busy, succeeded } = useUpdateRecurringInvestment();
  const [enteredCents, setEnteredCents] = useState<number>();
  const [pickedDay, setPickedDay] = useState<string>();
  const [isTouched, setIsTouched] = useState(false);
  useStayOnScreen(busy || succeeded);

  const amountCents = enteredCents ?? schedule?.amountCents ?? undefined;
  const nextTransferOn = pickedDay ?? toDayText(schedule?.nextTransferOn);
  const { startDay, withStartDay } = useStartDay(nextTransferOn, schedule?.interval);
  const amountError = editedAmountError(amountCents);
  const dateError = nextTransferOn ? undefined : strings.RECURRING_TRANSFERS.VALIDATION_REQUIRED;

  function changeAmount(cents: number) {
    setIsTouched(true);
    setEnteredCents(cents);
  }

  const handleUpdate = whenKnown(reads, () => {
    setIsTouched(true);
    if (!schedule || !amountCents || amountError) return;
    withStartDay((day) => day && update(schedule.id, { amountCents, nextTransferOn: day }));
  });

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.RecurringInvestmentEdit)}
      loading={reads.loading}
      fullBleed
      pinnedBottomComponent={
        <AppButton py1 title="Update" enabled={!succeeded} loading={busy} onPress={handleUpdate} />
      }
    >
      <FormLoadError reads={reads} />
      <Block container>
        <CenteredCurrencyInput
          autoFocus={false}
          amountCents={amountCents ?? 0}
          setFieldValue={changeAmount}
          amountCentsError={isTouched ? amountError : undefined}
        />
        <VerificationLayout
          items={[
            { label: copy.INVEST_IN, value: schedule?.targetSecurityDisplayName },
            { label: copy.PAY_WITH, value: schedule?.source?.descriptiveName },
            { label: copy.TO_ACCOUNT_LABEL, value: schedule?.destination?.descriptiveName },
          ]}
        />
        <IntervalPicker
          isVisible
          editExistingTransfer
          fullWidth
          mt2
          interval={schedule?.interval}
          startOnDate={startDay}
          setDateValue={setPickedDay}
          startOnDateError={isTouched ? dateError : undefined}
        />
      </Block>
    </ScreenLayout>
  );
}
