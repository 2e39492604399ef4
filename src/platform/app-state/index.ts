import { AppState } from 'react-native';
import type { AppLifecycle } from './types';

export const appState: AppLifecycle = {
  onForeground(listener) {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') listener();
    });
    return () => subscription.remove();
  },
};
