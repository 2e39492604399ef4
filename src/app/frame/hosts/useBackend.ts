import { useEffect, useState } from 'react';
import { AsyncStorageKey, Host } from '@/app/vocabulary';
import { keyValueStore } from '@/platform/key-value-store';
import { settings } from '@/platform/settings';
import { apiHost, apiToken } from './apiHost';

interface Backend {
  host: Host | null;
  url: string | null;
  token: string | null;
}

// Nothing can be sent until the stored host is read, so no request reaches the wrong backend.
const UNKNOWN_BACKEND: Backend = { host: null, url: null, token: null };

function readOrNothing(key: AsyncStorageKey) {
  return keyValueStore.get(key).catch((failure: unknown) => {
    console.warn(`Unable to read "${key}"`, failure);
    return null;
  });
}

async function readBackend(): Promise<Backend> {
  const storedHost = await readOrNothing(AsyncStorageKey.Host);
  const customHostName = await readOrNothing(AsyncStorageKey.CustomHostName);
  const host =
    Object.values(Host).find((known) => known === storedHost) ??
    (settings.ENV === 'deploy' ? Host.Production : Host.Staging);

  const token = apiToken(host, customHostName);
  if (token) return { host, token, url: apiHost(host, customHostName) };

  console.error(`The API token is missing for the host "${host}"`);
  return { ...UNKNOWN_BACKEND, host };
}

/** The chosen host with its endpoint and build token. `fetchHost` reads the stored choice again. */
export function useBackend() {
  const [backend, setBackend] = useState(UNKNOWN_BACKEND);

  useEffect(() => {
    void readBackend().then(setBackend);
  }, []);

  return { ...backend, fetchHost: () => readBackend().then(setBackend) };
}
