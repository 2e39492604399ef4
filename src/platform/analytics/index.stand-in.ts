import { standIns } from '../stand-ins/handle';
import type { Analytics } from './types';

export const analytics: Analytics = {
  logEvent: async (name, params) => standIns.record('analytics.logEvent', name, params),
  logScreenView: async (screenName) => standIns.record('analytics.logScreenView', screenName),
};
