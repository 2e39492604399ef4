import { DarkFlag } from '@/app/vocabulary';
import { useFeatureFlag } from '../flags/useFeatureFlag';

/** The event params that tell whether new investors start with an automatic account. */
export function useAq3Params() {
  const { getBooleanFeatureFlag } = useFeatureFlag();
  return { aq3: JSON.stringify(getBooleanFeatureFlag(DarkFlag.IsAQ3DefaultAccountType)) };
}
