export type OnboardingParamList = {
  SignUpFlow: undefined;
  SignUpProjectionOptIn: undefined;
  SignUpProjectionChooseAmount: undefined;
  SignUpProjectionDisplay: undefined;
  SignUpContactInformation: undefined;
  SignUpContactInformationVerification: undefined;
  SignUpCreateAccount: undefined;

  OnboardingFlow: undefined;
  InternationalLanding: { showBackButton?: boolean } | undefined;
  OnboardingIndividualOrBusiness: undefined;
  OnboardingAccredited: undefined;
  OnboardingAccreditedInvestorSignature: undefined;
  OnboardingLocation: undefined;
  OnboardingReferralCode: undefined;
  OnboardingLinkBankAccount: undefined;
  OnboardingInvestmentAmount: undefined;
  OnboardingInvestmentConfirmation: undefined;
  InvestorCreateAccountSuccess: undefined;
};
