import { createHandover } from '../verification-code/createHandover';

export interface MfaPasswords {
  /** The log-in password, or the new password of a change. */
  password?: string;
  oldPassword?: string;
}

export const { leave: handOverPasswords, useReceived: useHandedOverPasswords } =
  createHandover<MfaPasswords>();
