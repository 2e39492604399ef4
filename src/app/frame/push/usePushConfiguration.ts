import { useRef, useState } from 'react';
import {
  CREATE_PUSH_NOTIFICATION_CONFIG,
  PUSH_NOTIFICATION_CONFIG,
  UPDATE_PUSH_NOTIFICATION_CONFIG,
} from '@/app/api/appServices';
import type { PushNotificationSubscriptionConfiguration } from '@/app/api/records';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { failureText } from '../requests/failureText';
import { useApiMutation } from '../requests/useApiMutation';
import { useApiQuery } from '../requests/useApiQuery';
import {
  allCategories,
  categoriesOf,
  isSubscribed,
  type PushSubscription,
} from './pushSubscription';

interface Update {
  variables: { input: { pushNotificationSubscriptionConfiguration: PushSubscription } };
}

/** The kinds of notification that the user has asked the backend for. */
export function usePushConfiguration() {
  // What an update answered. It stands in until the query has caught up.
  const [justSaved, setJustSaved] = useState<PushNotificationSubscriptionConfiguration | null>(
    null,
  );
  const isUpdating = useRef(false);

  const { data, loading, failure, refetch } = useApiQuery(PUSH_NOTIFICATION_CONFIG, {
    fetchPolicy: 'cache-and-network',
    onData: () => setJustSaved(null),
    onFailure: ({ cause }) => console.log('error fetching push notification configuration', cause),
  });
  const { mutate: create } = useApiMutation(CREATE_PUSH_NOTIFICATION_CONFIG, {
    refetchQueries: [PUSH_NOTIFICATION_CONFIG],
    noPayloadMessage: 'Failed to create push notification subscription configuration',
  });
  const { mutate: update } = useApiMutation(UPDATE_PUSH_NOTIFICATION_CONFIG, {
    refetchQueries: [PUSH_NOTIFICATION_CONFIG],
    noPayloadMessage: 'Failed to update push notification subscription configuration',
  });

  const createPushConfiguration = useStableCallback(async () => {
    await create({ input: { pushNotificationSubscriptionConfiguration: allCategories(false) } });
  });

  const updatePushConfiguration = useStableCallback(async ({ variables }: Update) => {
    if (isUpdating.current) return;
    isUpdating.current = true;
    const payload = await update(variables).finally(() => (isUpdating.current = false));
    setJustSaved(payload.pushNotificationSubscriptionConfiguration);
  });

  const record = justSaved ?? data?.pushNotificationSubscriptionConfigurationForCurrentUser;
  const subscription = record ? categoriesOf(record) : null;

  return {
    pushNotificationSubscriptionConfiguration: subscription,
    subscribedToPush: subscription && isSubscribed(subscription),
    /** The backend has said what it holds, be that nothing. */
    isAnswered: data !== undefined,
    pushNotificationSubscriptionConfigurationLoading: loading,
    pushNotificationSubscriptionConfigurationError: failureText(failure),
    refetchPushNotificationSubscriptionConfiguration: refetch,
    createPushConfiguration,
    /** Rejects with a `RequestFailure`. A call during another one is dropped. */
    updatePushConfiguration,
  };
}
