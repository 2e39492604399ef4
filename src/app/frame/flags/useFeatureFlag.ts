import { createContext, use } from 'react';
import type { FeatureFlagContextValue } from './createFlagService';

export const FeatureFlagContext = createContext<FeatureFlagContextValue | null>(null);

export function useFeatureFlag() {
  const flags = use(FeatureFlagContext);
  if (!flags) throw new Error('useFeatureFlag must be used with a FeatureFlag Provider');
  return flags;
}
