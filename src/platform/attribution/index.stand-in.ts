import { standIns } from '../stand-ins/handle';
import type { Attribution } from './types';

export const attribution: Attribution = {
  start: async (options) => standIns.record('attribution.start', options),
  setCustomerId: (id) => standIns.record('attribution.setCustomerId', id),
  logEvent: async (name, revenueDollars) =>
    standIns.record('attribution.logEvent', name, revenueDollars),
};
