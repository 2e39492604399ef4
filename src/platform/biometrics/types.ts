/** Installed apps have these names stored, so they cannot change. */
export type SensorKind = 'TouchID' | 'FaceID' | 'Biometrics';

interface SigningOutcome {
  success: boolean;
  /** In base64: RSA PKCS #1 v1.5 over SHA-256. */
  signature?: string;
  /** Set when the prompt was cancelled or could not be shown. */
  error?: string;
}

/** The device's sensor, and one key pair whose private half only that sensor unlocks. */
export interface Biometrics {
  /** Null when the device has no sensor that can be used now. */
  availableSensor(): Promise<SensorKind | null>;
  hasKeys(): Promise<boolean>;
  /** Gives the public key as SPKI, in base64. */
  createKeys(): Promise<string>;
  deleteKeys(): Promise<void>;
  /** Shows the system's prompt, and signs `payload` when the user passes it. */
  sign(request: { promptMessage: string; payload: string }): Promise<SigningOutcome>;
}
