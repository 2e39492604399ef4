import { standIns } from '../stand-ins/handle';
import type { TrackingPermission } from './types';

export const trackingPermission: TrackingPermission = {
  request: async () => standIns.record('trackingPermission.request'),
};
