import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import type { TrackingPermission } from './types';

export const trackingPermission: TrackingPermission = {
  async request() {
    await requestTrackingPermissionsAsync();
  },
};
