import { InitiateEmailVerificationDocument } from '@/app/api/generated/operations';
import { useFailures } from '@/app/frame/requests/useFailures';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { Navigation } from '@/app/vocabulary';

const NO_PAYLOAD = 'initiateEmailVerification came back null or undefined';

export function useInitiateEmailVerification() {
  const failures = useFailures({});
  const { mutate } = useRecaptchaMutation(InitiateEmailVerificationDocument, {
    recaptchaScreen: Navigation.ContactInformationVerification,
    noPayloadMessage: NO_PAYLOAD,
  });

  /** E-mails a code to the address on file. */
  async function initiateEmailVerification({
    accountSecureId,
  }: {
    accountSecureId: string | null;
  }) {
    if (!accountSecureId) throw new Error('Account secure ID is required');

    const { emailVerification } = await mutate({ input: { accountSecureId } });
    if (!emailVerification) throw failures.generic('noPayload', NO_PAYLOAD);
    return { secureId: emailVerification.secureId, secureToken: emailVerification.secureToken };
  }

  return { initiateEmailVerification };
}
