import { type PropsWithChildren, useState, useSyncExternalStore } from 'react';
import { createFlagService } from './createFlagService';
import { FeatureFlagContext } from './useFeatureFlag';

export function FeatureFlagProvider({ children }: PropsWithChildren) {
  const [service] = useState(createFlagService);
  const flags = useSyncExternalStore(service.subscribe, service.getSnapshot);

  return <FeatureFlagContext value={flags}>{children}</FeatureFlagContext>;
}
