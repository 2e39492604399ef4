import type { MfaAttempt } from '@/app/api/records';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { ErrorCode } from '@/app/vocabulary';

/** The attempt of a refusal that asks for a code. Any other failure is thrown on. */
export function attemptAskedFor(failure: RequestFailure<{ mfaAttempt?: MfaAttempt | null }>) {
  const attempt = failure.payload?.mfaAttempt;
  if (attempt && failure.codes.includes(ErrorCode.MfaRequired)) return attempt;
  throw failure;
}
