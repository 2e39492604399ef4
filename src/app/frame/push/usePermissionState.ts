import { useEffect, useReducer } from 'react';
import { device } from '@/platform/device';
import { push } from '@/platform/push';

export interface PermissionState {
  hasNotificationPermission: boolean;
  permissionDenied: boolean;
  /** The system has granted the permission or has been asked for it. */
  permissionRequested: boolean;
  permissionChecked: boolean;
  /** The soft prompt has been neither answered nor made pointless since sign-in. */
  softPromptAllowed: boolean;
}

export type ChangePermission = (changes: Partial<PermissionState>) => void;

const UNCHECKED: PermissionState = {
  hasNotificationPermission: false,
  permissionDenied: false,
  permissionRequested: false,
  permissionChecked: false,
  softPromptAllowed: true,
};

const merge = (state: PermissionState, changes: Partial<PermissionState>) => ({
  ...state,
  ...changes,
});

const GRANTED = {
  hasNotificationPermission: true,
  permissionRequested: true,
  permissionDenied: false,
};

async function readPermission(): Promise<Partial<PermissionState>> {
  if (device.os === 'android') {
    return (await push.hasPermission()) ? GRANTED : { hasNotificationPermission: false };
  }
  const status = await push.iosPermission();
  if (status === 'granted') return { ...GRANTED, softPromptAllowed: false };
  return status === 'denied' ? { permissionDenied: true, softPromptAllowed: false } : {};
}

/** The device's notification permission as last learned. Staff devices are never asked. */
export function usePermissionState(isAssumingIdentity: boolean) {
  const [permission, changePermission] = useReducer(merge, UNCHECKED);

  useEffect(() => {
    if (isAssumingIdentity) return;
    readPermission().then(
      (found) => changePermission({ ...found, permissionChecked: true }),
      (error: unknown) => console.log('error reading the notification permission', error),
    );
  }, [isAssumingIdentity]);

  return [permission, changePermission] as const;
}
