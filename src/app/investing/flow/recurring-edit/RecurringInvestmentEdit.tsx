import { useState } from 'react';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useInterceptBack } from '@/app/frame/navigation/useInterceptBack';
import { IntervalPicker } from '@/app/money-movement/interval-picker/IntervalPicker';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { toDayText } from '@/app/ui/format/calendarDay';
import { BackButton } from '@/app/ui/header/BackButton';
import { CenteredCurrencyInput } from '@/app/ui/inputs/centered-currency/CenteredCurrencyInput';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { editedAmountError } from '../amountRules';
import { VerificationLayout } from '../VerificationLayout';
import { useUpdateRecurringInvestment } from './useUpdateRecurringInvestment';

const copy = strings.INVESTMENT_FLOW;

/** Changes the amount and the next day of a recurring investment. Its frequency is fixed. */
export function RecurringInvestmentEdit() {
  const { recurringInvestment: schedule } = useInvestments();
  const [amountCents, setAmountCents] = useState(schedule?.amountCents ?? undefined);
  const [nextTransferOn, setNextTransferOn] = useState(toDayText(schedule?.nextTransferOn));
  const [isTouched, setIsTouched] = useState(false);
  const { update, busy, succeeded } = useUpdateRecurringInvestment();
  useInterceptBack(busy || succeeded);

  const amountError = editedAmountError(amountCents);
  const dateError = nextTransferOn ? undefined : strings.RECURRING_TRANSFERS.VALIDATION_REQUIRED;

  function changeAmount(cents: number) {
    setIsTouched(true);
    setAmountCents(cents);
  }

  function handleUpdate() {
    setIsTouched(true);
    if (!schedule || !amountCents || amountError || !nextTransferOn) return;
    update(schedule.id, { amountCents, nextTransferOn });
  }

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.RecurringInvestmentEdit)}
      pinnedBottomComponent={
        <AppButton py1 title="Update" enabled={!succeeded} loading={busy} onPress={handleUpdate} />
      }
    >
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
        startOnDate={nextTransferOn}
        setDateValue={setNextTransferOn}
        startOnDateError={isTouched ? dateError : undefined}
      />
    </ScreenLayout>
  );
}
