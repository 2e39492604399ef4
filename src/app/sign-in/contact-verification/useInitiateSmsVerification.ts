import { InitiateSmsVerificationDocument } from '@/app/api/generated/operations';
import { useFailures } from '@/app/frame/requests/useFailures';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { Navigation } from '@/app/vocabulary';
import type { VerificationPair } from './verificationInputs';

export function useInitiateSmsVerification() {
  const failures = useFailures({});
  const { mutate, loading } = useRecaptchaMutation(InitiateSmsVerificationDocument, {
    recaptchaScreen: Navigation.ContactInformationVerification,
  });

  /** Texts a code to the number on file. */
  async function initiateSmsVerification(
    account: { accountSecureId?: string | null } = {},
  ): Promise<VerificationPair> {
    const { smsVerification } = await mutate({
      input: { accountSecureId: account.accountSecureId || undefined },
    });
    if (!smsVerification) throw failures.generic('noPayload', 'smsVerification is null');
    return { secureId: smsVerification.secureId, secureToken: smsVerification.secureToken };
  }

  return { initiateSmsVerification, loading };
}
