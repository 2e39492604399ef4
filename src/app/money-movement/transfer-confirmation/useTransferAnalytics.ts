import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { AccountTypeName, AffiliateEventName, AnalyticsEvent } from '@/app/vocabulary';

const { Investor, InvestorAuto } = AccountTypeName;

function completionEvent(transfer: FundsTransferParams) {
  if (!transfer.isInternalTransfer) {
    return transfer.isWithdraw
      ? AnalyticsEvent.WithdrawalCompleted
      : AnalyticsEvent.DepositCompleted;
  }
  const { fromAccountType: from, toAccountType: to } = transfer;
  if (from === InvestorAuto && to === Investor) {
    return AnalyticsEvent.AQ3toAQ2AccountTransferCompleted;
  }
  if (from === Investor && to === InvestorAuto) {
    return AnalyticsEvent.AQ2ToAQ3AccountTransferCompleted;
  }
  return undefined;
}

/** Reports a one-time transfer that the backend has accepted. */
export function useTransferAnalytics() {
  const { sendMonetaryEvent } = useAnalytics();
  const { sendAffiliateEvent } = useAffiliateEvent();

  return (transfer: FundsTransferParams) => {
    const { amountCents = 0 } = transfer;
    const event = completionEvent(transfer);

    sendMonetaryEvent(AnalyticsEvent.FundsTransferSubmission, amountCents);
    if (event) sendMonetaryEvent(event, amountCents);
    if (event === AnalyticsEvent.DepositCompleted) {
      void sendAffiliateEvent(AffiliateEventName.ExternalTransferInitiatedExistingUser, {
        amountCents,
      });
    }
  };
}
