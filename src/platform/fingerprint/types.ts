export interface Fingerprint {
  /** The device's fingerprint for that session in Base64, or null in a build without the SDK. */
  obtain(sessionId: string): Promise<string | null>;
}
