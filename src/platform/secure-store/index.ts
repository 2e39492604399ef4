import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { TextStore } from '../key-value-store/types';

/** The keychain on iOS, keystore-encrypted storage on Android. */
export const secureStore: TextStore = {
  get: (key) => getItemAsync(key),
  // A push can start the app while the phone is locked, and the session is read at the start.
  set: (key, value) => setItemAsync(key, value, { keychainAccessible: AFTER_FIRST_UNLOCK }),
  async remove(...keys) {
    await Promise.all(keys.map((key) => deleteItemAsync(key)));
  },
};
