import { useEffect, useEffectEvent } from 'react';
import { push } from '@/platform/push';
import { asRequestFailure } from '../requests/RequestFailure';
import { allCategories } from './pushSubscription';
import type { ChangePermission } from './usePermissionState';
import type { PushConfiguration } from './usePushConfiguration';

/** Creates the user's subscription record when there is none, and keeps it in line with the permission. */
export function useSubscriptionSync(
  configuration: PushConfiguration,
  isAssumingIdentity: boolean,
  changePermission: ChangePermission,
) {
  const {
    pushNotificationSubscriptionConfiguration: subscription,
    subscribedToPush,
    isAnswered,
    createPushConfiguration,
    updatePushConfiguration,
  } = configuration;

  function setAllCategories(on: boolean) {
    const input = { pushNotificationSubscriptionConfiguration: allCategories(on) };
    return updatePushConfiguration({ variables: { input } });
  }

  const create = useEffectEvent(() => {
    createPushConfiguration().catch((error: unknown) => {
      // The user may have signed out meanwhile.
      if (asRequestFailure(error).handled) return;
      console.log('error creating push notification configuration', error);
    });
  });

  // A failed read says nothing about whether the user has a record.
  const isMissing = isAnswered && !subscription;
  useEffect(() => {
    if (isMissing) create();
  }, [isMissing]);

  const followPermission = useEffectEvent((granted: boolean) => {
    changePermission({ permissionChecked: true });
    if (!subscription) return;
    changePermission({
      hasNotificationPermission: granted,
      permissionDenied: !granted,
      softPromptAllowed: false,
    });
    if (granted && subscribedToPush) return;
    // While a switch's own update is on its way this one is dropped, so the user's choice stands.
    setAllCategories(granted).catch((error: unknown) => {
      console.log('error updating push notification configuration', error);
    });
  });

  useEffect(() => {
    if (isAssumingIdentity) return;
    return push.onPermissionChange((granted) => followPermission(granted));
  }, [isAssumingIdentity]);

  function enableAllPushNotificationSubscriptions() {
    setAllCategories(true).then(
      () => changePermission({ softPromptAllowed: false }),
      (error: unknown) => console.log('error enabling push notifications', error),
    );
  }

  return {
    isAnswered,
    isSubscribed: subscribedToPush === true,
    enableAllPushNotificationSubscriptions,
  };
}
