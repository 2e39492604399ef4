import { useEffect, useLayoutEffect, type ReactNode } from 'react';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { DarkFlag } from '@/app/vocabulary';
import { observability } from '@/platform/observability';
import type { ObservabilityConfiguration } from '@/platform/observability/types';
import { settings } from '@/platform/settings';

function configuration(): ObservabilityConfiguration {
  const { ENV: buildKind } = settings;
  const basic = {
    clientToken: settings.DATADOG_CLIENT_TOKEN,
    applicationId: settings.DATADOG_APPLICATION_ID,
    environment: 'production',
  };
  if (!buildKind) console.warn('Missing Datadog environment name');
  if (!buildKind || buildKind === 'test') return basic;

  return {
    ...basic,
    environment: buildKind === 'beta' || buildKind === 'deploy' ? 'production' : buildKind,
    site: 'US1',
    reportsNativeCrashes: true,
    firstPartyHosts: settings.DATADOG_FIRST_PARTY_HOSTS.split(/[\s,]+/).filter(Boolean),
  };
}

function warn(failure: unknown) {
  console.warn('Datadog failed to start', failure);
}

function useDatadog() {
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const replaysSessions = getBooleanFeatureFlag(DarkFlag.DataDogSessionReplayEnabled);

  // A layout effect, so that the service hears the first calls of the tree inside.
  useLayoutEffect(() => {
    if (settings.DATADOG_CLIENT_TOKEN) observability.start(configuration()).catch(warn);
    else console.warn('Missing Datadog client token');
  }, []);

  useEffect(() => {
    if (replaysSessions) observability.enableSessionReplay().catch(warn);
  }, [replaysSessions]);
}

export function DataDogWrapper({ children }: { children: ReactNode }) {
  useDatadog();
  return children;
}
