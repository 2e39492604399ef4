import { useSyncExternalStore } from 'react';
import { Navigation } from '@/app/vocabulary';
import { navigationRef } from './navigationRef';
import { mainStackPages } from './stackPages';

/** Whether the routing after log-in has chosen the session's first page. */
export function hasPassedPostLogin() {
  const [firstPage] = mainStackPages();
  return firstPage !== undefined && firstPage !== Navigation.PostLoginLoading;
}

const onEachMove = (listener: () => void) => navigationRef.addListener('state', listener);

export function useHasPassedPostLogin() {
  return useSyncExternalStore(onEachMove, hasPassedPostLogin);
}
