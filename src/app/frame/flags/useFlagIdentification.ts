import { useEffect } from 'react';
import { deviceIdentity } from './flagContext';
import { useFeatureFlag } from './useFeatureFlag';

const IDENTIFY_DELAY_MS = 200;

/**
 * Tells the flag service who is using this device. Without an argument the user is anonymous; with
 * one, it waits until both the e-mail address and the uuid are known.
 */
export function useFlagIdentification(user?: { email: string | null; uuid: string | null }) {
  const { updateDarklyClient } = useFeatureFlag();
  const email = user?.email;
  const uuid = user?.uuid;
  const isReady = !user || Boolean(email && uuid);

  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => {
      void deviceIdentity().then((device) => updateDarklyClient({ ...device, email, uuid }));
    }, IDENTIFY_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isReady, email, uuid, updateDarklyClient]);
}
