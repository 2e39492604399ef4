import { useState } from 'react';
import { useFeatureFlag } from '../flags/useFeatureFlag';
import { createAnalytics } from './createAnalytics';
import { isDevelopmentBuild } from './isDevelopmentBuild';

/** The functions stay the same for the caller's whole life, so an effect may depend on them. */
export function useAnalytics() {
  const flags = useFeatureFlag();
  const [analytics] = useState(() => createAnalytics(flags, isDevelopmentBuild));
  return analytics;
}
