import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { TextStore } from '../key-value-store/types';

/** The keychain on iOS, keystore-encrypted storage on Android. */
export const secureStore: TextStore = {
  get: (key) => getItemAsync(key),
  set: (key, value) => setItemAsync(key, value),
  async remove(...keys) {
    await Promise.all(keys.map((key) => deleteItemAsync(key)));
  },
};
