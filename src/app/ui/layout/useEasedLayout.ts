import { useLayoutEffect } from 'react';
import { LayoutAnimation } from 'react-native';

/** Eases the next change of layout whenever these change: the ids of a list, or a text that is shown. */
export function useEasedLayout(ids: readonly (string | undefined)[]) {
  const list = ids.join();

  useLayoutEffect(() => {
    if (list) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  }, [list]);
}
