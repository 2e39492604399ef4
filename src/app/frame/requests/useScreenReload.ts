import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { useApi } from '@/app/frame/client/ApiClientWrapper';

/**
 * The way to reload the screen around the caller: every query in it but those that `reloadsAlone`.
 * It settles once all have been answered, and never rejects.
 */
export function useScreenReload() {
  const { mountedQueries } = useApi();
  const route = use(NavigationRouteContext);
  return () => mountedQueries.refetchScreen(route?.key);
}
