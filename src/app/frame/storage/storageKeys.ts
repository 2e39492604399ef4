// Installed apps hold values under these names, so they cannot change.

export const NAVIGATION_STATE_KEY = 'navigationStateKey';
export const SELECTED_ACCOUNT_ID_KEY = 'selectedAccountIdKey';
export const AUTHORIZE_TERMS_KEY = 'authorizeTermsKey';
export const AGREE_TERMS_KEY = 'agreeTermsKey';
export const STORED_FUNDS_TRANSFER_KEY = 'fundsTransferParamsKey';
export const STORED_PRODUCT_INVESTMENT_KEY = 'storedProductInvestment';
export const SIGN_UP_FORM_KEY = 'signUpForm';
/** In the secure store. */
export const SIGN_UP_SECURE_TOKEN_KEY = 'signUpSecureTokenKey';
/** Odd as it looks, this is where every installed app keeps its preferences. */
export const USER_PREFERENCES_KEY = '[object Object]';
