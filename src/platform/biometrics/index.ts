import {
  BiometricStrength,
  createKeys,
  deleteKeys,
  getKeyAttributes,
  isSensorAvailable,
  signWithOptions,
} from '@sbaiahmed1/react-native-biometrics';
import type { Biometrics, SensorKind } from './types';

const KEY_ALIAS = 'alderquay.logIn';
const SENSOR_KINDS: SensorKind[] = ['TouchID', 'FaceID', 'Biometrics'];
// Knowing the device's passcode must not be enough to log in.
const ALLOW_PASSCODE = false;

// In base64. The header is 24 bytes, a whole number of groups, so it can be joined on as text.
const RSA_2048_SPKI_HEADER = 'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8A';

/** Android gives an SPKI key, and iOS only the PKCS #1 key that goes inside one. */
const asSpki = (key: string) =>
  key.startsWith(RSA_2048_SPKI_HEADER) ? key : RSA_2048_SPKI_HEADER + key;

export const biometrics: Biometrics = {
  async availableSensor() {
    const { available, biometryType, biometricStrength } = await isSensorAvailable();
    // Android also offers a face that is too easy to fake, and then refuses to guard a key with it.
    if (!available || biometricStrength === BiometricStrength.Weak) return null;
    return SENSOR_KINDS.find((kind) => kind === biometryType) ?? null;
  },

  async hasKeys() {
    // Unlike listing the keys, this never brings up the system's prompt on iOS.
    const { exists, error } = await getKeyAttributes(KEY_ALIAS);
    // A keychain that cannot be read has not lost the keys.
    if (!exists && error) throw new Error(error);
    return exists;
  },

  async createKeys() {
    const keys = await createKeys(KEY_ALIAS, 'rsa2048', BiometricStrength.Strong, ALLOW_PASSCODE);
    return asSpki(keys.publicKey);
  },

  async deleteKeys() {
    await deleteKeys(KEY_ALIAS);
  },

  sign: ({ promptMessage, payload }) =>
    signWithOptions({
      keyAlias: KEY_ALIAS,
      data: payload,
      promptTitle: promptMessage,
      biometricStrength: BiometricStrength.Strong,
      disableDeviceFallback: !ALLOW_PASSCODE,
    }),
};
