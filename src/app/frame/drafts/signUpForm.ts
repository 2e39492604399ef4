import { ContactInformationTypeName, Entity } from '@/app/vocabulary';
import { secureStore } from '@/platform/secure-store';
import { isFlag, isNumber, isText, oneOf } from '../storage/shapes';
import { SIGN_UP_FORM_KEY, SIGN_UP_SECURE_TOKEN_KEY } from '../storage/storageKeys';
import { storedRecord, type StoredValue } from '../storage/storedValue';

export interface SignUpForm {
  /** The token and id of the contact verification under way. */
  secureToken?: string;
  secureId?: string;
  /** The e-mail address or phone number for which that verification was issued. */
  verificationContact?: string;
  zipCode?: string;
  country?: string;
  countryIsoCode?: string;
  isAccredited?: boolean;
  hasSignedAccreditedCertification?: boolean;
  entityType?: Entity;
  firstName?: string;
  lastName?: string;
  email?: string;
  phoneNumber?: string;
  /** Never leaves memory. */
  password?: string;
  referralSessionId?: string;
  /** The amount chosen in the projection preview. */
  amountCents?: number;
  skipProjection?: boolean;
  isContactInformationVerified?: boolean;
  contactInformationType?: ContactInformationTypeName;
}

const plainFields = storedRecord<SignUpForm>(
  SIGN_UP_FORM_KEY,
  {
    skipProjection: false,
    isContactInformationVerified: false,
    contactInformationType: ContactInformationTypeName.Sms,
  },
  {
    secureToken: isText,
    secureId: isText,
    verificationContact: isText,
    zipCode: isText,
    country: isText,
    countryIsoCode: isText,
    isAccredited: isFlag,
    hasSignedAccreditedCertification: isFlag,
    entityType: oneOf(Entity),
    firstName: isText,
    lastName: isText,
    email: isText,
    phoneNumber: isText,
    password: isText,
    referralSessionId: isText,
    amountCents: isNumber,
    skipProjection: isFlag,
    isContactInformationVerified: isFlag,
    contactInformationType: oneOf(ContactInformationTypeName),
  },
);

const removeSecureToken = () => secureStore.remove(SIGN_UP_SECURE_TOKEN_KEY);

/** The verification token goes to the secure store, and the password nowhere. */
export const storedSignUpForm: StoredValue<SignUpForm> = {
  initial: plainFields.initial,
  async read(onCorrupt) {
    const form = await plainFields.read(onCorrupt);
    // The keychain outlives an uninstall, so a token without its form belongs to nobody.
    if (form === plainFields.initial) return form;
    const secureToken = await secureStore.get(SIGN_UP_SECURE_TOKEN_KEY).catch(() => null);
    return secureToken ? { ...form, secureToken } : form;
  },
  async write(form) {
    await Promise.all([
      plainFields.write({ ...form, password: undefined, secureToken: undefined }),
      form.secureToken
        ? secureStore.set(SIGN_UP_SECURE_TOKEN_KEY, form.secureToken)
        : removeSecureToken(),
    ]);
  },
  async remove() {
    await Promise.all([plainFields.remove(), removeSecureToken()]);
  },
};
