import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { ScreenRegistry } from './ScreenRegistry';

export const dashboardScreens = {
  Dashboard: lazyComponent(() => import('@/app/dashboard/home/Dashboard').then((m) => m.Dashboard)),
  AccountTransactions: lazyComponent(() =>
    import('@/app/dashboard/transactions/AccountTransactions').then((m) => m.AccountTransactions),
  ),
  LroDashboard: lazyComponent(() =>
    import('@/app/dashboard/lro-dashboard/LroDashboard').then((m) => m.LroDashboard),
  ),
  LroPortfolio: lazyComponent(() =>
    import('@/app/dashboard/portfolio/LroPortfolio').then((m) => m.LroPortfolio),
  ),
  LroInvestmentHistory: lazyComponent(() =>
    import('@/app/dashboard/investment-history/LroInvestmentHistory').then(
      (m) => m.LroInvestmentHistory,
    ),
  ),
  IndexDashboard: lazyComponent(() =>
    import('@/app/dashboard/index-dashboard/IndexDashboard').then((m) => m.IndexDashboard),
  ),
  CorbelInvestmentHistory: lazyComponent(() =>
    import('@/app/dashboard/investment-history/CorbelHistory').then((m) => m.CorbelHistory),
  ),
  Portfolio: lazyComponent(() =>
    import('@/app/dashboard/portfolio/Portfolio').then((m) => m.Portfolio),
  ),
  PortfolioDetails: lazyComponent(() =>
    import('@/app/dashboard/portfolio-details/PortfolioDetails').then((m) => m.PortfolioDetails),
  ),
  Earnings: lazyComponent(() =>
    import('@/app/dashboard/earnings/Earnings').then((m) => m.Earnings),
  ),
  Repayments: lazyComponent(() =>
    import('@/app/dashboard/repayment-history/Repayments').then((m) => m.Repayments),
  ),
  Projection: lazyComponent(() =>
    import('@/app/dashboard/projection/Projection').then((m) => m.Projection),
  ),
  PropertyDetails: lazyComponent(() =>
    import('@/app/dashboard/loan-details/PropertyDetails').then((m) => m.PropertyDetails),
  ),
} satisfies ScreenRegistry;
