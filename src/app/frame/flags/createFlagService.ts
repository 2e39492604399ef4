import { errorReporter } from '@/platform/error-reporting';
import { featureFlags } from '@/platform/feature-flags';
import { settings } from '@/platform/settings';
import { createFlagGetters } from './createFlagGetters';
import { flagContext, type FlagIdentity } from './flagContext';

interface FlagStatus {
  /** Every flag that the service holds. Absent until an identification has succeeded. */
  darkFlags?: Record<string, unknown>;
  loading: boolean;
}

function mobileKey() {
  if (settings.ENV === 'adhoc') return settings.LAUNCH_DARKLY_STAGING_KEY;
  if (settings.ENV === 'local') return settings.LAUNCH_DARKLY_TEST_KEY;
  return settings.LAUNCH_DARKLY_PRODUCTION_KEY;
}

/** The app's one flag client, as a store that React can subscribe to. */
export function createFlagService() {
  const client = featureFlags.createClient(mobileKey());
  const watchers = new Set<() => void>();

  const actions = {
    trackMetric: (name: string, data?: unknown, metricValue?: number) =>
      client.track(name, data, metricValue),
    trackNumericMetric: (name: string, metricValue: number) =>
      client.track(name, undefined, metricValue),
    updateDarklyClient,
  };

  // The getters are made anew with each snapshot: compiled components read a flag again only when
  // its getter has changed.
  const snapshotOf = (status: FlagStatus) => ({
    ...status,
    ...actions,
    ...createFlagGetters(client),
  });
  let snapshot = snapshotOf({ loading: true });

  function publish(changes: Partial<FlagStatus>) {
    snapshot = snapshotOf({ ...snapshot, ...changes });
    watchers.forEach((watcher) => watcher());
  }

  async function updateDarklyClient(identity: FlagIdentity): Promise<void> {
    if (!snapshot.loading) publish({ loading: true });
    if (!settings.LAUNCH_DARKLY_PRODUCTION_KEY) {
      console.log('** missing prod key **');
      return;
    }
    const context = flagContext(identity);
    if (!context) return;

    try {
      await client.identify(context);
      publish({ darkFlags: client.allFlags(), loading: false });
    } catch (error) {
      errorReporter.error('LaunchDarkly failed to identify', { error, context });
      publish({ loading: false });
    }
  }

  return {
    getSnapshot: () => snapshot,
    subscribe: (watcher: () => void) => {
      watchers.add(watcher);
      const stopListening = client.onChange(() =>
        publish({ darkFlags: snapshot.darkFlags && client.allFlags() }),
      );
      return () => {
        watchers.delete(watcher);
        stopListening();
      };
    },
  };
}

export type FeatureFlagContextValue = ReturnType<
  ReturnType<typeof createFlagService>['getSnapshot']
>;
