import type { TextStore } from '../key-value-store/types';

/**
 * For development only: a browser has no secure storage. `sessionStorage` keeps these values apart
 * from the key-value store, lets them survive a reload and ends them with the tab.
 */
export const secureStore: TextStore = {
  get: async (key) => sessionStorage.getItem(key),
  set: async (key, value) => sessionStorage.setItem(key, value),
  remove: async (...keys) => keys.forEach((key) => sessionStorage.removeItem(key)),
};
