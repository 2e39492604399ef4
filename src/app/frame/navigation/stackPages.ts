import { Navigation } from '@/app/vocabulary';
import { navigationRef } from './navigationRef';

/** The names of a stack's pages, from the first to the one on top. */
function pagesOf(stack: string) {
  if (!navigationRef.isReady()) return [];
  const route = navigationRef.getRootState()?.routes.find(({ name }) => name === stack);
  return route?.state?.routes.map(({ name }) => name) ?? [];
}

/** The signed-in pages. */
export const mainStackPages = () => pagesOf('Master');

/** The signed-out pages. */
export const landingStackPages = () => pagesOf(Navigation.LandingStack);
