import { createContext, use } from 'react';
import type { PromptMessage, SignedPayload } from './signedPayload';

/** Every function keeps its identity for the life of the app. */
export interface BiometricsContextValue {
  /** What users call the sensor that is available now, such as "Face ID". */
  availableBiometryType: string | null;
  /** The system's name for the sensor. It is remembered while the user denies access to it. */
  deviceBiometryType: string | null;
  isBiometricsEnabled: boolean;
  showBiometricLoading: boolean;
  isBiometricLoginAvailable: boolean;
  shouldTriggerBiometricLogin: boolean;
  /** Names this device's key pair to the backend. */
  keyId: string;
  /** Signs the time and the salt, by default the saved log-in contact. Rejects when cancelled. */
  promptAuthentication: (
    promptMessage: PromptMessage,
    salt?: string,
  ) => Promise<SignedPayload & { payload: string; success: boolean }>;
  /** Registers a new key pair for the token's user, by default the signed-in one. */
  registerSignatureAuthenticationKey: (salt: string, token?: string) => Promise<void>;
  /** Also deletes the key pair. Never fails. */
  disableBiometrics: () => Promise<void>;
  /** Never fails. */
  setAutomaticBiometricLogin: (isAutomatic: boolean) => Promise<void>;
}

export const BiometricsContext = createContext<BiometricsContextValue | null>(null);

export function useBiometrics() {
  const value = use(BiometricsContext);
  if (!value) throw new Error('useBiometrics must be used within a BiometricsProvider');
  return value;
}
