export const WizardConstants = {
  INVESTMENT_WIZARD_PAGE_COUNT: 4,
  /** In milliseconds. It lets the accounts reload before the dashboard shows them. */
  INVESTMENT_COMPLETE_TIMEOUT: 3000,
} as const;
