interface ChooseAmountParams {
  availableBalanceCents: number;
}

interface InvestingCompleteParams {
  investingAmountCents: number;
}

interface CorbelProductDetailsParams {
  showBottomChart?: boolean;
}

export type InvestingParamList = {
  InvestmentFlow: undefined;
  InvestmentProductChoice: undefined;
  InvestmentAmount: undefined;
  InvestmentConfiguration: undefined;
  InvestmentVerification: undefined;
  RecurringInvestmentEdit: undefined;
  InvestmentSuccess: undefined;
  ChooseAmount: ChooseAmountParams;
  ChooseRisk: undefined;
  ReviewAndPurchaseInvestments: undefined;
  InvestingComplete: InvestingCompleteParams;
  AQ3Settings: undefined;
  AQ3CreateAccountSuccess: undefined;
  AutoInvestorAccountRunHistory: undefined;
  CorbelProductDetails: CorbelProductDetailsParams | undefined;
  CorbelDisbursementHistory: undefined;
  CorbelUpgradeModal: undefined;
};
