import type { StoredValueControls } from '../storage/useStoredValue';
import type { SignUpForm } from './signUpForm';

export function createSignUpSetters(form: StoredValueControls<SignUpForm>) {
  function setterOf<Field extends keyof SignUpForm>(field: Field) {
    return (value: SignUpForm[Field] | null) =>
      form.set({ ...form.latest(), [field]: value ?? undefined });
  }

  return {
    setSecureToken: setterOf('secureToken'),
    setSecureId: setterOf('secureId'),
    setVerificationContact: setterOf('verificationContact'),
    setZipCode: setterOf('zipCode'),
    setCountry: setterOf('country'),
    setCountryIsoCode: setterOf('countryIsoCode'),
    setIsAccredited: setterOf('isAccredited'),
    setHasSignedAccreditedCertification: setterOf('hasSignedAccreditedCertification'),
    setEntityType: setterOf('entityType'),
    setFirstName: setterOf('firstName'),
    setLastName: setterOf('lastName'),
    setEmail: setterOf('email'),
    setPhoneNumber: setterOf('phoneNumber'),
    setPassword: setterOf('password'),
    setReferralSessionId: setterOf('referralSessionId'),
    setAmountCents: setterOf('amountCents'),
    setSkipProjection: setterOf('skipProjection'),
    setContactInformationType: setterOf('contactInformationType'),
    /** Settles with the write. */
    setIsContactInformationVerified: (isContactInformationVerified: boolean) =>
      form.save({ ...form.latest(), isContactInformationVerified }),
    /** Marks the contact as verified, unless another has been given while its code was checked. */
    confirmContact(secureId: SignUpForm['secureId'] | null) {
      if (form.latest().secureId !== secureId) return;
      form.set({ ...form.latest(), isContactInformationVerified: true });
    },
    removePassword: () => setterOf('password')(null),
    resetForm: () => form.discard({}),
  };
}
