import { ApolloProvider } from '@apollo/client/react';
import { useState, type ReactNode } from 'react';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { ActiveQueriesProvider } from './ActiveQueries';
import { createApiClient, type Connection } from './createApiClient';
import { useRequestDate } from './RequestDateProvider';
import { useFingerprint } from './useFingerprint';

/** A new client, which holds no answers, replaces the last whenever a credential or the host changes. */
function useApiClient(connection: Connection) {
  const { setStartPageAccountSummaryRequestDate } = useRequestDate();
  const heldUserJwt = useStableCallback(() => connection.userJwt);
  const key = JSON.stringify(connection);
  const build = () => ({
    key,
    client: createApiClient(connection, setStartPageAccountSummaryRequestDate, heldUserJwt),
  });

  const [built, setBuilt] = useState(build);
  if (built.key !== key) setBuilt(build());
  return built.client;
}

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

  return (
    <ApolloProvider client={client}>
      <ActiveQueriesProvider>{children}</ActiveQueriesProvider>
    </ApolloProvider>
  );
}
