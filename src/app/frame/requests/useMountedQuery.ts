import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import type { AnyDocument } from '@/app/frame/client/createApiClient';

/** Lets a mutation reload this query, and the screen around it too if it `reloadsWithScreen`. */
export function useMountedQuery(
  document: AnyDocument,
  refetch: () => Promise<unknown>,
  recheck: () => unknown,
  reloadsWithScreen = true,
) {
  const { mountedQueries } = useApi();
  const route = use(NavigationRouteContext);
  const screen = reloadsWithScreen ? route?.key : undefined;

  useEffect(
    () => mountedQueries.add({ document, screen, refetch, recheck }),
    [mountedQueries, document, screen, refetch, recheck],
  );
}
