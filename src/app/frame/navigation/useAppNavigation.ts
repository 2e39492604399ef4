import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { createAppNavigation, type NavigationHandle } from './createAppNavigation';

/** The moves of the screen that calls it. The object and its functions never change. */
export function useAppNavigation() {
  const handle = useNavigation<NavigationHandle>();
  const [navigation] = useState(() => createAppNavigation(handle));
  return navigation;
}
