import { ONBOARDING_NEXT_STEPS } from '@/app/api/onboarding';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

export function useOnboardingNextSteps() {
  const { data, loading, failure, refetch } = useApiQuery(ONBOARDING_NEXT_STEPS, {
    report: 'none',
  });

  return {
    onboardingNextSteps: data?.onboardingNextSteps ?? undefined,
    loading,
    error: failure,
    refetch,
  };
}
