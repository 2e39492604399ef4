import { createContext, use, useState, type ReactNode } from 'react';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import {
  createApiClient,
  createMemory,
  type ApiClient,
  type Connection,
  type Memory,
} from './createApiClient';
import { createMountedQueries } from './mountedQueries';
import { useRequestDate } from './RequestDateProvider';
import { useFingerprint } from './useFingerprint';

/**
 * A new client replaces the last whenever a credential or the host changes. It shares the memory of
 * those before it for as long as the user and the host stay the same.
 */
function useApiClient(connection: Connection) {
  const { setStartPageAccountSummaryRequestDate } = useRequestDate();
  const heldUserJwt = useStableCallback(() => connection.userJwt);
  const key = JSON.stringify(connection);
  const session = JSON.stringify([connection.url, connection.userJwt]);

  function build(last?: { session: string; memory: Memory }) {
    const memory = last?.session === session ? last.memory : createMemory();
    const onSummaryDate = setStartPageAccountSummaryRequestDate;
    const client = createApiClient(connection, memory, heldUserJwt, onSummaryDate);
    return { key, session, memory, client };
  }

  const [built, setBuilt] = useState(() => build());
  if (built.key !== key) setBuilt(build(built));
  return built.client;
}

interface Api {
  client: ApiClient;
  mountedQueries: ReturnType<typeof createMountedQueries>;
}

const ApiContext = createContext<Api | null>(null);

interface ApiClientWrapperProps {
  userJwt: string | null;
  consumerJwt: string | null;
  token: string | null;
  url: string | null;
  children: ReactNode;
}

export function ApiClientWrapper({
  userJwt,
  consumerJwt,
  token,
  url,
  children,
}: ApiClientWrapperProps) {
  const fingerprint = useFingerprint(url);
  const client = useApiClient({ userJwt, consumerJwt, apiToken: token, url, fingerprint });
  const [mountedQueries] = useState(createMountedQueries);

  return <ApiContext value={{ client, mountedQueries }}>{children}</ApiContext>;
}

export function useApi() {
  const api = use(ApiContext);
  if (!api) throw new Error('useApi must be used within an ApiClientWrapper');
  return api;
}
