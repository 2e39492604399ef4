import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

/** While `isDue`, asks again whenever the screen around it comes back into view. */
export function useAskAgainOnFocus(isDue: boolean, askAgain: () => unknown) {
  const navigation = use(NavigationContext);

  useEffect(() => {
    if (isDue) return navigation?.addListener('focus', () => askAgain());
  }, [isDue, navigation, askAgain]);
}
