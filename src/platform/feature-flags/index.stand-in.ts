import { standIns } from '../stand-ins/handle';
import type { FeatureFlags, FlagContext } from './types';

export const featureFlags: FeatureFlags = {
  createClient(mobileKey) {
    standIns.record('featureFlags.createClient', mobileKey);
    let identified: FlagContext | undefined;

    return {
      async identify(context) {
        standIns.record('featureFlags.identify', context);
        identified = context;
      },
      currentContext: () => identified,
      evaluate(key, fallback) {
        const served = standIns.get('flags')[key];
        return typeof served === typeof fallback &&
          served !== undefined &&
          typeof served !== 'number'
          ? { value: served, reason: { kind: 'FALLTHROUGH' } }
          : { value: fallback, reason: { kind: 'ERROR' } };
      },
      allFlags: () => standIns.get('flags'),
      track: (name, data, metricValue) =>
        standIns.record('featureFlags.track', name, data, metricValue),
      onChange(listener) {
        let known = standIns.get('flags');
        return standIns.watch('flags', () => {
          const before = known;
          known = standIns.get('flags');
          listener(
            Object.keys({ ...before, ...known }).filter((key) => before[key] !== known[key]),
          );
        });
      },
    };
  },
};
