import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { Navigation, NavigationState, SingleTransferScheduleInterval } from '@/app/vocabulary';
import { useSubmitOneTimeTransfer } from '../one-time-transfer/useSubmitOneTimeTransfer';
import { useTransferFunds } from '../one-time-transfer/useTransferFunds';
import { editedSchedule } from '../recurring-transfers/editedSchedule';
import { sidesOfSchedule } from '../recurring-transfers/scheduleSides';
import { useScheduleDraft } from '../recurring-transfers/useScheduleDraft';
import { useSubmitSchedule } from '../recurring-transfers/useSubmitSchedule';
import { isRecurring } from '../schedules/scheduleDays';

/** One form for both kinds of transfer. The frequency decides whose rules check it. */
export function useMoveFundsForm() {
  const params = useRouteParams(Navigation.MoveFunds);
  const schedule = editedSchedule(params);
  const { storedFundsTransfer, weeklyTransferInLeftCents } = useAccounts();
  const { setNavigationState } = useNavigationContext();

  const transfer = useTransferFunds({
    handleTransferConfirmationData: useSubmitOneTimeTransfer({
      onKycNeeded: () => setNavigationState(NavigationState.MoveFundsKYC),
    }),
    initialAmountCents: params.initialAmountCents,
    fundsTransferParams: schedule
      ? { amountCents: schedule.amountCents ?? undefined }
      : storedFundsTransfer,
  });
  const { fromSelection, toSelection } = schedule ? sidesOfSchedule(schedule) : transfer;
  const { amountCents } = transfer;
  const draft = useScheduleDraft({ amountCents, fromSelection, toSelection, schedule });
  const { submitSchedule, cancelSchedule } = useSubmitSchedule(draft, {
    weeklyTransferInLeftCents,
    keepsStateInFlow: false,
  });

  const canRecur = Boolean(schedule ?? transfer.fromSelection?.isBankAccount);
  const recurs = Boolean(schedule) || (canRecur && isRecurring(draft.interval));

  function chooseSource(id: string) {
    transfer.setFromBankAccountId(id);
    const source = transfer.fromSelections.find(({ value }) => value === id);
    if (!source?.isBankAccount) draft.setInterval(SingleTransferScheduleInterval.OneTime);
  }

  return {
    schedule,
    transfer,
    draft,
    canRecur,
    amountError: recurs ? draft.amountError : transfer.amountCentsError,
    availabilityText: recurs ? null : transfer.availableWithdrawMsg,
    duplicateError: recurs ? draft.duplicateError : undefined,
    chooseSource,
    submit: recurs ? submitSchedule : transfer.handleSubmit,
    cancel: schedule && cancelSchedule,
  };
}

export type MoveFundsForm = ReturnType<typeof useMoveFundsForm>;
