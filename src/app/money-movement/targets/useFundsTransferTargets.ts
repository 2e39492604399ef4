import { FundsTransferTargetsDocument } from '@/app/api/generated/operations';
import type { FundsTransferTarget } from '@/app/api/records';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { useAskAgainOnFocus } from '@/app/frame/requests/useAskAgainOnFocus';
import { BankAccountState } from '@/app/vocabulary';

// A broken bank stays on offer, but whatever it should pay for is refused.
const isWorkingBank = ({ external, fromBankAccount: bank }: FundsTransferTarget) =>
  external && bank && bank.state !== BankAccountState.Broken;

/**
 * Where the user's money may come from, where it may go, and how much of it. Every screen asks
 * afresh, so its limits are those of the moment it opened.
 */
export function useFundsTransferTargets() {
  const { data, loading, failure, refetch } = useApiQuery(FundsTransferTargetsDocument, {
    report: 'none',
  });
  const fundsTransferTargets = data?.fundsTransferTargets ?? undefined;
  const hasBank = fundsTransferTargets?.some(isWorkingBank) ?? false;
  const lacksBank = fundsTransferTargets !== undefined && !hasBank;

  // Meanwhile a bank may have been linked on another screen, or become active.
  useAskAgainOnFocus(lacksBank, refetch);

  return {
    fundsTransferTargets,
    /** None of the user's banks can pay, so they must be led to link or mend one. */
    lacksBank,
    /** Loading, with no bank to choose yet. */
    loading: loading && !hasBank,
    error: failure,
    refetch,
  };
}
