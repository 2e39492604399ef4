import { draftWording } from './draftWording';

export const tooltips = {
  TOOLTIP: {
    TRANSFER_AND_INVEST_TITLE: 'Transfer & Invest',
    TRANSFER_AND_INVEST_MESSAGE:
      'Earn {0} in investor credits for every {1} transferred and invested by {2}; Earn up to {3}. Transfers do not need to be a single lump sum.',
    CONTACT_SUPPORT_MESSAGE:
      '\nIf you need assistance linking or unlinking a bank account, please {0}.',
    LOAN_FOOTNOTE: draftWording.loanFootnote,
    OFFERING_CIRCULAR: 'offering circular',
    TOTAL_PORTFOLIO_VALUE_TITLE: 'Total Portfolio Value',
    TOTAL_PORTFOLIO_VALUE_DESCRIPTION:
      'The current total dollar amount of your funds invested across all active accounts and your cash balance.',
    MONEY_AT_WORK_TITLE: 'Money at Work',
    MONEY_AT_WORK_DESCRIPTION:
      "The current dollar amount of all your investments combined. This includes the initial money you've invested along with any gains or losses from your investments' performance.",
    CASH_TARGET_TITLE: 'Passive Income Target',
    CASH_TARGET_DESCRIPTION:
      'The amount set aside each month for you to withdraw instead of being invested, which we recommend keeping below 2% of your total portfolio.',
    AVAILABLE_TO_INVEST_TITLE: 'Available to Invest',
    AVAILABLE_TO_INVEST_DESCRIPTION: 'The cash in your account that is ready to be invested.',
    AVERAGE_REPAYMENT_RETURN_INTEREST_DESCRIPTION:
      'This is the interest you have earned expressed on an annualized basis, weighted according to your repayments.',
    TOTAL_LOANS_TITLE: 'Total Loans*',
    TOTAL_LOANS_DESCRIPTION: 'The number of LROs you are currently invested in.',
    ANNUALIZED_RETURN_TITLE: 'Annualized Return',
    PENDING_TRANSFER_TITLE: 'Pending Transfer',
    PENDING_TRANSFER_DESCRIPTION:
      "The dollar amount you've initiated to transfer into your account. During this processing period, which typically takes a few business days, the funds are en route to your account but are not yet fully available for use.",
    NET_EARNINGS_TITLE: 'Net Earnings',
    NET_EARNINGS_DESCRIPTION: 'The interest repaid to you so far, less any losses.',
    PROJECTION: {
      HEADER_1: 'How it works:',
      MESSAGE_1:
        'This graph projects your account’s growth over a selected time frame, assuming Alderquay’s historical annualized return of 10% (inclusive of losses).\n\nEnter a one-time or recurring transfer amount, set your desired duration, and watch how your account grows over time.\n\nThe data provided is for educational and illustrative purposes only, based on past performance and hypothetical scenarios, and should not be considered a guarantee of future investment performance.',
    },
    GET_FIT: {
      HEADER_1: 'Your 2024 Resolution:\nGet Financially Fit',
      MESSAGE_1: 'Small, regular steps are the easiest way to build an investing habit.',
      HEADER_2: 'Discover Projections:',
      MESSAGE_2A: 'See how your account could grow with the amount and time frame you choose',
      HEADER_3: 'Enhanced Recurring Transfers:',
      MESSAGE_3A: 'Weekly, biweekly, or monthly transfers on the day of your choosing',
      MESSAGE_3B: 'Bimonthly transfers on the 1st and 15th',
      MESSAGE_4: 'Pick a pace that suits you, and change it whenever you like.',
    },
    CORBEL_UPGRADE: {
      HEADER: 'Upgrade, you earned it',
      MESSAGE:
        'Great news! You can now automatically invest in our new Corbel Portfolio. Corbel is an improved “Set-and-forget” investing experience created to diversify your investments into a portfolio of hundreds of loans, and provide you with passive income.',
      BULLET_1: 'Hands-off portfolio diversification',
      BULLET_2: 'Instantly invest in hundreds of loans',
      BULLET_3: 'Earn passive investment income',
      LEGAL_MESSAGE:
        'By upgrading your account, you are agreeing to the terms of the {0} and acknowledge receipt of these agreements and of the {1}.\u00a0',
      LEFT_BUTTON: 'Learn more',
      RIGHT_BUTTON: 'Upgrade',
      SUBTEXT: 'Have questions? {0}',
      SUBTEXT_LINK: 'More info here',
    },
  },
};
