import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { Navigation, NavigationState } from '@/app/vocabulary';
import { exceedsWeeklyAllowance } from '../targets/exceedsWeeklyAllowance';
import { whenKnown, type FormRead } from '../transfer-form/formReads';
import { useLeaveTransferForm } from '../transfer-form/useLeaveTransferForm';
import type { ScheduleDraft } from './useScheduleDraft';

interface SubmitOptions {
  reads: FormRead;
  weeklyTransferInLeftCents: number | null;
  /** The transfer flow picks its form by the navigation state, so inside it that must not change. */
  keepsStateInFlow: boolean;
}

/** What the Continue button and the cancel link of a schedule's form do. */
export function useSubmitSchedule(
  draft: Pick<ScheduleDraft, 'validRecord' | 'cancellationRecord'>,
  { reads, weeklyTransferInLeftCents, keepsStateInFlow }: SubmitOptions,
) {
  const { kycState } = useAccounts();
  const { setNavigationState } = useNavigationContext();
  const { canGoToNextStep } = useFlow();
  const leaveForm = useLeaveTransferForm(Navigation.KycFlow);

  function handleSubmitForm(record: FundsTransferParams) {
    const allowance = { kycState, weeklyTransferInLeftCents };
    const needsKyc = exceedsWeeklyAllowance(record.amountCents ?? 0, allowance);

    if (needsKyc && !(canGoToNextStep && keepsStateInFlow)) {
      void setNavigationState(NavigationState.MoveFundsKYC);
    }
    leaveForm(record, { needsKyc });
  }

  function handleSubmit() {
    const record = draft.validRecord();
    if (record) handleSubmitForm(record);
  }

  const handleCancel = () => leaveForm(draft.cancellationRecord(), { needsKyc: false });

  return { handleSubmit: whenKnown(reads, handleSubmit), handleCancel };
}
