import { useEffect, useState } from 'react';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { DarkFlag } from '@/app/vocabulary';
import { device } from '@/platform/device';
import { errorReporter } from '@/platform/error-reporting';
import { fingerprint } from '@/platform/fingerprint';
import { keyValueStore } from '@/platform/key-value-store';

const SESSION_ID_KEY = 'seonSessionUuid';

export function clearSessionId() {
  return keyValueStore.remove(SESSION_ID_KEY);
}

async function sessionId() {
  const storedId = await keyValueStore.get(SESSION_ID_KEY);
  if (storedId) return storedId;

  const id = device.randomUuid();
  await keyValueStore.set(SESSION_ID_KEY, id);
  return id;
}

async function obtainFingerprint() {
  try {
    return await fingerprint.obtain(await sessionId());
  } catch (failure) {
    if (failure instanceof Error) {
      console.warn(failure.message);
      errorReporter.error(failure, { screen: 'AuthContext' });
    }
    return null;
  }
}

/** The device's fingerprint, obtained anew for each endpoint. Once held it is never dropped. */
export function useFingerprint(url: string | null) {
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const isWanted = getBooleanFeatureFlag(DarkFlag.ShouldMobileObtainSeonFingerprint);
  const [held, setHeld] = useState<string | null>(null);

  useEffect(() => {
    if (!isWanted || !url) return;
    void obtainFingerprint().then((obtained) => setHeld((last) => obtained || last));
  }, [isWanted, url]);

  return held;
}
