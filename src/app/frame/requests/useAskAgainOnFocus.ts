import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

/** While `hasFailed`, asks again whenever the screen around it comes back into view. */
export function useAskAgainOnFocus(hasFailed: boolean, askAgain: () => unknown) {
  const navigation = use(NavigationContext);

  useEffect(() => {
    if (hasFailed) return navigation?.addListener('focus', () => askAgain());
  }, [hasFailed, navigation, askAgain]);
}
