import { createContext, use, useState, type ReactNode } from 'react';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { createApiClient, type ApiClient, type Connection } from './createApiClient';
import { createMountedQueries } from './mountedQueries';
import { useRequestDate } from './RequestDateProvider';
import { useFingerprint } from './useFingerprint';

/** A new client, which remembers nothing, replaces the last whenever a credential or the host changes. */
function useApiClient(connection: Connection) {
  const { setStartPageAccountSummaryRequestDate } = useRequestDate();
  const heldUserJwt = useStableCallback(() => connection.userJwt);
  const key = JSON.stringify(connection);
  const build = () => ({
    key,
    client: createApiClient(connection, heldUserJwt, setStartPageAccountSummaryRequestDate),
  });

  const [built, setBuilt] = useState(build);
  if (built.key !== key) setBuilt(build());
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
