import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import type { MountedQuery } from '@/app/frame/client/mountedQueries';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';

/**
 * Whether a mutation without an answer may have changed what a query holds. It is "asking" until the
 * recheck has ended, and "open" if that failed.
 */
export type Doubt = 'asking' | 'open' | null;

interface MountedQueryOptions extends Pick<MountedQuery, 'document' | 'refetch' | 'recheck'> {
  doubt: Doubt;
  reloadsWithScreen?: boolean;
}

/** Lets a mutation reload this query, and the screen around it too if it `reloadsWithScreen`. */
export function useMountedQuery({
  document,
  refetch,
  recheck,
  doubt,
  reloadsWithScreen = true,
}: MountedQueryOptions) {
  const { mountedQueries } = useApi();
  const route = use(NavigationRouteContext);
  const screen = reloadsWithScreen ? route?.key : undefined;
  const settleDoubt = useStableCallback(() => doubt === 'open' && recheck());

  useEffect(
    () => mountedQueries.add({ document, screen, refetch, recheck, settleDoubt }),
    [mountedQueries, document, screen, refetch, recheck, settleDoubt],
  );
}
