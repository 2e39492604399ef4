import { useEffect, useState } from 'react';
import { removeHostValues, stored } from '@/app/frame/session/sessionStorage';
import { Host } from '@/app/vocabulary';
import { settings } from '@/platform/settings';
import { apiHost, apiToken } from './apiHost';

interface Backend {
  host: Host | null;
  url: string | null;
  token: string | null;
}

// Nothing can be sent until the stored host is read, so no request reaches the wrong backend.
const UNKNOWN_BACKEND: Backend = { host: null, url: null, token: null };

const defaultHost = () => (settings.ENV === 'deploy' ? Host.Production : Host.Staging);

function backendOf(host: Host, customHostName?: string | null): Backend {
  const token = apiToken(host, customHostName);
  if (token) return { host, token, url: apiHost(host, customHostName) };

  console.error(`The API token is missing for the host "${host}"`);
  return { ...UNKNOWN_BACKEND, host };
}

/** Null when the stored choice is one that this build cannot reach. */
async function chosenBackend() {
  const choice = await stored.host.read();
  if (!choice || choice === defaultHost()) return backendOf(defaultHost());

  const host = Object.values(Host).find((known) => known === choice);
  const backend = host && backendOf(host, await stored.customHostName.read());
  return backend?.url ? backend : null;
}

async function readBackend() {
  const chosen = await chosenBackend().catch((failure: unknown) =>
    console.warn('Unable to read the stored host', failure),
  );
  if (chosen) return chosen;

  // Nobody could get past the loading screen to choose again, so the app starts over on its own
  // host. The session goes first, because it belongs to the other one.
  await removeHostValues();
  await stored.host.write(null);
  return backendOf(defaultHost());
}

/** The chosen host with its endpoint and build token. `fetchHost` reads the stored choice again. */
export function useBackend() {
  const [backend, setBackend] = useState(UNKNOWN_BACKEND);

  useEffect(() => {
    void readBackend().then(setBackend);
  }, []);

  return { ...backend, fetchHost: () => readBackend().then(setBackend) };
}
