import { settings } from '@/platform/settings';
import { draftWording } from './draftWording';

export const bankAccounts = {
  MANAGE_ACCOUNTS: {
    CHANGES_ALLOWED_AFTER: 'Changes allowed after {0}',
    NO_BANK_ACCOUNT_CONNECTED: 'No bank account connected',
    PROBATIONARY_PERIOD_DESCRIPTION:
      'You may not make changes to your bank account within {0} days of your first funds transfer from that account.',
    REMOVE_ACCOUNT: 'Remove Bank Account',
    LINK_ACCOUNT: 'Link Bank Account',
    LINK_ACCOUNT_DESC: 'Please link your bank account to start investing.',
    UNLINK_ACCOUNT: 'Fix Bank Account',
    UNLINK_ACCOUNT_DESC: 'There is an issue with the bank account connected to Alderquay.',
    CONTACT_SUPPORT: 'Contact Support',
    CONTACT_SUPPORT_DESCRIPTION:
      'There is an issue with the bank account connected to Alderquay. Please tap here to contact support.',
    SUCCESSFULLY_REMOVED: 'Successfully Removed',
    FAILED_TO_REMOVE: 'Failed to Remove.  Please try again.',
    ALERT_ACCOUNT_PENDING: 'Your account is currently pending.',
    VERIFY_DEPOSITS: 'Verify Deposits',
    VERIFY_DEPOSITS_DESCRIPTION: ' Your account is currently pending deposit verification.',
    MICRO_DEPOSIT_DESCRIPTION:
      'NOTE: After five unsuccessful attempts, your account will be locked and you will need to contact ',
    MICRO_DEPOSIT_CUSTOMER_SUPPORT: 'customer support.',
    MICRO_DEPOSIT_VERIFICATION_FAILED:
      'One or both of the amounts do not match our records. Check your account for deposits made by “AQ” and try again.\n\nFor security reasons, after 5 total failed attempts, you’ll be locked out of your account and will need to {0}.',
    MICRO_DEPOSIT_MESSAGE1: 'Micro-Deposit Amount 1',
    MICRO_DEPOSIT_MESSAGE2: 'Micro-Deposit Amount 2',
    MICRO_CHECKING: 'Checking',
    MICRO_SAVINGS: 'Savings',
  },

  LINK_BANK_ACCOUNT: {
    HAS_ISSUE_NOTIFICATION:
      'Your bank account failed.  Please retry or choose a different account or connection type below.  If you continue to have issues, please {0}.',
    LINK_EXISTING: 'Existing Bank Account ',
    LINK_MARLOW_DETAIL: 'Link your existing Marlow bank account',
    HEADER: 'Link bank account:',
    PLAID_BUTTON_CTA: 'Connect My Bank',
    ONBOARDING_HEADER: "You're seconds away from investing",
    ONBOARDING_DETAIL: 'Get started by funding your account to make your first investment today.',
    ADD_WITH_INSTANT: 'Instantly link Bank Account',
    ADD_WITH_INSTANT_SUB: 'with our third party, Plaid*',
    ADD_WITH_MICRODEPOSIT: 'Manually link Bank Account',
    MICRODEPOSIT_DURATION: 'up to 5 days',
    CTA_TRY_AGAIN: 'Try to Connect Again',
    // The bank-link error screen compares its message with this text to choose its link.
    TRY_MICRODEPOSIT: 'Additionally, you may choose to connect with micro deposits instead',
    CONTACT_SUPPORT: 'Contact Support',
    DISCLAIMER: draftWording.plaidDisclaimer,
    PRIVACY_POLICY: 'PLAID PRIVACY POLICY.',
    PRIVACY_POLICY_URL: settings.PLAID_PRIVACY_POLICY_URL,
    UNLINK_TRUSTLINE_ERROR: 'error unlinking trustline: ',
    UNLINK_WARNING_MESSAGE:
      'You will not be able to withdraw any funds from your Alderquay account if you remove your bank connection.',
    UNLINK_CONFIRM: 'Yes, Remove',
    MODAL_ARE_YOU_SURE: 'Are You Sure?',
    LINK_ERROR: 'Try linking again, or use another method.',
    LINK_MARLOW_ERROR: 'Error loading account data.  Try again',
    LINK_AQ_TO_AQ3_ERROR: 'Error loading account data.  Try again',
    LINK_AQ_TO_AQ3_DETAIL: 'Link your existing {0} bank account to your {1}.',
    LINK_AQ3_TO_AQ_DETAIL: 'Link your existing {0} bank account to your Investor account.',
  },

  LINK_MICRODEPOSITS: {
    BODY_MESSAGE:
      'Micro-deposits are generally less than $1 and can be as small as $0.02.  They are also typically deposited in pairs; within one to three business days of linking your account to Alderquay.  When successful, we will send you an email confirmation.',
    ACCOUNT_TYPE: 'What Type of Account? ',
    ROUTING_INPUT_LABEL: 'Routing Number ',
    ACCOUNT_INPUT_LABEL: 'Account Number ',
    HINT_NINE_DIGITS_EXACT: 'Must be exactly 9 digits',
    HINT_ACCOUNT_NUMBER_REQUIRED: 'Bank Account Number Required',
    LINK_FAILURE:
      'We are having trouble connecting your account at this time. Please try to connect again, or {0}.',
    TRY_PLAID: 'Additionally, you may choose to connect with Plaid instead.',
    PLAID_LINK_TEXT: 'Connect with Plaid Instead',
    SORRY: "We're Sorry",
  },

  VERIFY_DEPOSITS: {
    VERIFY_MICRO_DEPOSITS: 'Verify Micro-Deposits',
    SUCCESS_COPY: 'We have successfully connected your bank account to your Alderquay account.',
    ONBOARD_FINISH_SETUP_COPY:
      'To finish setting up your account to start investing, simply transfer in at least ${0}.',
    LOCKOUT_MESSAGE:
      'For security reasons, we had to lock your account. \n\n\n\n For help, please {0}',
    CONTACT_SUPPORT: 'contact support',
  },
};
