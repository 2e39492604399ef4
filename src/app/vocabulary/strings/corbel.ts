export const corbel = {
  INDEX: {
    NAME: 'Corbel Portfolio',
  },

  INDEX_DASHBOARD: {
    HEADER: 'Money at Work',
  },

  CORBEL_PRODUCT_DETAILS: {
    TITLE: 'Corbel Portfolio',
    OVERVIEW_METRICS: 'Overview Metrics',
    TARGET_RATE: 'Target Rate',
    DISBURSEMENT_CADENCE: 'Disbursement Cadence',
    MAX_LOAN_TERM: 'Maximum Loan Term',
    ABOUT: 'About',
    ABOUT_DESCRIPTION:
      'The Corbel Portfolio is a portfolio of Alderquay real estate loans originated by Alderquay carrying interest rates ranging between {0} - {1}.',
    // Continues ABOUT_DESCRIPTION, and so do its placeholders.
    ABOUT_DESCRIPTION_EXPANDED:
      ' New loans are added to the portfolio approximately every six months. Historically, over 95% of loans repay within 24 months. All loans will be exited within 36 months of each Corbel investment. There is a ${2} minimum initial investment.\n\nThe Corbel Portfolio offers investors high yield, diversified risk, and monthly cash flows. Investors can opt into auto reinvestment for a set-it-and-forget-it experience.',
    CORBEL_PORTFOLIO_V2_DESCRIPTION:
      'The Corbel Portfolio is a portfolio of Alderquay real estate loans, offering investors high-yield, diversified risk and reliable, weekly cash flows. ',
    CORBEL_PORTFOLIO_V2_DESCRIPTION_DESCRIPTION_EXPANDED:
      '\n\nInvestors in the Corbel Portfolio will receive weekly disbursements consisting of principal and interest for all loans that repay within a given period. Any fees will be deducted from your disbursement before it is paid to your account. Investments in the Corbel Portfolio incur a 0.25% quarterly fee.',
    READ_MORE: 'Read More',
    READ_LESS: 'Read Less',
    KEY_BENEFITS: 'Key Benefits',
    BENEFIT_1: 'Monthly Cash Flow',
    BENEFIT_1_DESCRIPTION:
      'Receive monthly disbursements on the first business day of the month for all loans that repay within the month prior.',
    BENEFIT_2: 'Set It and Forget It',
    BENEFIT_2_DESCRIPTION: 'Automatically reinvest disbursements for compounding growth.',
    BENEFIT_3: 'Instant Diversification',
    BENEFIT_3_DESCRIPTION:
      'Instantly invest in hundreds of loans originated within the last six months.',
    CASH_FLOW: 'Cash Flow',
    CASH_FLOW_DESCRIPTION:
      'Receive weekly disbursements of principal and interest for all loans that repay each week.',
    SET_AND_FORGET: 'Set It and Forget It',
    SET_AND_FORGET_DESCRIPTION:
      'Automatic reinvesting of both principal and interest to compound your portfolio value.',
    DIVERSIFICATION: 'Instant Diversification',
    DIVERSIFICATION_DESCRIPTION:
      'Instant access to a diversified portfolio of Alderquay loans with one click.',
    QUESTIONS: 'Questions? Visit our {0}',
    HELP_CENTER: 'Help Center',
    TOOLTIP_TARGET_RATE_TITLE: 'Target Rate',
    TOOLTIP_TARGET_RATE:
      'Target Rate is based on historical performance of similar loan investments. Past performance is not an indicator of future results. Investing involves risk.',
    PORTFOLIO_SPECIFICS: 'Portfolio Specifics',
    LOAN_TO_COST_RANGE: 'Loan-to-Cost Range',
    MEDIAN_LOAN_TERM: 'Median Loan Term (Mo)',
    AVERAGE_LTV: 'Average Loan LTV',
  },

  CORBEL_INVESTMENTS: {
    TITLE: 'Corbel Investment History',
    INVESTMENT: 'Corbel Investment',
  },

  DISBURSEMENTS_HISTORY: {
    NO_DISBURSEMENTS_FOUND: 'You have no disbursements at this time.',
    GROSS_DISBURSEMENT: 'Gross Disbursement',
    MANAGEMENT_FEE: 'Management Fee',
    NET_DISBURSEMENT: 'Net Disbursement',
  },

  UPGRADE_CARD: {
    LABEL: 'Upgrade your Auto-Investor account',
    BODY: 'Repayments and new funds can now be automatically invested in Corbel Portfolio.',
    CTA1: 'Learn more',
    CTA2: 'Upgrade',
    URGENT_SUB_HEADER: "Upgrades are waiting, it's time",
    URGENT_BODY:
      'Great news! Your upgrade is ready. Upgrade your account today to invest in Corbel Portfolio by {0}.',
    PAUSED_LABEL: 'Your Account Is Paused',
    PAUSED_BODY: 'You need to upgrade your account to continue investing.',
  },
};
