import type { Account, User } from '@/app/api/records';
import { getInvestorAccount } from './accountKinds';
import { accountListFields } from './accountListFields';
import { selectionFields } from './selectionFields';
import { userFields } from './userFields';

const NO_ACCOUNTS: Account[] = [];

/**
 * A hook only so that the compiler keeps each group of fields, and the lists in it, until that
 * group's own inputs change.
 */
export function useAccountFields(
  user: User | null,
  selectedAccountId: string | null,
  hasOtherAccounts: boolean,
) {
  'use memo';
  const accounts = user?.myAccounts ?? NO_ACCOUNTS;
  const profile = userFields(user);
  const list = accountListFields(accounts);
  const selection = selectionFields(accounts, selectedAccountId);

  const isActiveInvestorOnboarding =
    !selection.pendingScheduledPredefinedInvestmentStrategyCents &&
    !profile.hasPostedFundsTransfers &&
    !profile.hasPendingPurchaseOrders &&
    !profile.hasActiveOrRepaidInvestments &&
    getInvestorAccount(accounts) !== null &&
    !list.autoInvestorAccount &&
    !hasOtherAccounts;

  return {
    ...profile,
    ...list,
    ...selection,
    isActiveInvestorOnboarding,
    /**
     * The first investment is still to be asked for. Whoever has deposited by themselves is not asked,
     * as they would pay the same money again.
     */
    mustOnboard:
      profile.isOnboarding && accounts.every((account) => account.isFirstFundsTransfer !== false),
  };
}

export type AccountFields = ReturnType<typeof useAccountFields>;
