import { useEffect, useReducer } from 'react';
import { device } from '@/platform/device';
import { push } from '@/platform/push';

export interface PermissionState {
  granted: boolean;
  denied: boolean;
  /** The system has granted the permission or has been asked for it. */
  requested: boolean;
  checked: boolean;
  /** The soft prompt has been neither answered nor made pointless since sign-in. */
  softPromptAllowed: boolean;
}

export type ChangePermission = (changes: Partial<PermissionState>) => void;

const UNCHECKED: PermissionState = {
  granted: false,
  denied: false,
  requested: false,
  checked: false,
  softPromptAllowed: true,
};

const merge = (state: PermissionState, changes: Partial<PermissionState>) => ({
  ...state,
  ...changes,
});

async function readPermission(): Promise<Partial<PermissionState>> {
  if (device.os === 'android') {
    const granted = await push.hasPermission();
    return granted ? { granted, requested: true, denied: false } : { granted };
  }
  const status = await push.iosPermission();
  if (status === 'granted') return { granted: true, requested: true, softPromptAllowed: false };
  return status === 'denied' ? { denied: true, softPromptAllowed: false } : {};
}

/** The device's notification permission as last learned. Staff devices are never asked. */
export function usePermissionState(isAssumingIdentity: boolean) {
  const [permission, changePermission] = useReducer(merge, UNCHECKED);

  useEffect(() => {
    if (isAssumingIdentity) return;
    readPermission().then(
      (found) => changePermission({ ...found, checked: true }),
      (error: unknown) => console.log('error reading the notification permission', error),
    );
  }, [isAssumingIdentity]);

  return [permission, changePermission] as const;
}
