export const dashboard = {
  DASHBOARD: {
    CAROUSEL_LABEL: 'Discover',
    BALANCE_LABEL: 'Available to Invest',
    TOTAL_PORTFOLIO_VALUE_LABEL: 'Total Portfolio Value',
    USER_ACCOUNTS_LABEL: 'My Accounts',
    TRANSFER_INVEST_PROMO: 'Get {0} for Every {1}\n{2}',
    TRANSFER_INVEST_PROMO2: 'Earn rewards through {0}. {1}',
    TRANSFERRED_AND_INVESTED: 'Transferred & Invested',
    TERMS_AND_CONDITIONS: 'Terms & Conditions',
    MINIMUM_INVESTMENT:
      "Minimum investing amount is $10.  You'll need liquid funds to clear before you can invest!",
    NEXT_STEPS: {
      SECTION_HEADER: 'Next Steps',
      VERIFY_EMAIL_TITLE: 'Verify Email',
      VERIFY_PHONE_TITLE: 'Verify Phone Number',
      VERIFY_VIA_CODE: "We'll send you a 6 digit code",
      VERIFY_ADDRESS_TITLE: 'Country/Zip Code',
      VERIFY_ADDRESS_DESCRIPTION: "Tell us where you're from",
      TRANSFER_FUNDS_TITLE_NOT_STARTED: 'Add Funds',
      TRANSFER_FUNDS_DESCRIPTION_NOT_STARTED: 'Fund your account with min. $100',
      TRANSFER_FUNDS_TITLE_INITIATED: 'Transfer Initiated',
      TRANSFER_FUNDS_TITLE_COMPLETE: 'Funds Successfully Transferred',
      INVEST_TITLE: 'Invest',
      INVEST_DESCRIPTION: 'Explore our Products',
    },
  },

  MODAL: {
    NO_ADDRESS_TITLE: 'Address Required',
    NO_ADDRESS_MESSAGE: 'In order to invest with Alderquay, you must provide your address.',
    NO_ADDRESS_CTA: 'Update Address',
  },

  ACCOUNT_DASHBOARD: {
    PRODUCT_PERCENTAGE: '{0} of Account',
  },

  ACCOUNT_SECTION: {
    EQUITY: 'Alderquay Stock',
    LROS: 'LROs',
    NOTES: 'Notes',
    ADVANCES: 'Advances',
    KILN: 'Kiln',
  },

  AQ3_DASHBOARD: {
    PAUSED_NOTIFICATION: '{0} is off.  Your funds are currently not being invested.',
    PAUSED_BOLD: 'Auto Invest',
    SETTINGS: 'Settings',
    RECENT_TRANSACTIONS: 'Transactions',
    VIEW_ALL: 'View All',
    DATE: 'Date',
    DESCRIPTION: 'Description',
    AMOUNT: 'Amount',
    TOTAL_LOANS: 'Total Loans  {0}',
    TRANSACTIONS_HEADER: 'Transactions',
  },

  LRO_DASHBOARD: {
    TITLE: 'LROs',
    HEADER: 'Money at Work',
    SUBHEADER: 'Total LROs {0}',
    AVAILABLE_TO_INVEST: 'Available to Invest',
    CTA_ADD_FUNDS: 'Add Funds',
    CTA_INVEST: 'Invest',
    LRO_SUMMARY: 'LRO Summary',
  },

  LINE_CHART: {
    NO_DATA: 'No investments to show. Transfer and Invest to see your money grow!',
    PENDING_FUNDS_TRANSFER_SCHEDULED_TO_INVEST:
      'Your investment is scheduled and will automatically run when your funds transfer clears.',
    NO_DATA_PENDING_TRANSFER:
      'Your funds transfer is pending. We will notify you when it is available to invest.',
    NO_DATA_FUNDS_POSTED: 'You have {0} available in your account. {1} to see your money grow.',
    INVEST_NOW: 'Invest now',
  },

  STATIC_DISCOVER_CARDS: {
    REFER_CARD_TITLE: 'Refer and Earn',
    REFER_CARD_BODY: 'Receive a {0} credit when your friend invests their first {1}.',
    RECURRING_INVESTMENTS_TITLE: 'Make it a Habit',
    RECURRING_INVESTMENTS_BODY: 'Set up recurring {0} to continue your Alderquay journey!',
  },
};
