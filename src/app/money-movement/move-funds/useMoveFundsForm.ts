import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { Navigation, SingleTransferScheduleInterval } from '@/app/vocabulary';
import { useSubmitOneTimeTransfer } from '../one-time-transfer/useSubmitOneTimeTransfer';
import { useTransferFunds } from '../one-time-transfer/useTransferFunds';
import { sidesOfSchedule } from '../recurring-transfers/scheduleSides';
import { useScheduleDraft } from '../recurring-transfers/useScheduleDraft';
import { useScheduleReads } from '../recurring-transfers/useScheduleReads';
import { useSubmitSchedule } from '../recurring-transfers/useSubmitSchedule';
import { isRecurring } from '../schedules/scheduleDays';
import { allReads } from '../transfer-form/formReads';

const NO_PREFILL = {};

/** One form for both kinds of transfer. The frequency decides whose rules check it. */
export function useMoveFundsForm() {
  const params = useRouteParams(Navigation.MoveFunds);
  const scheduleReads = useScheduleReads(params);
  const { schedule } = scheduleReads;
  const { storedFundsTransfer, weeklyTransferInLeftCents } = useAccounts();

  const transfer = useTransferFunds({
    handleTransferConfirmationData: useSubmitOneTimeTransfer({ setsKycState: true }),
    initialAmountCents: schedule?.amountCents ?? params.initialAmountCents,
    fundsTransferParams: schedule ? NO_PREFILL : storedFundsTransfer,
  });
  const { fromSelection, toSelection } = schedule ? sidesOfSchedule(schedule) : transfer;
  const { amountCents } = transfer;
  const draft = useScheduleDraft({ amountCents, fromSelection, toSelection }, scheduleReads);

  const canRecur = Boolean(schedule ?? transfer.fromSelection?.isBankAccount);
  const recurs = Boolean(schedule) || (canRecur && isRecurring(draft.interval));
  const reads = allReads(...(schedule ? [] : [transfer.reads]), ...(recurs ? [scheduleReads] : []));
  const recurring = useSubmitSchedule(draft, {
    reads,
    weeklyTransferInLeftCents,
    keepsStateInFlow: false,
  });

  function chooseSource(id: string) {
    transfer.setFromBankAccountId(id);
    const source = transfer.fromSelections.find(({ value }) => value === id);
    if (!source?.isBankAccount) draft.setInterval(SingleTransferScheduleInterval.OneTime);
  }

  return {
    schedule,
    transfer,
    draft,
    reads,
    canRecur,
    amountError: recurs ? draft.amountError : transfer.amountCentsError,
    availabilityText: recurs ? null : transfer.availableWithdrawMsg,
    duplicateError: recurs ? draft.isRecurringTransferDuplicateError : undefined,
    chooseSource,
    submit: recurs ? recurring.handleSubmit : transfer.handleSubmit,
    cancel: schedule && recurring.handleCancel,
  };
}

export type MoveFundsForm = ReturnType<typeof useMoveFundsForm>;
