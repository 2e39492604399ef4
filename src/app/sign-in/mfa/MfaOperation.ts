import type { MfaAttempt } from '@/app/api/records';

export interface EnteredCode {
  otp: string;
  mfaAttemptId: string;
}

/** Its requests resolve with null when the operation is done, or with the attempt to pass first. */
export interface MfaOperation {
  complete(code: EnteredCode): Promise<MfaAttempt | null>;
  /** Asks for the operation afresh, which sends a new code. Absent when what it takes is not held. */
  repeat?: () => Promise<MfaAttempt | null>;
  /** What the user is told once it is done, and the way off the screen. */
  finish?: { message: string; leave: () => void };
}
