import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import type { TypedDocumentString } from '@/app/api/generated/operations';
import { useApi } from '@/app/frame/client/ApiClientWrapper';

/** Lets a mutation reload this query, and the screen around it too if it `reloadsWithScreen`. */
export function useMountedQuery(
  document: TypedDocumentString<unknown, never>,
  refetch: () => Promise<unknown>,
  reloadsWithScreen = true,
) {
  const { mountedQueries } = useApi();
  const route = use(NavigationRouteContext);
  const screen = reloadsWithScreen ? route?.key : undefined;

  useEffect(
    () => mountedQueries.add({ document, screen, refetch }),
    [mountedQueries, document, screen, refetch],
  );
}
