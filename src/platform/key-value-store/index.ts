import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStore } from './types';

/** Plain storage: never for a secret. In the browser it is `localStorage`. */
export const keyValueStore: TextStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (...keys) => AsyncStorage.multiRemove(keys),
};
