import {
  AccountsDocument,
  SchedulePredefinedInvestmentStrategyDocument,
} from '@/app/api/generated/operations';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';

/** Buys a strategy's loans. The call rejects with a `RequestFailure`; send it through `useSubmitGuard`. */
export function useSchedulePredefinedInvestmentStrategy() {
  const { mutate, loading } = useApiMutation(SchedulePredefinedInvestmentStrategyDocument, {
    report: 'generic',
    recheckQueries: [AccountsDocument],
    noPayloadMessage: 'Failed to schedule predefined investment strategy',
  });

  return { schedulePredefinedInvestmentStrategy: mutate, loading };
}
