import { setBadgeCountAsync } from 'expo-notifications';
import type { AppBadge } from './types';

export const appBadge: AppBadge = {
  async clear() {
    await setBadgeCountAsync(0);
  },
};
