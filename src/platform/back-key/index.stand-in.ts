import { standIns } from '../stand-ins/handle';
import type { BackKey } from './types';

let newestFirst: (() => boolean)[] = [];

standIns.on('backKey', () => {
  if (!newestFirst.some((listener) => listener())) standIns.navigation?.goBack();
});

export const backKey: BackKey = {
  onPress(listener) {
    newestFirst = [listener, ...newestFirst];
    return () => {
      newestFirst = newestFirst.filter((other) => other !== listener);
    };
  },
};
