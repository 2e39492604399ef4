import { useAutoInvestorAccountConfiguration } from '@/app/frame/account-data/useAutoInvestorAccountConfiguration';
import { getInvestmentSummaries } from '@/app/frame/accounts/getInvestmentSummaries';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useIsAwaitingAccounts } from '@/app/frame/refresh/useIsAwaitingAccounts';
import type { SummaryFigures } from './summaryItems';
import { useRecentTransferSummary } from './useRecentTransferSummary';

interface SummaryOptions {
  accountSecureId: string | null;
  isAutomaticView: boolean;
}

/** The selected account's key figures: those of its loans, or those of a whole automatic account. */
export function useSummaryFigures({ accountSecureId, isAutomaticView }: SummaryOptions) {
  const { account, autoInvestorLoanCount } = useAccounts();
  const isAwaitingAccounts = useIsAwaitingAccounts();
  const settings = useAutoInvestorAccountConfiguration({
    accountSecureId: isAutomaticView ? accountSecureId : null,
  });
  const transfers = useRecentTransferSummary({ accountSecureId });

  const startPage = account?.startPageAccountSummary;
  const openLoans = getInvestmentSummaries(account).openLoanInvestmentsSummary;
  const figures: SummaryFigures = isAutomaticView
    ? {
        moneyAtWorkCents: startPage?.moneyAtWorkAmountCents,
        availableCents: startPage?.investableFundsAmountCents ?? 0,
        loanCount: autoInvestorLoanCount,
        annualizedReturn: startPage?.annualizedReturnOnClosedInvestments,
        cashTargetCents: settings.autoInvestorAccountConfig?.cashTarget,
        pendingTransferCents: transfers.recentTransferSummary?.pendingTransferCents,
      }
    : {
        moneyAtWorkCents: openLoans?.amountCents,
        loanCount: openLoans?.count,
        annualizedReturn: account?.summary?.repaidLoanInvestmentsSummary?.actualRateOfReturn,
      };

  return {
    figures: account ? figures : undefined,
    loading: isAwaitingAccounts || settings.loading || transfers.loading,
  };
}
