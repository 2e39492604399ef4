import { useRef } from 'react';
import {
  CreatePushNotificationSubscriptionConfigurationDocument,
  PushNotificationSubscriptionConfigurationDocument,
  UpdatePushNotificationSubscriptionConfigurationDocument,
} from '@/app/api/generated/operations';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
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

/**
 * The kinds of notification that the user has asked the backend for. Every update writes all six, so
 * there is one copy of them: the provider's, which screens take from `useOneSignal`.
 */
export function usePushConfiguration() {
  const isUpdating = useRef(false);

  const { data, loading, failed, refetch, setData } = useApiQuery(
    PushNotificationSubscriptionConfigurationDocument,
    {
      keepsLastAnswer: true,
      onFailure: ({ cause }) =>
        console.log('error fetching push notification configuration', cause),
    },
  );
  const { mutate: create } = useApiMutation(
    CreatePushNotificationSubscriptionConfigurationDocument,
    {
      refetchQueries: [PushNotificationSubscriptionConfigurationDocument],
      noPayloadMessage: 'Failed to create push notification subscription configuration',
    },
  );
  const { mutate: update } = useApiMutation(
    UpdatePushNotificationSubscriptionConfigurationDocument,
    {
      noPayloadMessage: 'Failed to update push notification subscription configuration',
    },
  );

  const createPushConfiguration = useStableCallback(async () => {
    await create({ input: { pushNotificationSubscriptionConfiguration: allCategories(false) } });
  });

  async function save(variables: Update['variables']) {
    const { pushNotificationSubscriptionConfiguration: saved } = await update(variables);
    if (saved) setData(() => ({ pushNotificationSubscriptionConfigurationForCurrentUser: saved }));
    else await refetch();
  }

  const updatePushConfiguration = useStableCallback(async ({ variables }: Update) => {
    if (isUpdating.current) return;
    isUpdating.current = true;
    await save(variables).finally(() => (isUpdating.current = false));
  });

  const record = data?.pushNotificationSubscriptionConfigurationForCurrentUser;
  const subscription = record ? categoriesOf(record) : null;

  return {
    pushNotificationSubscriptionConfiguration: subscription,
    subscribedToPush: subscription && isSubscribed(subscription),
    /** The backend has said what it holds, be that nothing. */
    isAnswered: data !== undefined,
    pushNotificationSubscriptionConfigurationLoading: loading,
    /** The last read failed, so what is held may be out of date. */
    failed,
    refetchPushNotificationSubscriptionConfiguration: refetch,
    createPushConfiguration,
    /** Rejects with a `RequestFailure`. A call during another one is dropped. */
    updatePushConfiguration,
  };
}

export type PushConfiguration = ReturnType<typeof usePushConfiguration>;
