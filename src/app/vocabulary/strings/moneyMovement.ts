/**
 * Supplies the wording for moving money, from one-time and recurring transfers to their outcomes,
 * history and a feedback prompt. `strings` spreads this object shallowly, so a section name reused
 * in a module spread later replaces the whole section here instead of merging with it. Numbered
 * placeholders are filled by position, so translating or rewording may move {0}, but renumbering
 * it breaks callers. In the `${0}` texts the dollar sign is literal: passing 500 gives "$500",
 * while "$500" would show two signs. Keep those in ordinary quotes, because in backticks `${0}` is
 * evaluated at once to 0 and the placeholder is lost.
 */
export const moneyMovement = {
  TRANSACTION_PATH_BUTTONS: {
    MOVE_MONEY: 'Move Money',
    INVEST: 'Invest',
  },

  TRANSFERS: {
    SUCCESS_SCHEDULE_RECURRING: 'Recurring transfer scheduled successfully',
    SUCCESS_EDIT_RECURRING: 'Recurring transfer updated successfully',
    CANCEL_RECURRING: 'Yes, Cancel',
    GO_BACK_RECURRING: 'Never Mind, Go Back',
    OPTIONS_RECURRING: 'How will you be investing today?',
    ONE_TIME: 'One time transfer',
    RECURRING_NEW: 'Set up recurring transfers',
    RECURRING_ADDITIONAL: 'Set up additional recurring transfers',
    SCHEDULED_RECURRING: 'Scheduled Recurring Transfers ({0})',
    RECURRING_TRANSFERS_AND_INVESTMENTS: 'Recurring Transfers & Investments',
    FREQUENCY: 'Frequency:',
    EDIT_TRANSFER: 'Edit',
    MINIMUM_FUNDS_TRANSFER_DETAIL: '(Minimum first investment is ${0})',
    MINIMUM_FUNDS_TRANSFER_ERROR:
      'The number entered is below the minimum first time investment amount of ${0}.',
    CONFIRM: 'Move Money',
    ONBOARDING_CONFIRM: 'Invest',
    CONTINUE: 'Continue',
    WHICH_ACCOUNT_TO_TRANSFER_TO: 'To which account do you wish to transfer?',
    WHICH_ACCOUNT_TO_TRANSFER_FROM: 'From which account do you wish to transfer?',
    AMOUNT: 'What amount do you want to transfer into your {0}?',
    // Compared with a bank's name, to show our own logo for it.
    ALDERQUAY: 'Alderquay',
    REQUIRED: ' (required)',
    FUNDS_STATEMENT:
      'Account dollar amounts represent cleared funds. Newly deposited funds may take up to ten business days to become available for transfer.',
    VERIFY: 'Continue',
    TOTAL: 'Total Amount:',
    WITHDRAW: 'Transfer From:',
    DEPOSIT: 'Transfer To:',
    ESTIMATE: 'Estimated Post Date:',
    SUCCESS_WITHDRAW: 'Your transfer will arrive in your bank account within 3-5 business days.',
    SUCCESS_AQ3_ACCOUNT_TRANSFER_INTERNAL: 'Your transfer should post within a few minutes.',
    SUCCESS_AQ2_ACCOUNT_TRANSFER_INTERNAL: 'Your transfer will arrive within a few minutes.',
    SUCCESS_AQ3_ACCOUNT_TRANSFER_EXTERNAL:
      'Your transfer will arrive within within 3-5 business days.',
    SUCCESS_AQ2_ACCOUNT_TRANSFER_EXTERNAL:
      'Your transfer will arrive within within 3-5 business days.',
    FAILURE: 'Failed to process. Try again.',
    REQUIRED2: ' Required.',
    STARTING_ON: 'Starting on:',
    SUCCESS_SCHEDULE_RECURRING_MESSAGE:
      'NOTE: Scheduled funds transfers will generally post within 5 business days.',
    RECURRING_TRANSFER_END_OF_MONTH_CAVEAT:
      ' Transfers scheduled on the 29th-31st of the month will be processed on the last day of the month in shorter months.',
    RECURRING_TRANSFER_PROMO_BUTTON: 'Set Up Now',
    RECURRING_TRANSFER_PROMO_EXPLANATION:
      'Choose an amount and a schedule once, and we will move the money into your account for you.',
    RECURRING_TRANSFER_PROMO_ENHANCED: 'Enhanced Recurring Transfers:',
    RECURRING_TRANSFER_PROMO_ENHANCED_1:
      'Weekly, biweekly, or monthly transfers on the day of your choosing',
    RECURRING_TRANSFER_PROMO_ENHANCED_2: 'Semimonthly transfers on the 1st and 15th',
    RECURRING_TRANSFER_PROMO_TOOLTIP_LABEL: 'Set up Recurring Transfers',
    NO_TRANSFER_HISTORY: 'No transfer history available',
    INVESTMENT_ALLOCATION: 'Investment Allocation:',
    CORBEL_PORTFOLIO: 'Corbel Portfolio',
    MARLOW_BALANCE:
      'You have {0} in your Marlow account. Since Marlow is no longer supported, you can transfer it to Alderquay to invest or withdraw it.',
    MARLOW_BALANCE_CTA: 'Move funds',
    SUCCESS_MODAL_ETA: 'You will be fully invested in the Corbel in 1-2 business days.',
    CANCEL_RECURRING_TRANSFER: 'Cancel Recurring Transfer',
    CANCEL_MODAL_TITLE: 'Cancel this transfer?',
    CANCEL_MODAL_MESSAGE: 'You will permanently cancel this recurring transfer.',
    CANCEL_MODAL_BUTTON: 'Yes, Cancel',
    CANCEL_MODAL_SUBBUTTON: 'Not now',
    CANCEL_FAIL_TITLE: 'Cancel Failed',
    CANCEL_FAIL_MESSAGE:
      'There was an error cancelling your recurring transfer schedule. Please try again later.',
    CANCEL_FAIL_BUTTON: 'Ok',
  },

  RECURRING_TRANSFERS: {
    NO_ACCOUNT_SELECTED: 'No account selected',
    START_MOVED_TITLE: 'Check the start date',
    START_MOVED_MESSAGE:
      'The start date has passed, so we moved it to tomorrow. Please confirm again.',
    CONFIRM_TRANSFER: 'Confirm Transfer',
    VALIDATION_REQUIRED: 'required',
    VALIDATION_MINIMUM_FIRST_TRANSFER: 'Minimum first transfer is ${0}',
    VALIDATION_GREATER_THAN_AMT: 'Must be more than $10.00',
    AMOUNT_TO_TRANSFER: 'Amount:',
    FREQUENCY: 'Frequency:',
  },

  FUNDS_TRANSFER_SUCCESS: {
    MESSAGE:
      'Your transfer should post in 1-5 business days. Once your funds transfer has posted, it will be automatically invested across our entire portfolio.',
    MESSAGE_ALT:
      'Your transfer should post within 5 business days, but typically only takes several hours. Once your funds transfer has posted, it will be automatically invested into hundreds of loans backed by real estate.',
    RECURRING_TRANSFER_MESSAGE: 'Your recurring transfer was scheduled successfully.',
    PUSH_NOTIFICATION_PROMPT_MESSAGE:
      'Would you like to receive push notifications when we receive your funds and be notified of other important account activity?',
    TRANSFER_COMPLETED: 'Transfer Completed',
    EXTERNAL_TRANSFER:
      "Most transfers take 1-2 business days to complete, you'll be notified when it's completed. You can view our investing products to find what's best for your investing goals.",
    TRANSFER_AMOUNT_SUBTEXT: 'Pending',
    VIEW_OPTIONS_TITLE: 'View your investing options',
    VIEW_OPTIONS: 'Check out our investing products to see what fits for you >>>>',
  },

  TRANSFER_HISTORY: {
    DESCRIPTION: '{0} - from {1} to {2}',
  },

  BOTTOM_SHEET: {
    FEEDBACK_REQUEST: {
      HEADER: "How's your Alderquay experience been?",
      CTA_PRAISE: "It's been great!",
      CTA_CRITICISM: 'It could be better!',
      OPT_OUT: "Please don't show me again",
    },
  },
};
