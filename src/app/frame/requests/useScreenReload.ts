import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { useApi } from '@/app/frame/client/ApiClientWrapper';

/**
 * The way to reload the screen around the caller: every query in it but those that `reloadsAlone`.
 * It settles, and never rejects, once all have been answered and `others` have settled too.
 */
export function useScreenReload() {
  const { mountedQueries } = useApi();
  const route = use(NavigationRouteContext);
  return (...others: unknown[]) =>
    Promise.allSettled([mountedQueries.refetchScreen(route?.key), ...others]);
}
