import type { GetPortfolioPerformanceQuery } from '@/app/api/generated/operations';
import type { Account, StartPageAccountSummary, StrategyLoan } from '@/app/api/records';

interface AccountParams {
  /** The selected account when absent. */
  account?: Account | null;
}

interface PropertyDetailsParams {
  /** A loan that a strategy picked. Without one, `loanId` is loaded. */
  loan?: StrategyLoan;
  loanId?: string;
}

interface PortfolioDetailsParams {
  data: GetPortfolioPerformanceQuery;
  scrollToSection?: string;
}

export type DashboardParamList = {
  Dashboard: undefined;
  Portfolio: undefined;
  AccountTransactions: undefined;
  Earnings: undefined;
  Repayments: undefined;
  LroDashboard: undefined;
  LroPortfolio: undefined;
  LroInvestmentHistory: undefined;
  IndexDashboard: AccountParams | undefined;
  CorbelInvestmentHistory: AccountParams | undefined;
  Projection: { startPageAccountSummary?: StartPageAccountSummary | null } | undefined;
  PropertyDetails: PropertyDetailsParams;
  PortfolioDetails: PortfolioDetailsParams;
};
