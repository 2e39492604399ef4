import { createAppNavigation } from './createAppNavigation';
import { navigationRef } from './navigationRef';

/** For code outside any screen. Moves start at the focused screen, and do nothing before there is one. */
export const rootNavigation = createAppNavigation({
  dispatch: (action) => {
    if (navigationRef.isReady()) navigationRef.dispatch(action);
  },
  canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
  isFocused: () => true,
});
