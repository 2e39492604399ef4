/** The texts of the system's biometric prompt. */
export const PromptMessage = { LogIn: 'Log In', SetUp: 'Set Up' } as const;
export type PromptMessage = (typeof PromptMessage)[keyof typeof PromptMessage];

/** What the backend takes in place of a password. */
export interface SignedPayload {
  signature: string;
  salt: string;
  /** Seconds since the epoch. */
  nonce: number;
}

/** The text to sign, with the two parts from which the backend rebuilds it. */
export function payloadToSign(salt: string, now = Date.now()) {
  const nonce = Math.round(now / 1000);
  return { nonce, salt, payload: `${nonce}${salt}` };
}
