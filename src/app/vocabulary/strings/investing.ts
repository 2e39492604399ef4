import { draftWording } from './draftWording';

export const investing = {
  INVESTMENT: {
    INVEST: 'Invest',
    HOW_MUCH: 'How much would you like to invest?',
    BLENDED_RATE: 'Blended Rate',
    BLENDED_RATE_DESCRIPTION:
      'The {0} is the weighted average of the interest rates of individual LROs within a group of LROs.\n  \nLearn more about {1}.',
    TERM: 'Projected Term',
    EXPECTED_RETURN: 'Expected Return',
    EXPECTED_RETURN_DESCRIPTION:
      '{0} is an estimated value.  The expected return for an individual loan is its yield, multiplied by the amount invested, multiplied by the time until maturity.  The expected return for a batch of loans is the sum of all expected returns for the individual loans.',
    MATCHING_LOAN: 'Matching Loan',
    MATCHING_LOANS: 'Matching Loans',
    CHOOSE_RISK_HEADER: 'Please select a strategy from below.',
    LOW_RISK: 'Conservative',
    MODERATE_RISK: 'Moderate',
    HIGH_RISK: 'Dynamic',
    TOTAL_TO_INVEST: 'Total to Invest',
    CONSERVATIVE_REVIEW: 'Conservative: Grades A, B, C',
    MODERATE_REVIEW: 'Moderate: Grades B, C, D, E',
    DYNAMIC_REVIEW: 'Dynamic: Grades C, D, E, F, G',
    MORE_DETAIL: 'more detail',
    INVESTING: 'Investing',
    AUTHORIZE_TERMS_CHECKBOX: 'I have read and agree to Alderquay Investor Account {0}.',
    AGREE_TERMS_CHECKBOX:
      'I have read, agree, and satisfy the terms outlined in the {0}, {1}, and {2}.',
    AGREEMENT_MODAL:
      'To invest, you must read, satisfy, and agree to Alderquay’s terms and conditions.',
    REIT2_CAVEAT:
      'Solicitation of interest. Please review the filed offering circular. A final offering circular will be sent upon qualification.',
    NO_LOANS: 'No loans matching your selection. Go back and try again.',
    INVESTOR_AGREEMENT: 'Investor Agreement',
    LRO_AGREEMENT: 'LRO Agreement',
    OFFERING_CIRCULAR: 'Offering Circular',
    DONE: 'Done',
    INCREMENT_HINT: '(In increments of $10)',
    INCREMENT_ERROR: 'Investment amount must be in multiples of $10',
    ZERO_ERROR: 'Investment amount must be greater than $0',
    CONGRATULATIONS: 'Congratulations!',
    SUCCESSFUL_INVESTMENT: 'You have successfully invested ${0} into Alderquay LROs!',
    CONFIRMATION_EMAIL: 'Transaction confirmation details will be sent to {0}',
    EMAIL_FAILURE: 'If you do not receive a confirmation email, please {0}.',
    CONTACT_US: 'Contact Us',
    CONTACT_SUPPORT: 'contact support',
  },

  INVESTMENT_FLOW: {
    INVEST: 'Invest',
    INVEST_IN: 'Invest in:',
    PAY_WITH: 'Pay with:',
    TO_ACCOUNT_LABEL: 'Account to hold this investment:',
    FREQUENCY: 'Frequency:',
    STARTING_ON: 'Starting on:',
    CONTINUE: 'Continue',
    ENTER_AMOUNT_ERROR: 'Please enter how much money you want to invest.',
    RECURRING_MINIMUM_ERROR: 'Investment amount must be $10.00 or greater.',
    RECURRING_UPDATE_ERROR:
      'Something went wrong while updating your recurring investment schedule. Please try again later.',
    BANK_SELECTION_ERROR: 'Please select a bank account from which to invest.',
    CANCEL_MODAL_TITLE: 'Cancel this transfer?',
    CANCEL_MODAL_MESSAGE: 'You will permanently cancel this recurring investment.',
    CANCEL_MODAL_BUTTON: 'Yes, Cancel',
    CANCEL_MODAL_SUBBUTTON: 'Not now',
    CANCEL_FAIL_TITLE: 'Cancel Failed',
    CANCEL_FAIL_MESSAGE:
      'There was an error cancelling your recurring investment schedule. Please try again later.',
    CANCEL_FAIL_BUTTON: 'Ok',
    SUCCESS: {
      TITLE: 'Investment\nplaced',
      MESSAGE:
        'You’re investing into the Corbel Portfolio (Jan ‘25) Congrats! It can take 1–2 business days to be fully invested.',
    },
  },

  INVESTMENTS: {
    NO_INVESTMENTS_FOUND:
      'No investments found. Deposit funds into this account to begin investing automatically.',
    MODAL_TITLE: 'Cancel Your Investment?',
    MODAL_MESSAGE: 'Are you sure you want to cancel your investment?',
    MODAL_CANCEL: 'Yes, Cancel',
    MODAL_KEEP: 'No, Keep',
  },

  ACCOUNT_RUNS: {
    HIGH_INTEREST_MODAL_MESSAGE:
      'We always round up to the nearest penny for any investment you are repaid. You are taking a risk with your money, and we think you should get a return.\n\nFor investments of short durations, this can lead to a very large return percentage. As you get more repayments, these investments average out to rates that are very close to the payout returns of the underlying investments.',
    NO_INVESTMENTS_FOUND:
      'No investments found. Deposit funds into this account to begin investing automatically.',
    MODAL_TITLE: 'Cancel Your Investment?',
    MODAL_MESSAGE:
      'Cancelling your investment will cancel all transactions within this run and pause your account. This should take a few minutes to complete.',
    MODAL_CANCEL: 'Yes, Cancel',
    MODAL_KEEP: 'No, Keep',
  },

  AQ3_SETTINGS: {
    CASH_TARGET:
      'Set a monthly cash target for passive income.  These funds will be set aside for immediate withdrawal, and will not be invested.  We recommend a value less than 2% of your total portfolio.',
    SAVE_SUCCESS: 'Settings saved successfully',
    SAVE_FAILURE: 'Settings failed to save',
    BUTTON: 'Save',
    AUTO_INVEST: 'Auto Invest',
    AUTO_INVESTING_TOGGLED_ON: 'Your funds and interest earned will be automatically invested.',
    AUTO_INVESTING_TOGGLED_OFF:
      'Your funds are currently not being invested. To resume, simply turn on Auto Invest.',
    CASH_TARGET_LABEL: 'Passive Income',
    DISABLED_MESSAGE: 'This option will be available after your first investment run.',
    REIT_EARLY_ACCESS_DESCRIPTION: draftWording.corbelTermsInvitation,
    REIT_EARLY_ACCESS_DESCRIPTION_ACCEPTANCE:
      'Your investments are being directed into the Corbel Portfolio.\n\nYou have agreed to the terms of the {0} and acknowledge receipt of these agreements and the {1}.',
    REIT_SUBSCRIPTION: 'Subscription Agreement',
    REIT_OFFERING_CIRCULAR: 'Offering Circular',
    REIT_QUESTION: 'Have questions? ',
    REIT_LINK: 'More info here',
    REIT_ACCEPT: 'Accept',
    NEW_TERMS_AND_CONDITIONS: 'New Terms and Conditions',
    TERMS_AND_CONDITIONS: 'Terms and Conditions',
  },

  AQ3_CREATE_ACCOUNT_SUCCESS: {
    AUTO_LINKED_ACH:
      "We've linked this account to your existing {0}, but you can change this at any time in your account settings.",
    SUCCESS: 'Congratulations, your {0} has successfully been opened!',
    SUCCESS_MESSAGE: draftWording.autoInvestorAccountOpened,
    BUTTON: 'Add Funds',
  },
};
