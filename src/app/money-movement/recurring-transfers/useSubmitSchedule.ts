import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { Navigation, NavigationState } from '@/app/vocabulary';
import { exceedsWeeklyAllowance } from '../targets/exceedsWeeklyAllowance';
import type { ScheduleDraft } from './useScheduleDraft';

interface SubmitOptions {
  weeklyTransferInLeftCents: number | null;
  /** The transfer flow picks its form by the navigation state, so inside it that must not change. */
  keepsStateInFlow: boolean;
}

/** Stores a schedule and moves on to its confirmation, through identity verification if need be. */
export function useSubmitSchedule(
  draft: Pick<ScheduleDraft, 'validRecord' | 'cancellationRecord'>,
  { weeklyTransferInLeftCents, keepsStateInFlow }: SubmitOptions,
) {
  const navigation = useAppNavigation();
  const { kycState, setStoredFundsTransfer } = useAccounts();
  const { setNavigationState, setIncludeKYCFlow } = useNavigationContext();
  const { canGoToNextStep, goToNextStep } = useFlow();

  function moveOn(fundsTransferParams: FundsTransferParams, needsKyc: boolean) {
    setStoredFundsTransfer(fundsTransferParams);
    if (needsKyc && !(canGoToNextStep && keepsStateInFlow)) {
      void setNavigationState(NavigationState.MoveFundsKYC);
    }

    // Outside a flow too: it is what brings the user back here after verification.
    setIncludeKYCFlow(needsKyc);
    if (canGoToNextStep) {
      goToNextStep();
    } else if (needsKyc) {
      navigation.navigate(Navigation.KycFlow);
    } else {
      navigation.navigate(Navigation.TransferConfirmation, { fundsTransferParams });
    }
  }

  function submitSchedule() {
    const record = draft.validRecord();
    const allowance = { kycState, weeklyTransferInLeftCents };
    if (record) moveOn(record, exceedsWeeklyAllowance(record.amountCents ?? 0, allowance));
  }

  return { submitSchedule, cancelSchedule: () => moveOn(draft.cancellationRecord(), false) };
}
