import { useSyncExternalStore } from 'react';
import { Navigation } from '@/app/vocabulary';
import { navigationRef } from './navigationRef';

/** Whether the routing after log-in has chosen the session's first page. */
export function hasPassedPostLogin() {
  if (!navigationRef.isReady()) return false;
  const master = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Master');
  const firstPage = master?.state?.routes[0];
  return firstPage !== undefined && firstPage.name !== Navigation.PostLoginLoading;
}

const onEachMove = (listener: () => void) => navigationRef.addListener('state', listener);

export function useHasPassedPostLogin() {
  return useSyncExternalStore(onEachMove, hasPassedPostLogin);
}
