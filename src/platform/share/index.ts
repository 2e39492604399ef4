import { Share } from 'react-native';
import type { ShareSheet } from './types';

export const shareSheet: ShareSheet = {
  async open({ subject, ...content }) {
    const { action, activityType } = await Share.share(content, { subject });
    return { shared: action === Share.sharedAction, activityType: activityType ?? undefined };
  },
};
