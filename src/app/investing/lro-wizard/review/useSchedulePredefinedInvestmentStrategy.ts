import { SCHEDULE_PREDEFINED_INVESTMENT_STRATEGY } from '@/app/api/investments';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';

/** Buys a strategy's loans. The call rejects with a `RequestFailure`; send it through `useSubmitGuard`. */
export function useSchedulePredefinedInvestmentStrategy() {
  const { mutate, loading } = useApiMutation(SCHEDULE_PREDEFINED_INVESTMENT_STRATEGY, {
    report: 'generic',
    noPayloadMessage: 'Failed to schedule predefined investment strategy',
  });

  return { schedulePredefinedInvestmentStrategy: mutate, loading };
}
