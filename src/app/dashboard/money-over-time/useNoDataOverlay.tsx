/*
 * Decides whether the chart counts as having no data, what it then says and whether a press starts
 * an investment. The account's state comes from useAccounts and the amount from
 * useInvestableFundsAmountCents. MoneyOverTimeChart spreads the result into the line chart's
 * props.
 */
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { wholeDollars } from '@/app/ui/format/wholeDollars';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, Navigation, strings } from '@/app/vocabulary';
import { useInvestableFundsAmountCents } from '../invest-cta/useInvestableFundsAmountCents';

const copy = strings.LINE_CHART;

/** What the chart says when it has nothing to show, and where a press on that leads. */
export function useNoDataOverlay(noTransactions: boolean) {
  const navigation = useAppNavigation();
  const {
    account,
    isActiveInvestorOnly,
    hasActiveOrRepaidInvestments,
    hasPendingFundsTransfers,
    hasPendingPurchaseOrders,
    pendingScheduledPredefinedInvestmentStrategyCents: scheduledCents,
    setSelectedAccountId,
  } = useAccounts();
  const { investableFundsAmountCents: fundsCents } = useInvestableFundsAmountCents(account);

  // The first match wins: a scheduled amount outranks a pending transfer, which outranks a balance
  // of 0.
  function message() {
    if ((scheduledCents ?? 0) > 0) return copy.PENDING_FUNDS_TRANSFER_SCHEDULED_TO_INVEST;
    if (hasPendingFundsTransfers) return copy.NO_DATA_PENDING_TRANSFER;
    if (fundsCents === 0) return copy.NO_DATA;

    return formatString(
      copy.NO_DATA_FUNDS_POSTED,
      wholeDollars(fundsCents),
      <CustomText noContainer underline defaultLineHeight maxFontSizeMultiplier={1.4}>
        {copy.INVEST_NOW}
      </CustomText>,
    );
  }

  function investNow() {
    // The amount is this account's, so the wizard must invest from it and from no other.
    setSelectedAccountId(account?.id);
    navigation.navigate(Navigation.ChooseAmount, { availableBalanceCents: fundsCents });
  }

  // Everyone else gets the bare flag, with no message or press from here.
  if (!isActiveInvestorOnly) return { noData: noTransactions };
  // Even a repaid investment is enough to keep the overlay away, whatever noTransactions says.
  if (hasActiveOrRepaidInvestments) return { noData: false };
  // A pending purchase order takes away the press but leaves the message.
  return {
    noData: noTransactions,
    noDataMessage: message(),
    noDataOnPress: fundsCents !== 0 && !hasPendingPurchaseOrders ? investNow : undefined,
  };
}
