export type IdentityParamList = {
  KycFlow: undefined;
  VerifyInfo: undefined;
  VerifyAddress: undefined;
  VerifyBusiness: undefined;
  KycDocumentationRequiredFlow: undefined;
  AdditionalInfo: undefined;
  UploadImage: undefined;
  VerifyIdentityPending: undefined;
  KycIdentityVerified: undefined;
  ExistingUserConfirmation: undefined;
  OnboardingAccountError: undefined;
  PendingCustomerCreation: { showGoBack?: boolean } | undefined;
};
