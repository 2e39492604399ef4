import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Navigation } from '@/app/vocabulary';
import { push } from '@/platform/push';
import { useAccounts } from '../accounts/useAccounts';
import { useHasPassedPostLogin } from '../navigation/hasPassedPostLogin';
import { useInterruption } from '../navigation/interruptions';
import { rootNavigation } from '../navigation/rootNavigation';
import { useUserPreferences } from '../preferences/useUserPreferences';
import type { ChangePermission, PermissionState } from './usePermissionState';

/**
 * Asks the system, once for each sign-in, on behalf of a user who wants notifications but whose
 * device does not allow them. Returns the way to call that request off.
 */
export function useAutomaticPermissionRequest(
  wantsNotifications: boolean,
  permission: PermissionState,
  changePermission: ChangePermission,
) {
  const { hasDismissedSoftPrompt, setHasDismissedSoftPrompt } = useAccounts();
  const { userPreferencesLoaded, doNotSoftPromptPushNotificationsAgain } = useUserPreferences();
  const hasArrived = useHasPassedPostLogin();
  const isSpent = useRef(false);
  const [needsSettings, setNeedsSettings] = useState(false);

  useInterruption(needsSettings && !doNotSoftPromptPushNotificationsAgain, () =>
    rootNavigation.navigate(Navigation.SystemSettings),
  );

  const isDue =
    hasArrived &&
    wantsNotifications &&
    permission.permissionChecked &&
    !permission.hasNotificationPermission &&
    !permission.permissionRequested &&
    !hasDismissedSoftPrompt &&
    userPreferencesLoaded;

  const request = useEffectEvent(async () => {
    if (await push.hasPermission()) return;
    const canRequest = await push.canRequestPermission();
    changePermission({ permissionRequested: true, softPromptAllowed: false });
    setHasDismissedSoftPrompt(true);

    if (canRequest) {
      const granted = await push.requestPermission({ fallBackToSettings: false });
      if (granted) changePermission({ hasNotificationPermission: true, permissionDenied: false });
    } else {
      setNeedsSettings(true);
    }
  });

  useEffect(() => {
    if (!isDue || isSpent.current) return;
    isSpent.current = true;
    request().catch((error: unknown) => {
      console.log('error requesting the notification permission', error);
    });
  }, [isDue]);

  return function callOff() {
    isSpent.current = true;
    setNeedsSettings(false);
  };
}
