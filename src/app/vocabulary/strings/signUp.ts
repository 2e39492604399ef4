/*
 * Supplies the wording for creating an account, from the opening chat and returns calculator to
 * form validation, password strength and code verification. SIGN_UP groups its texts by step, one
 * level deeper than usual, so a path looks like `strings.SIGN_UP.LOCATION.CHAT_MESSAGE` and each
 * step can have its own CHAT_MESSAGE. CREATE_ACCOUNT is flat and holds the form's labels, errors
 * and dialogs. The accreditation conditions come from `draftWording`, which also feeds the
 * onboarding texts, so a change of wording there must suit both places.
 */
import { draftWording } from './draftWording';

export const signUp = {
  SIGN_UP: {
    PROJECTION_HEADER_SUBTEXT: 'Projected returns in 10 years',
    PROJECTION_OPT_IN: {
      CHAT_MESSAGE:
        'Welcome to Alderquay! My name is Wren. Can I show you how Alderquay can help you passively earn money from investing in real estate backed loans? What would you like to do first?',
      CONTINUE_BUTTON: 'Try the investing calculator\u00a0>',
      CONTINUE_BUTTON_SUBTITLE:
        'Play around with different investing amounts before getting started.',
      SKIP_BUTTON: "I'd like to {0} >",
      SIGN_UP: 'Sign up',
      SKIP_BUTTON_SUBTITLE: 'I am ready to begin my real estate investing journey.',
    },
    PROJECTION_CHOOSE_AMOUNT: {
      CHAT_MESSAGE:
        'Try out different investing amounts so you can better understand your potential earnings on Alderquay.',
      CUSTOM_BUTTON: 'Enter Custom Amount',
      MINIMUM_FIRST_TRANSFER_AMOUNT_ERROR: 'Minimum first transfer amount is {0}',
    },
    PROJECTION_DISPLAY: {
      CHAT_MESSAGE:
        'Wow! Nice work. Sign up now with your {0} account to start earning passive income.',
      FREE: 'FREE',
      BUTTON: 'Sign up for a {0} account',
      DETAIL: 'Your Projected Account Value*',
      FINE_PRINT:
        '*Projected return over 10 years while reinvesting earnings monthly, quarterly, or yearly at 10% APY. These returns are not promised and are subjected to market conditions, fees, and taxes.',
    },
    EMAIL_PASSWORD: {
      CHAT_MESSAGE: "Ok, let's get started with your account creation. Who are we talking to?",
    },
    PHONE_NUMBER: {
      VERIFY_PHONE_NUMBER_CHAT_MESSAGE:
        'Good first step! We need to verify a couple of things before we get started.',
      VERIFY_EMAIL_INSTEAD: 'Verify your email instead?',
      VERIFY_PHONE_NUMBER_INSTEAD: 'Verify your phone number instead?',
    },
    CONTACT_INFORMATION_VERIFICATION: {
      EMAIL_CHAT_MESSAGE: 'Great! Please check your email {0} for your verification code.',
      PHONE_CHAT_MESSAGE: 'Great! Please check your phone {0} for your verification code.',
    },
    LOCATION: {
      CHAT_MESSAGE: "Thanks for sharing, {0}.  It's nice to meet you.  Where do you live?",
    },
    INDIVIDUAL_OR_BUSINESS: {
      CHAT_MESSAGE:
        'All investor types are welcomed, but how should we classify you on Alderquay as an investor?',
      INDIVIDUAL_BUTTON: "I'm an individual",
      BUSINESS_BUTTON: "I'm a business",
      NEED_INFORMATION: "You'll need your business information",
    },
    ACCREDITED: {
      CHAT_MESSAGE:
        'Cool, are you an accredited investor? We might have some special products for you. {0}',
      LEARN_MORE: 'More Here',
      ACCREDITED_BUTTON: 'Yes, I am accredited',
      ACCREDITED_BUTTON_SUBTITLE: 'Unlock more $$ investing products',
      NOT_ACCREDITED_BUTTON: 'No, I am not accredited',
    },
    ACCREDITED_INVESTOR_SIGNATURE: {
      CHAT_MESSAGE:
        'Great news! Accredited investors can join our {0}. Simply verify your eligibility and sign up below.',
      SUMMIT_INVESTOR_PROGRAM: 'Summit Investor Program',
    },
    REFERRAL_CODE: {
      CHAT_MESSAGE: "Have a referral code? Pop it in here, and we'll take care of the rest!",
    },
  },

  CREATE_ACCOUNT: {
    INVALID_ZIPCODE: 'Invalid zipcode',
    INVALID_PHONE_NUMBER: 'Invalid phone number',
    INVALID_EMAIL: 'Invalid email',
    NOT_AVAILABLE: 'Not available',
    INTERNATIONAL_PHONE_NUMBER:
      'Verification for non-US phone numbers is not available.  Please verify your email instead.',
    SIGN_OUT_MODAL_TITLE: 'Sign out?',
    SIGN_OUT_MODAL_MESSAGE: 'Are you sure you want to sign out?',
    SIGN_OUT_MODAL_BUTTON_TEXT: 'Sign out',
    SIGN_OUT_MODAL_LEFT_BUTTON_TEXT: 'Cancel',
    CONTINUE: 'Continue',
    EMAIL_FORMAT: 'Email format = name@example.com',
    EMAIL_REQUIRED: 'Required',
    PASSWORD_REQUIRED: 'Please make sure to include all requirements below',
    FULL_NAME_LABEL: 'Full Legal Name',
    EMAIL_LABEL: 'Email Address ',
    REFERRAL_CODE_LABEL: 'Referral code?',
    PASSWORD_LABEL: 'Password ',
    ALREADY_USER: 'Already have an account? {0}',
    LOG_IN: 'Log In',
    REQUIRED: 'Required',
    FIRST_AND_LAST_REQUIRED: 'First and last name required',
    NO_MIDDLE_NAME: 'First and last name only (no middle name or initials)',
    ZIP_CODE: 'Zip Code',
    COUNTRY: 'Country',
    ZIP_CODE_REQ: 'Must be only digits',
    ZIP_CODE_WARNING: 'Must be exactly 5 digits',
    PASSWORD_WEAK: 'Weak',
    PASSWORD_NEEDS_IMPROVEMENT: 'Needs Improvement',
    PASSWORD_OKAY: 'Okay',
    PASSWORD_STRONG: 'Strong',
    PASSWORD_AT_LEAST_8: 'At least 8 characters',
    PASSWORD_ONE_NUMBER: 'One Number',
    PASSWORD_ONE_SYMBOL: 'One Symbol',
    PASSWORD_ONE_UPPERCASE: 'One Uppercase Letter',
    PASSWORD_ONE_LOWERCASE: 'One Lowercase Letter',
    VERIFY_CODE_ERROR_TITLE: 'An unexpected error has occurred',
    TRY_AGAIN_LATER: 'Please try again later',
    VERIFY_INVALID_CODE_TITLE: 'Your verification code is invalid',
    VERIFY_INVALID_CODE: 'Please enter a valid code to continue.',
    VERIFY_CODE_EXPIRED_ERROR_TITLE: 'Your verification code has expired',
    VERIFY_CODE_EXPIRED_ERROR: "Press 'Resend' below to receive a new one",
    VERIFY_TOO_MANY_ATTEMPTS:
      'Looks like there was a problem confirming your email account. Please {0} or go back and try to resend!',
    VERIFY_TOO_MANY_ATTEMPTS_CONTACT_SUPPORT: 'contact support',
    VERIFY_TOO_MANY_SENDS:
      "You've sent too many verification emails recently. Please wait and try again.",
    OPTIONAL: '(optional)',
    MODAL_COPY: draftWording.accreditationConditions,
    LEARN_MORE: 'Learn More',
    NEW_BANK_PROMPT:
      'In order to set up your account for your first investment, please connect your bank account and add at least ${0} to your new account.',
    READY_TO_INVEST: "You're ready to invest!",
    START_INVESTING: 'Start Investing',
    RESUBMIT_INFO:
      'We had trouble verifying your identity through our third-party provider. Please check your spelling and formatting, and then re-submit your form.\nNOTE: PO boxes are not recognized.',
    REFERRAL_CODE_SUCCESS:
      'Success! Referral bonus will be earned when you meet the terms and conditions of the referral program.',
    REFERRAL_CODE_ERROR: 'Oops! Looks like that code is invalid.',
    CHECK_YOUR_EMAIL: 'Check Your Email',
  },
};
