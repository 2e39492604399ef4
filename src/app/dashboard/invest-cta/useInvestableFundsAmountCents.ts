import type { Account } from '@/app/api/records';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { AccountTypeName, DarkFlag } from '@/app/vocabulary';

/** Deposits on their way count only where they may be invested, and are not spoken for already. */
export function useInvestableFundsAmountCents(account: Account | null | undefined) {
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const balance = account?.investorBalanceInformation;
  const countsPendingFunds =
    getBooleanFeatureFlag(DarkFlag.CanInvestPendingFunds) &&
    account?.type === AccountTypeName.Investor &&
    (balance?.pendingScheduledPredefinedInvestmentStrategyCents ?? 0) <= 0;

  const cents = countsPendingFunds
    ? balance?.investibleBalanceCentsWithPendingTransfersIn
    : balance?.investibleBalanceCents;
  return { investableFundsAmountCents: cents ?? 0 };
}
