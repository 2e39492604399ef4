import { strings } from '@/app/vocabulary';

const { TOOLTIP } = strings;

const term = (title: string, description: string) => ({ title, description });

/** The explanations that several screens offer. */
export const TERMS = {
  moneyAtWork: term(TOOLTIP.MONEY_AT_WORK_TITLE, TOOLTIP.MONEY_AT_WORK_DESCRIPTION),
  netEarnings: term(TOOLTIP.NET_EARNINGS_TITLE, TOOLTIP.NET_EARNINGS_DESCRIPTION),
  pendingTransfer: term(TOOLTIP.PENDING_TRANSFER_TITLE, TOOLTIP.PENDING_TRANSFER_DESCRIPTION),
  cashTarget: term(TOOLTIP.CASH_TARGET_TITLE, TOOLTIP.CASH_TARGET_DESCRIPTION),
  available: term(TOOLTIP.AVAILABLE_TO_INVEST_TITLE, TOOLTIP.AVAILABLE_TO_INVEST_DESCRIPTION),
  totalLoans: term(TOOLTIP.TOTAL_LOANS_TITLE, TOOLTIP.TOTAL_LOANS_DESCRIPTION),
  annualizedReturn: term(
    TOOLTIP.ANNUALIZED_RETURN_TITLE,
    TOOLTIP.AVERAGE_REPAYMENT_RETURN_INTEREST_DESCRIPTION,
  ),
};
