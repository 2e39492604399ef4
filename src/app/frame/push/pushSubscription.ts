import type { PushNotificationCategory } from '@/app/vocabulary';

export type PushSubscription = Record<PushNotificationCategory, boolean>;

export function allCategories(on: boolean): PushSubscription {
  return {
    subscribedToNews: on,
    subscribedToSummaries: on,
    subscribedToBonuses: on,
    subscribedToTransfers: on,
    subscribedToErrors: on,
    subscribedToMilestones: on,
  };
}

/** The record's six categories and nothing else, as an update sends them. */
export function categoriesOf(
  record: Partial<Record<PushNotificationCategory, boolean | null>>,
): PushSubscription {
  return {
    subscribedToNews: Boolean(record.subscribedToNews),
    subscribedToSummaries: Boolean(record.subscribedToSummaries),
    subscribedToBonuses: Boolean(record.subscribedToBonuses),
    subscribedToTransfers: Boolean(record.subscribedToTransfers),
    subscribedToErrors: Boolean(record.subscribedToErrors),
    subscribedToMilestones: Boolean(record.subscribedToMilestones),
  };
}

/** Milestones alone do not count as a subscription. */
export function isSubscribed(subscription: PushSubscription) {
  return Object.values({ ...subscription, subscribedToMilestones: false }).some(Boolean);
}
