import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { ScreenRegistry } from './ScreenRegistry';

export const bankAccountsScreens = {
  ManageBankAccounts: lazyComponent(() =>
    import('@/app/bank-accounts/manage-accounts/ManageAccounts').then((m) => m.ManageAccounts),
  ),
  LinkBankAccount: lazyComponent(() =>
    import('@/app/bank-accounts/link-bank/LinkBankAccount').then((m) => m.LinkBankAccount),
  ),
  LinkMicroDeposit: lazyComponent(() =>
    import('@/app/bank-accounts/micro-deposits/LinkMicroDeposit').then((m) => m.LinkMicroDeposit),
  ),
  VerifyDeposits: lazyComponent(() =>
    import('@/app/bank-accounts/verify-deposits/VerifyDeposits').then((m) => m.VerifyDeposits),
  ),
  Lockout: lazyComponent(() =>
    import('@/app/bank-accounts/verify-deposits/Lockout').then((m) => m.Lockout),
  ),
  LinkBankSuccess: lazyComponent(() =>
    import('@/app/bank-accounts/results/Success').then((m) => m.Success),
  ),
  PendingBankAccount: lazyComponent(() =>
    import('@/app/bank-accounts/results/PendingBankAccount').then((m) => m.PendingBankAccount),
  ),
  BankLinkError: lazyComponent(() =>
    import('@/app/bank-accounts/results/BankLinkError').then((m) => m.BankLinkError),
  ),
  BankError: lazyComponent(() =>
    import('@/app/bank-accounts/results/BankError').then((m) => m.BankError),
  ),
} satisfies ScreenRegistry;
