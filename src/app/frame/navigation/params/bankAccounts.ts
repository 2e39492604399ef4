interface LinkBankSuccessRouteParams {
  title?: string;
  message?: string;
  buttonText?: string;
  doesButtonPopToTop?: boolean;
}

interface PendingBankAccountRouteParams {
  goBack?: boolean;
  fromMicroDeposit?: boolean;
}

interface BankErrorRouteParams {
  title?: string;
  ctaText?: string;
  message?: string;
}

interface BankLinkErrorRouteParams {
  title?: string;
  /** The second paragraph. */
  message?: string;
  /** The first paragraph. */
  message2?: string;
  ctaText?: string;
  linkText?: string;
  shouldResetNavigation?: boolean;
}

export type BankAccountsParamList = {
  ManageBankAccounts: undefined;
  LinkBankAccount: undefined;
  LinkMicroDeposit: undefined;
  VerifyDeposits: undefined;
  Lockout: undefined;
  LinkBankSuccess: LinkBankSuccessRouteParams | undefined;
  PendingBankAccount: PendingBankAccountRouteParams | undefined;
  BankError: BankErrorRouteParams | undefined;
  BankLinkError: BankLinkErrorRouteParams | undefined;
};
