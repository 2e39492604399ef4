import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Tells of iOS's swipe back, which passes the back button by. */
export function useSwipeBack(onSwipe: () => unknown) {
  const navigation = useNavigation();
  const handleSwipe = useEffectEvent(onSwipe);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        // A flow that is swiped away takes the covered steps along.
        if (data.action.type === 'POP' && navigation.isFocused()) handleSwipe();
      }),
    [navigation],
  );
}
