// The backend tells these failures apart only by their wording, so the app looks for it in the text.

export const EMAIL_VERIFICATION_LINK_EXPIRED = 'The verification code has expired';
export const EMAIL_VERIFICATION_TOO_MANY_ATTEMPTS =
  'The account has been locked due to too many attempts to verify the email address';
export const EMAIL_VERIFICATION_INVALID_CODE =
  'No email address was found for the verification code provided';
