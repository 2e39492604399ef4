import {
  BeginMfaEnrollmentDocument,
  CompleteMfaEnrollmentDocument,
  MfaStatusDocument,
  ResendMfaDocument,
  UnenrollFromMfaDocument,
  VerifyMfaAttemptDocument,
} from '@/app/api/generated/operations';
import type { MfaAttempt } from '@/app/api/records';
import { useRecaptcha } from '@/app/frame/anti-abuse/useRecaptcha';
import { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useFailures } from '@/app/frame/requests/useFailures';
import { useSharedRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { Navigation, type MfaChannel } from '@/app/vocabulary';
import { attemptAskedFor } from './attemptAskedFor';

const screen = Navigation.MfaVerification;

interface Verification {
  otp: string;
  mfaAttemptId: string;
  /** Asks for the user token in the answer. */
  isLogin?: boolean;
}

/** The five MFA mutations. Each rejects with a `RequestFailure`. */
export function useMfa() {
  const failures = useFailures({ screen });
  const options = { screen, recaptcha: useRecaptcha(screen) };
  const switchOptions = { ...options, refetchQueries: [MfaStatusDocument] };
  const resend = useSharedRecaptchaMutation(ResendMfaDocument, options);
  const verify = useSharedRecaptchaMutation(VerifyMfaAttemptDocument, options);
  const begin = useSharedRecaptchaMutation(BeginMfaEnrollmentDocument, options);
  const complete = useSharedRecaptchaMutation(CompleteMfaEnrollmentDocument, switchOptions);
  const unenroll = useSharedRecaptchaMutation(UnenrollFromMfaDocument, {
    ...switchOptions,
    recaptchaAction: 'unenroll',
  });

  function withAttempt({ mfaAttempt }: { mfaAttempt?: MfaAttempt | null }) {
    if (mfaAttempt) return { mfaAttempt };
    const text = 'mfaAttempt is null';
    throw new RequestFailure('noPayload', { text, cause: failures.generic('noPayload', text) });
  }

  async function verifyMfaAttempt({ otp, mfaAttemptId, isLogin = false }: Verification) {
    const payload = await verify.mutate({
      input: { otp, mfaAttemptId, completeLoginOnSuccess: isLogin },
    });
    if (payload.success === false) throw failures.generic('other', 'verifyMfaAttempt failed');
    return payload;
  }

  return {
    loading: [resend, verify, begin, complete, unenroll].some(({ loading }) => loading),
    verifyMfaAttempt,
    resendMfa: (input: { channel: MfaChannel; previousMfaAttemptId: string }) =>
      resend.mutate({ input }).then(withAttempt),
    beginMfaEnrollment: () => begin.mutate({ input: {} }).then(withAttempt),
    completeMfaEnrollment: (input: { otp: string }) => complete.mutate({ input }),
    /** Resolves with null once MFA is off, or with the attempt to pass first. */
    unenrollFromMfa: () =>
      unenroll.mutate({ input: {} }).then(
        () => null,
        (thrown: unknown) => attemptAskedFor(unenroll.failureOf(thrown)),
      ),
  };
}
