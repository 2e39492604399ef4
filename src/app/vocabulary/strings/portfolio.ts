/**
 * Provides the labels and explanations for account value, holdings, repayments and projections. No
 * text takes a placeholder, so figures have to be shown beside the wording, and a few labels end
 * in spaces for that reason. The same term is spelled out under several keys and again inside
 * tooltips, so renaming "Money at Work" means changing each of them. ACCOUNT_VALUE_TOOLTIP defines
 * a sum: $200 available, $1,000 at work and $5 of accrued interest make $1,205. Note that
 * REPAYMENT_HISTORY is a text within EARNINGS but a section of column labels at the top level, so
 * the two paths are not interchangeable.
 */
export const portfolio = {
  PORTFOLIO_SCREEN: {
    MONEY_AT_WORK: 'Money at Work',
    AVAILABLE_TO_INVEST: 'Available to Invest',
    ACCOUNT_VALUE: 'Account Value',
    PORTFOLIO: 'LRO Portfolio',
    INVESTMENT_HISTORY: 'Investment History',
    ACTIVE_LOANS: 'Active Loans  ',
    VIEW_PROJECTION: 'View Projection',
    VIEW_ALL: 'View All',
    AVAILABLE_TO_INVEST_TOOLTIP_LABEL: 'Available to Invest',
    AVAILABLE_TO_INVEST_TOOLTIP:
      'The amount of cash not currently invested, either due to your Auto Investor being paused or your Cash Target not being met.',
    MONEY_AT_WORK_TOOLTIP_LABEL: 'Money at Work',
    MONEY_AT_WORK_TOOLTIP:
      'The current dollar amount of all your investments combined. This includes your contributions and rewards earned and any gains or losses from your investment’s performance.',
    ACCOUNT_VALUE_TOOLTIP_LABEL: 'Account Value',
    ACCOUNT_VALUE_TOOLTIP:
      'The dollar amount of your portfolio. It is the sum of your Available to Invest, Money at Work and Accrued Interest.',
    LOANS_PURCHASED_TOOLTIP_LABEL: 'Loans* Purchased',
    LOANS_PURCHASED_TOOLTIP: 'The number of loans you are currently invested in.',
  },

  AQ3_PORTFOLIO_SUMMARY: {
    HEADER: 'Portfolio Summary',
    TOTAL_VALUE: 'Money at Work',
    TOTAL_LOANS: 'Total Loans',
    ANNUALIZED_RETURN: 'Annualized Return',
    PENDING_TRANSFER: 'Pending Transfer',
    CASH_TARGET: 'Passive Income',
    AVAILABLE_TO_INVEST: 'Available to Invest',
  },

  PORTFOLIO_DETAIL: {
    GRADE: 'Grade',
    STATE: 'State',
    QUANTITY: 'Quantity',
    RATE: 'Rate',
    AVG_RATE: 'Avg. Rate',
    INVESTED: 'Invested',
    LOANS_BY_GRADE: 'Loans by Grade',
    LOANS_BY_STATE: 'Loans by State',
  },

  EARNINGS: {
    CHART_LABEL: 'Repayments',
    ALT_CHART_LABEL: 'Earnings',
    REPAID_LOANS_LABEL: 'Repaid Loans',
    AVERAGE_RETURN_LABEL: 'Average Return',
    NET_EARNINGS_LABEL: 'Net Earnings',
    CAPITAL_RETURN_LABEL: 'Return of Capital',
    TOTAL_REPAID_LABEL: 'Total Repaid',
    REPAID_LOANS_INFO: 'Number of your investments that have been repaid.',
    AVERAGE_RETURN_INFO:
      'Average interest you have earned expressed on an annualized basis, weighted according to your repayments.',
    NET_EARNINGS_INFO:
      'Repaid interest that accounts for all the gains (and losses) of your investments.',
    CAPITAL_RETURN_INFO:
      'Return of your contribution. When borrowers payoff their loans, part of it goes towards repaying the borrowed amount, which becomes your principal repayment.',
    TOTAL_REPAID_INFO: 'Total amount of principal and interest you have been repaid.',
    TOTAL_DISBURSED_LABEL: 'Total Disbursed',
    REPAYMENT_HISTORY: 'Repayment History',
    VIEW_ALL: 'View All',
    NO_REPAYMENTS_PLACEHOLDER: 'You have no repayments at this time.',
    NO_REPAYMENTS_PLACEHOLDER_DASHBOARD:
      'Return to monitor your repayments, earnings, and overall portfolio performance after your first loan repays.',
  },

  REPAYMENT_HISTORY: {
    DATE: 'Date',
    LOANS: 'Loans',
    RETURN: 'Return',
    AMOUNT: 'Amount',
  },

  PROJECTION_CARD: {
    EARNINGS: 'Earnings',
    CONTRIBUTION: 'Contribution',
  },

  PROJECTION_SCREEN: {
    BUTTON: 'Set Up Transfer',
    TOOLBAR_BUTTON: 'Set Up',
    FOOTNOTE:
      'Projections are based on historical data and for educational and illustration purposes only.',
    INPUT_LABEL: 'What if I invest...',
    TOTAL_VALUE_TITLE: 'Total Value: ',
  },
};
