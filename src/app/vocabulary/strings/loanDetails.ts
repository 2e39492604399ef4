import { draftWording } from './draftWording';

export const loanDetails = {
  LRO_DETAILS: {
    PROJECT_SUMMARY_TITLE: 'PROJECT SUMMARY',
    LOAN_UPDATES_TITLE: 'LOAN UPDATES',
    FINANCIAL_OVERVIEW_TITLE: 'FINANCIAL OVERVIEW',
    GRADE_FACTORS_TITLE: 'GRADE FACTORS',
    VALUATION_REPORT_TITLE: 'VALUATION REPORT',
    MISCELLANEOUS_TITLE: 'MISCELLANEOUS',
    BORROWER_SUMMARY_TITLE: 'BORROWER SUMMARY',
    PURPOSE_ACQUISITION_AND_NEW_CONSTRUCTION: 'Acquisition & New Construction',
    PURPOSE_NEW_CONSTRUCTION: 'New Construction',
    PURPOSE_PURCHASE: 'Purchase',
    PURPOSE_PURCHASE_AND_RENOVATION: 'Purchase & Renovation',
    PURPOSE_REFINANCE_AND_CASH_OUT: 'Refinance & Cash Out',
    PURPOSE_REFINANCE_AND_RENOVATION: 'Refinance & Renovation',
    TOTAL_LOAN_AMOUNT: 'Total Loan Amount',
    LOAN_POSITION: 'Loan Position',
    FIRST_LIEN: 'First Lien',
    SECOND_LIEN: 'Second Lien',
    RATE: 'Rate',
    PROJECTED_TERM: 'Projected Term',
    LOAN_TO_ARV: 'Loan To ARV ',
    LOAN_TO_ARV_SCORE_INFO:
      'All loans start at 10 points, then a point is subtracted for every 10% of the loan-to-ARV ratio. For example, a loan with a 40% loan-to-ARV ratio will have 4 points subtracted and will be scored a 6. A higher score means lower risk.',
    INVESTORS: 'Investors',
    REMAINING_TERM: 'Remaining Term',
    REMAINING_AMOUNT: 'Remaining Amount',
    REMAINING_DAYS: 'Remaining Days',
    REPAYMENT_TERMS: 'Repayment Terms',
    MONTHLY_PAYMENT: 'Monthly payment - interest returned monthly, principal due at maturity.',
    BALLOON_PAYMENT:
      'Balloon payment - principal and interest returned on repayment / due at maturity.',
    BORROWER: 'Borrower',
    PRINCIPAL: '{0} - Principal',
    SKIN_IN_THE_GAME_LABEL: 'Skin in the Game',
    SKIN_IN_THE_GAME_INFO:
      'The amount of the borrower’s own funds committed to the project after the Alderquay loan.',
    ALDERQUAY_LOAN_LABEL: 'Alderquay Loan',
    TOTAL_PROJECT_COST_LABEL: 'Total Project Cost',
    MARGIN_LABEL: 'Margin',
    MARGIN_INFO:
      'The difference between the Total Project Cost and the After Value Repair. The higher the amount, the more flexibility in the selling price of the property.',
    COMPLETE_ARV_LABEL: 'Total Cost incl. ARV',
    PURCHASE_PRICE_LABEL: 'Purchase Price',
    PURCHASE_PRICE_INFO:
      'The expected purchase price if the property is being acquired, or the original purchase price if the property is already owned.',
    PURCHASE_DATE_LABEL: 'Purchase Date',
    LOAN_TO_ARV_LABEL: 'Loan to ARV',
    LOAN_TO_ARV_INFO:
      'The total amount of debt on the property (including the Alderquay loan and any additional debt on the property) divided by the After Repair Value.',
    LOAN_TO_TOTAL_PROJECT_COST_LABEL: 'Loan to Total Project Cost',
    LOAN_TO_TOTAL_PROJECT_COST_INFO:
      'The total amount of debt on the property (including the Alderquay loan and any additional debt on the property) divided by the total amount of money needed to complete the project.',
    GRADE_FACTORS_DESCRIPTION:
      'The following factors determine in part how the loan was graded: (in descending order of importance)',
    LOAN_TO_ARV_SCORE: 'Loan to ARV Score',
    QUALITY_OF_REPORT_SCORE: 'Quality of Valuation Report',
    SKIN_IN_THE_GAME_SCORE: 'Skin-in-the-Game',
    LOCATION_SCORE: 'Location',
    BORROWER_EXPERIENCE_SCORE: 'Borrower Experience',
    BORROWER_COMMITMENT_SCORE: 'Borrower Commitment',
    BORROWER_COMMITMENT_INFO:
      '0 means the borrower has a part time commitment. 1 means the borrower has a full time commitment.',
    VALUATION_TEXT:
      "The report can be Certified Independent Appraisal, Broker's Price Opinion, Borrower Provided Appraisal, or Borrower Provided Comps.",
    AS_COMPLETE: 'As Complete ',
    LOAN_AGREEMENT: 'Loan Agreement',
    PROJECT_SPECIFIC_RISK_FACTORS_TITLE: 'Project Specific Risk Factors',
    PROJECT_SPECIFIC_RISK_FACTORS_LINK:
      'Please consult the {0} for further discussion of general risk factors.',
    OFFERING_CIRCULAR: 'Offering Circular',
    CLOSING_CONDITIONS_TITLE: 'Closing Conditions',
    CLOSING_CONDITIONS_SENIOR:
      'Loan is conditioned upon a clean title search and valid title insurance at the time of close.',
    CLOSING_CONDITIONS_NON_SENIOR:
      'Loan is conditioned upon a clean title search subject to liens held by the primary lender and valid title insurance at the time of close.',
    DEVELOPER_FEES_TITLE: 'Developer Fees',
    DEVELOPER_FEES_PRIME_1:
      'ALDERQUAY generally charges borrowers between 2% and 6% of the principal amount of the loan for our services.',
    DEVELOPER_FEES_PRIME_2:
      "ALDERQUAY does not take a 'spread' on any part of the interest payments.",
    DEVELOPER_FEES_PRIME_3:
      'Developers may capitalize the cost of closing into the principal amount of their request. These closing costs typically range from $500 to $1500.',
    DEVELOPER_FEES_PRIME_4:
      'Unless otherwise limited by applicable law, we will charge a penalty of up to 2% for any extension made to the Borrower. See “Fees and Related Expenses” in the {0}.',
    SEC_FILING_INFORMATION_TITLE: 'SEC Filing Information',
    FORMATTED_LABEL: 'Formatted: {0}*',
    FINANCIAL_DATA_LABEL: 'Financial Data',
    REPORTING_LABEL: '(reporting {0})',
    VALUE_OF_PROPERTIES_LABEL: 'Value of Properties',
    TOTAL_DEBT_LABEL: 'Total Debt',
    UNSOLD_INVENTORY_LABEL: 'Unsold Inventory',
    AGED_INVENTORY_LABEL: 'Aged Inventory',
    AGED_INVENTORY_INFO:
      'Number of projects that have been available for sale or rental for six months or more as of the reporting date.',
    PROJECTS_AND_REVENUE_LABEL: 'Projects/Revenue',
    REPORTING_PERIOD_LABEL: '(reporting period {0})',
    COMPLETED_PROJECTS_LABEL: 'Completed Projects',
    COMPLETED_PROJECTS_INFO:
      'The number of projects successfully completed in {0} (Alderquay or otherwise).',
    REVENUE_LABEL: 'Revenue',
    REVENUE_INFO: 'The total revenue from sales or rental income from projects in {0}.',
    GROSS_MARGIN_LABEL: 'Gross Margin %',
    GROSS_MARGIN_INFO:
      'Reflects the excess of total revenue earned by the borrower during the year over total project costs for the year.',
    PRINCIPAL_LABEL: 'Principal: {0}',
    FOCUS_LABEL: 'Focus: {0}',
    ALDERQUAY_HISTORY_LABEL: 'Alderquay History*',
    LOANS_FUNDED_LABEL: 'Loans Funded',
    LOANS_REPAID_LABEL: 'Loans Repaid',
    ON_TIME_REPAYMENT_LABEL: 'On Time \nRepayment',
    HISTORICAL_AVERAGES_LABEL: 'Historical Averages',
    COMPLETED_PROJECTS_PER_YEAR_LABEL: 'Completed Projects \nPer Year',
    AVERAGE_PROJECT_REVENUE_LABEL: 'Average Project \nRevenue',
    AVERAGE_PROJECT_TIME_LABEL: 'Average Project \nTime',
    AVERAGE_TOTAL_PROJECT_COSTS_LABEL: 'Average Total \nProject Costs',
    COMPLETED_PROJECTS_PER_YEAR_INFO:
      'The average number of successfully completed projects during the reporting period for all entities operated by the principal.',
    AVERAGE_PROJECT_REVENUE_INFO:
      'The average sales price or rental income, reported on a per project basis during the reporting period for all entities operated by the principal.',
    AVERAGE_PROJECT_TIME_INFO:
      'The average length of time it took to successfully complete the project (either through sale or by rent) during the reporting period for all entities operated by the principal.',
    AVERAGE_TOTAL_PROJECT_COSTS_INFO:
      'The average total project costs (including any Alderquay loans, skin-in-the-game, and any other debt or equity in the project), reported on a per project basis during the reporting period for all entities operated by the principal.',
    BORROWER_FOOTNOTE: draftWording.borrowerFootnote,
    VALUE_OF_PROPERTIES_INFO:
      'Reflects the market value of a borrower’s owned properties as of the reporting date.',
    TOTAL_DEBT_INFO:
      'Reflects the long term and short term debt of the borrower as of the reporting date.',
    UNSOLD_INVENTORY_INFO:
      'Number of projects that are available for sale or rental as of the reporting date.',
    LOANS_FUNDED_INFO:
      'The number of Alderquay loans entered into by any entity operated by the principal since Alderquay began operations.',
    LOANS_REPAID_INFO:
      'The number of Alderquay loans any entity operated by the principal has repaid in full.',
    ON_TIME_REPAYMENT_INFO: 'The percentage of Alderquay loans which were repaid on time.',
    INVESTOR_UPDATE_SECTION_TITLE: 'Alderquay',
    ALDERQUAY_LROS: 'Alderquay (LROs)',
    SEC_FILINGS: 'SEC Filings',
    SEC_LINK_COPY:
      'A copy of these materials can also be obtained for free on the SEC website at {0}',
    SHOW_MORE: 'show more',
    SHOW_LESS: 'show less',
    FOOTER_COPY: draftWording.loanOfferingNotice,
    FOOTER_BOLD_1: draftWording.whoMayInvest,
    ADDITIONAL_OFFERINGS: 'access additional information about these offerings here.',
    FOOTER_BOLD_2: draftWording.californiaNotice,
  },
};
