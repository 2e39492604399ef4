import { DarkFlag } from '@/app/vocabulary';
import { errorReporter } from '@/platform/error-reporting';
import type { FlagClient } from '@/platform/feature-flags/types';
import { settings } from '@/platform/settings';
import { darkFlagDefaults } from './darkFlagDefaults';

export function createFlagGetters(client: FlagClient) {
  return {
    getBooleanFeatureFlag: (flag: DarkFlag): boolean => {
      const { value, reason } = client.evaluate(flag, darkFlagDefaults[flag]);
      if (typeof value === 'string') {
        throw new Error(
          'string flag evaluated with getBooleanFeatureFlag.  use getStringFeatureFlag instead',
        );
      }
      if (flag === DarkFlag.EnableReitv2Investment && !value && settings.ENV === 'deploy') {
        errorReporter.info(`${flag}: ${value}`, {
          reason: JSON.stringify(reason),
          context: client.currentContext(),
        });
      }
      return value;
    },

    getStringFeatureFlag: (flag: DarkFlag): string => {
      const { value } = client.evaluate(flag, darkFlagDefaults[flag]);
      if (typeof value !== 'string') {
        throw new Error(
          'boolean flag evaluated with getStringFeatureFlag.  use getBooleanFeatureFlag instead',
        );
      }
      return value;
    },
  };
}
