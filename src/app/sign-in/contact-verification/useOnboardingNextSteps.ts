import { OnboardingNextStepsDocument } from '@/app/api/generated/operations';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

export function useOnboardingNextSteps() {
  const { data } = useApiQuery(OnboardingNextStepsDocument, { report: 'none' });

  return { onboardingNextSteps: data?.onboardingNextSteps ?? undefined };
}
