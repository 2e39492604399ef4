import { BackHandler, Platform } from 'react-native';
import { standIns } from '../stand-ins/handle';
import type { BackKey } from './types';

let newestFirst: (() => boolean)[] = [];

standIns.on('backKey', () => {
  if (!newestFirst.some((listener) => listener())) standIns.navigation?.goBack();
});

export const backKey: BackKey = {
  onPress(listener) {
    newestFirst = [listener, ...newestFirst];
    // An Android phone on the stand-ins still has its own key.
    const realKey =
      Platform.OS === 'android'
        ? BackHandler.addEventListener('hardwareBackPress', listener)
        : null;

    return () => {
      realKey?.remove();
      newestFirst = newestFirst.filter((other) => other !== listener);
    };
  },
};
