import { secureStore } from '../secure-store';
import { askInDialog } from '../stand-ins/dialogs/askInDialog';
import { standIns } from '../stand-ins/handle';
import type { Biometrics } from './types';

const PRIVATE_KEY = 'standInBiometricKey';
const RSA = {
  name: 'RSASSA-PKCS1-v1_5',
  hash: 'SHA-256',
  modulusLength: 2048,
  publicExponent: new Uint8Array([1, 0, 1]),
};

const toBase64 = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (byte) => byte.charCodeAt(0));

/** Real keys and signatures, so the backend can verify them. A dialog stands in for the sensor. */
export const biometrics: Biometrics = {
  // A phone's script engine has no Web Crypto, so there the stand-in has no sensor.
  availableSensor: async () => (globalThis.crypto?.subtle ? standIns.get('biometricSensor') : null),

  hasKeys: async () => (await secureStore.get(PRIVATE_KEY)) !== null,

  async createKeys() {
    standIns.record('biometrics.createKeys');
    const { privateKey, publicKey } = await crypto.subtle.generateKey(RSA, true, ['sign']);
    await secureStore.set(
      PRIVATE_KEY,
      toBase64(await crypto.subtle.exportKey('pkcs8', privateKey)),
    );
    return toBase64(await crypto.subtle.exportKey('spki', publicKey));
  },

  async deleteKeys() {
    standIns.record('biometrics.deleteKeys');
    await secureStore.remove(PRIVATE_KEY);
  },

  async sign({ promptMessage, payload }) {
    standIns.record('biometrics.sign', promptMessage);
    const stored = await secureStore.get(PRIVATE_KEY);
    if (!stored) return { success: false, error: 'There is no key' };

    const choice = await askInDialog({
      title: 'Biometric prompt',
      message: promptMessage,
      choices: ['Recognised', 'Not recognised', 'Cancel'],
    });
    if (choice === 'Cancel') return { success: false, error: 'The user cancelled' };
    if (choice === 'Not recognised') return { success: false };

    const key = await crypto.subtle.importKey('pkcs8', fromBase64(stored), RSA, false, ['sign']);
    const signature = await crypto.subtle.sign(RSA, key, new TextEncoder().encode(payload));
    return { success: true, signature: toBase64(signature) };
  },
};
