import {
  ResendSmsVerificationDocument,
  V2ResendEmailVerificationDocument,
} from '@/app/api/generated/operations';
import { asRequestFailure, RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { ErrorCode, Navigation, strings } from '@/app/vocabulary';
import { resendInput, type VerificationTarget } from './verificationInputs';

const OPTIONS = { recaptchaScreen: Navigation.ContactInformationVerification };

const REFUSAL_TEXTS: Partial<Record<string, string>> = {
  [ErrorCode.RecaptchaAuthenticationFailed]: strings.SECURITY.RECAPTCHA_AUTHENTICATION_FAILED,
  [ErrorCode.DuplicateResource]: strings.CREATE_ACCOUNT.VERIFY_TOO_MANY_SENDS,
};

function rewordRefusal(thrown: unknown): never {
  const { kind, errors } = asRequestFailure(thrown);
  if (kind !== 'refused') throw thrown;
  const text = REFUSAL_TEXTS[errors[0]?.code ?? ''] ?? strings.RESULTS.GENERIC_ERROR;
  throw new RequestFailure(kind, { text, errors });
}

export function useResendEmail() {
  const { mutate, loading } = useRecaptchaMutation(V2ResendEmailVerificationDocument, OPTIONS);
  const resendEmail = (target: VerificationTarget) =>
    mutate({ input: resendInput(target) }).catch(rewordRefusal);
  return { resendEmail, loading };
}

export function useResendSmsVerification() {
  const { mutate, loading } = useRecaptchaMutation(ResendSmsVerificationDocument, OPTIONS);
  const resendSmsVerification = (target: VerificationTarget) =>
    mutate({ input: resendInput(target) }).catch(rewordRefusal);
  return { resendSmsVerification, loading };
}
