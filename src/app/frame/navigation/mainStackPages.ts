import { navigationRef } from './navigationRef';

/** The names of the signed-in stack's pages, from the first to the one on top. */
export function mainStackPages() {
  if (!navigationRef.isReady()) return [];
  const master = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Master');
  return master?.state?.routes.map(({ name }) => name) ?? [];
}
