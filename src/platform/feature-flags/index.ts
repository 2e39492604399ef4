import {
  AutoEnvAttributes,
  BasicLogger,
  ReactNativeLDClient,
} from '@launchdarkly/react-native-client-sdk';
import type { FeatureFlags, FlagClient } from './types';

// The SDK's constructor throws on an empty key.
const keylessClient: FlagClient = {
  identify: () => Promise.resolve(),
  currentContext: () => undefined,
  evaluate: (_key, fallback) => ({ value: fallback, reason: null }),
  allFlags: () => ({}),
  track: () => undefined,
  onChange: () => () => undefined,
};

export const featureFlags: FeatureFlags = {
  createClient(mobileKey) {
    if (!mobileKey) return keylessClient;

    const client = new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Enabled, {
      logger: new BasicLogger({ level: 'none' }),
      withReasons: true,
      maxCachedContexts: 0,
      initialConnectionMode: 'streaming',
    });

    return {
      async identify(context) {
        await client.identify({ ...context });
      },
      currentContext: () => client.getContext(),
      evaluate(key, fallback) {
        const { value, reason } =
          typeof fallback === 'string'
            ? client.stringVariationDetail(key, fallback)
            : client.boolVariationDetail(key, fallback);
        return { value, reason };
      },
      allFlags: () => client.allFlags(),
      track: (name, data, metricValue) => client.track(name, data, metricValue),
      onChange(listener) {
        const handleChange = (_context: unknown, changedKeys: string[]) => listener(changedKeys);
        client.on('change', handleChange);
        return () => client.off('change', handleChange);
      },
    };
  },
};
