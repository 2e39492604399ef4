import { settings } from '@/platform/settings';

export const common = {
  RESULTS: {
    ERROR_TITLE: 'Uh-Oh!',
    // A snackbar with exactly this body stays open and offers the support link.
    ERROR_MESSAGE: 'It appears there was an error.',
    IN_DOUBT_TITLE: 'Please Check First',
    IN_DOUBT:
      'We got no answer, so this may have gone through. Please look at your account in a minute, before you try again.',
    BIOMETRIC_ERROR_MESSAGE: 'Biometric registration canceled.',
    NETWORK_CONNECTION:
      'It appears there was an error.  Your device may not have a reliable network connection.',
    RECAPTCHA_LOGIN_ERROR:
      'It appears there was an error.  Your device may not have a reliable network connection.  If this error persists, try force-quitting the app.',
    BANK_ERROR_MESSAGE:
      'It appears you do not have a bank account connected to your Alderquay Investor Account. Please add your bank account and try again.',
    ONBOARDING_ACCOUNT_ERROR: 'There was an error setting up your account.  Please {0}.',
    ERROR_CONTACT_SUPPORT_PRE: 'Please go back and try again or {0}.',
    TRY_AGAIN: 'Try Again',
    MANAGE_BANK_ACCOUNTS: 'Manage Bank Accounts',
    SUCCESS: 'Congrats!',
    SORRY: "We're Sorry",
    PENDING_TITLE: 'Please be Patient with Us',
    PENDING_MESSAGE: 'We are verifying your entries. This could take a minute or two.',
    MICRO_DEPOSIT_PENDING_MESSAGE:
      'It may take up to three days to complete the transfer. When completed, you will receive an email confirmation containing a link to login and verify the deposit amounts.\n\nIf the deposits have not appeared in your account after three days, please {0}.',
    PASSWORD_EMAIL_SENT: 'Password reset email sent!',
    CONTACT_SUPPORT: 'Contact Support',
    GENERIC_ERROR: 'Something went wrong, please try again or contact support.',
  },

  ERROR: {
    OOPS: 'Oops!',
    LOGIN: 'There was an error loading account info.  Please try logging in again.',
    LESS_THAN_ERROR: 'Amount must be less than or equal to available balance',
    REQUIRED: 'Required',
    TECHNICAL_DIFFICULTIES:
      'We are currently experiencing some technical difficulties.  Please try again in a few minutes.',
    AUTHENTICATION_ERROR: 'Authentication error',
    ACCOUNT_LOCKED: 'There was an issue logging into your account.  Please contact support.',
    INITIALIZING_PLAID: 'Error initializing Plaid.  Please try again in a few minutes.',
    BANK_ACCOUNT_NOT_ACTIVE: `Your bank account is not yet active.  If you've recently connected a bank account this is normal.  Check back soon.  If you need further assistance, contact ${settings.SUPPORT_EMAIL}.`,
    BANK_ACCOUNT_NEEDS_UNLINK:
      'There is an issue with the bank account connected to Alderquay.  Try reconnecting your bank account.',
    BANK_READY_TO_LINK:
      'There is no bank account connected to this Alderquay account. Please click here to reconnect your bank account.',
    CONTACT_SUPPORT:
      'There is an issue with the bank account connected to Alderquay. Please click here to contact support.',
    EXCEED_AVAILABLE_WITHDRAW: 'Amount to transfer cannot exceed {0}.',
    INTERNAL_AVAILABLE_TRANSFER: 'Maximum available to transfer is {0}.',
    EXCEED_MAXIMUM_DEPOSIT: 'Amount entered cannot exceed the maximum transfer amount of {0}.',
  },

  BUTTON: {
    SUBMIT: 'Submit',
    CONTINUE: 'Continue',
    GO_TO_DASHBOARD: 'Go to Dashboard',
  },

  MODAL_TEXT: {
    CANCEL: 'Cancel',
  },

  SNACKBAR: {
    TRANSFER_FETCH_ERROR: 'There was an error getting your transfer history. Pull to refresh.',
  },

  ACCOUNT_NAME: {
    MARLOW_ACCOUNT: 'Marlow Account',
    INVESTOR_ACCOUNT: 'Investor Account',
    INVESTOR_IRA_ACCOUNT: 'Investor IRA Account',
    INVESTOR_AUTO_ACCOUNT: 'Auto Investor Account',
    ENDING_IN: 'ending in ',
  },

  MAINTENANCE_MODE: {
    UH_OH: 'Uh-Oh',
    BODY_TEXT:
      'Looks like we are temporarily unavailable due to system overload or regular maintenance. Please check back soon or {0}',
    CONTACT_SUPPORT: 'contact support',
  },

  FORCE_UPDATE: {
    UPDATE_NOW: 'Update Now',
    MESSAGE:
      'This version of the app is out of date.  Please update to the latest version to continue.',
  },
};
