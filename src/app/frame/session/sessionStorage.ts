import {
  AGREE_TERMS_KEY,
  AUTHORIZE_TERMS_KEY,
  NAVIGATION_STATE_KEY,
  SELECTED_ACCOUNT_ID_KEY,
  STORED_FUNDS_TRANSFER_KEY,
  STORED_PRODUCT_INVESTMENT_KEY,
} from '@/app/frame/storage/storageKeys';
import { AsyncStorageKey } from '@/app/vocabulary';
import { keyValueStore } from '@/platform/key-value-store';
import type { TextStore } from '@/platform/key-value-store/types';
import { secureStore } from '@/platform/secure-store';

/** One stored text. A failed write is only logged: the value still holds until the app closes. */
function slot(store: TextStore, key: string) {
  return {
    read: () => store.get(key),
    async write(text: string | null) {
      try {
        await (text ? store.set(key, text) : store.remove(key));
      } catch (failure) {
        console.warn(`Unable to write "${key}"`, failure);
      }
    },
  };
}

export const stored = {
  consumerJwt: slot(secureStore, 'consumerJwtKey'),
  userJwt: slot(secureStore, 'userJwtKey'),
  // Kept beside the token, because the secure store can outlive a reinstall.
  isAssumingIdentity: slot(secureStore, 'isAssumingIdentityKey'),
  initialTransferAmount: slot(keyValueStore, 'initialTransferAmountCentsKey'),
  loginContact: slot(keyValueStore, 'savedLoginEmail'),
  host: slot(keyValueStore, AsyncStorageKey.Host),
  customHostName: slot(keyValueStore, AsyncStorageKey.CustomHostName),
};

const signedInSlots = [
  stored.userJwt,
  stored.initialTransferAmount,
  ...[
    STORED_FUNDS_TRANSFER_KEY,
    STORED_PRODUCT_INVESTMENT_KEY,
    AGREE_TERMS_KEY,
    AUTHORIZE_TERMS_KEY,
    SELECTED_ACCOUNT_ID_KEY,
    NAVIGATION_STATE_KEY,
  ].map((key) => slot(keyValueStore, key)),
];

/** Removes whatever the next user of this device must not inherit. */
export async function removeSignedInValues() {
  await Promise.all(signedInSlots.map(({ write }) => write(null)));
}

/** Removes all that one host has issued, which must never be shown to another. */
export async function removeHostValues() {
  await Promise.all([removeSignedInValues(), stored.consumerJwt.write(null)]);
}

function readCents(text: string | null) {
  return text && Number.isFinite(Number(text)) ? Number(text) : null;
}

export async function readStoredSession() {
  return {
    consumerJwt: await stored.consumerJwt.read(),
    userJwt: await stored.userJwt.read(),
    hasNavigationState: Boolean(await keyValueStore.get(NAVIGATION_STATE_KEY)),
    isAssumingIdentity: (await stored.isAssumingIdentity.read()) === 'true',
    initialTransferAmountCents: readCents(await stored.initialTransferAmount.read()),
    customHostName: await stored.customHostName.read(),
    loginContact: await stored.loginContact.read(),
  };
}
