import { standIns } from '../stand-ins/handle';
import type { AppLifecycle } from './types';

export const appState: AppLifecycle = {
  onForeground: (listener) =>
    standIns.on('appState', (state) => {
      if (state === 'active') listener();
    }),
};
