import { type PropsWithChildren, useState, useSyncExternalStore } from 'react';
import { createFlagService } from './createFlagService';
import { FeatureFlagContext } from './useFeatureFlag';

function useProvideFeatureFlag() {
  const [service] = useState(createFlagService);
  return useSyncExternalStore(service.subscribe, service.getSnapshot);
}

export function FeatureFlagProvider({ children }: PropsWithChildren) {
  const flags = useProvideFeatureFlag();
  return <FeatureFlagContext value={flags}>{children}</FeatureFlagContext>;
}
