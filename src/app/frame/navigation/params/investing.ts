export type InvestingParamList = {
  InvestmentFlow: undefined;
  InvestmentProductChoice: undefined;
  InvestmentAmount: undefined;
  InvestmentConfiguration: undefined;
  InvestmentVerification: undefined;
  RecurringInvestmentEdit: undefined;
  InvestmentSuccess: undefined;
  ChooseAmount: { availableBalanceCents: number };
  ChooseRisk: undefined;
  ReviewAndPurchaseInvestments: undefined;
  InvestingComplete: { investingAmountCents: number; isActiveInvestorOnboarding?: boolean };
  AQ3Settings: undefined;
  AQ3CreateAccountSuccess: undefined;
  AutoInvestorAccountRunHistory: undefined;
  CorbelProductDetails: { showBottomChart?: boolean } | undefined;
  CorbelDisbursementHistory: undefined;
  CorbelUpgradeModal: undefined;
};
