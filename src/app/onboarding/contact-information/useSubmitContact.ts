import { useState } from 'react';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useUntilLeft } from '@/app/frame/session/useUntilLeft';
import { ContactInformationTypeName, ErrorCode } from '@/app/vocabulary';
import { useStepSubmit } from '../steps/useStepSubmit';
import type { ContactValues } from './contactSchema';
import { useFindOrCreateOrphanedContactInformationVerification } from './useFindOrCreateOrphanedContactInformationVerification';

const { Email, Sms } = ContactInformationTypeName;

/** Starts the verification of the contact on show, unless the held one is for it, and moves on. */
export function useSubmitContact() {
  const signUp = useSignUpForm();
  const { secureId, secureToken, verificationContact, verifyEmailInsteadOfPhone: byEmail } = signUp;
  const { submitStep, busy } = useStepSubmit();
  const { findOrCreateOrphanedContactInformationVerification } =
    useFindOrCreateOrphanedContactInformationVerification();
  const untilLeft = useUntilLeft();
  const [refused, setRefused] = useState<Partial<Record<ContactInformationTypeName, boolean>>>({});

  const type = byEmail ? Email : Sms;
  const isRefused = Boolean(refused[type]);

  function setIsRefused(value: boolean) {
    setRefused((current) => ({ ...current, [type]: value }));
  }

  async function startVerification(contact: string) {
    const verification = await untilLeft(
      findOrCreateOrphanedContactInformationVerification({
        contactInformation: contact,
        contactInformationType: type,
        secureId,
        secureToken,
      }),
    );
    signUp.setSecureId(verification.secureId ?? secureId);
    signUp.setSecureToken(verification.secureToken ?? secureToken);
    signUp.setVerificationContact(contact);
    // The value is held at once. A device that cannot store it can still finish signing up.
    await signUp.setIsContactInformationVerified(Boolean(verification.verified)).catch(() => {});
    setRefused({});
  }

  async function send(contact: string) {
    const isHeld = contact === verificationContact && secureId && secureToken;
    if (!isHeld || isRefused) await startVerification(contact);
    if (byEmail) signUp.setEmail(contact);
    else signUp.setPhoneNumber(contact);
  }

  function explainFailure({ codes }: RequestFailure) {
    const isInvalid = codes.includes(ErrorCode.ValidationsFailed);
    setIsRefused(isInvalid);
    return isInvalid;
  }

  function submitContact({ email, phoneNumber, country }: ContactValues) {
    submitStep(() => send(byEmail ? email : country.callingCode + phoneNumber), explainFailure);
  }

  return { submitContact, busy, isRefused, setIsRefused };
}
