import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import type { MountedQuery } from '@/app/frame/client/mountedQueries';

interface MountedQueryOptions extends Pick<MountedQuery, 'document' | 'refetch' | 'recheck'> {
  reloadsWithScreen?: boolean;
}

/** Lets a mutation reload this query, and the screen around it too if it `reloadsWithScreen`. */
export function useMountedQuery({
  document,
  refetch,
  recheck,
  reloadsWithScreen = true,
}: MountedQueryOptions) {
  const { mountedQueries } = useApi();
  const route = use(NavigationRouteContext);
  const screen = reloadsWithScreen ? route?.key : undefined;

  useEffect(
    () => mountedQueries.add({ document, screen, refetch, recheck }),
    [mountedQueries, document, screen, refetch, recheck],
  );
}
