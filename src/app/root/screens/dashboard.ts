import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { ScreenRegistry } from './ScreenRegistry';

export const dashboardScreens = {
  Dashboard: lazyComponent(() => import('@/app/dashboard/home/Dashboard').then((m) => m.Dashboard)),
  AccountTransactions: lazyComponent(() =>
    import('@/app/dashboard/transactions/AccountTransactions').then((m) => m.AccountTransactions),
  ),
} satisfies ScreenRegistry;
