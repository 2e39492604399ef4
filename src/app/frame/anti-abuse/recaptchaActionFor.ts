import { Navigation } from '@/app/vocabulary';

const ACTIONS: Partial<Record<Navigation, string>> = {
  [Navigation.LogIn]: 'issueUserJwt',
  [Navigation.AddInvestorFromExisting]: 'openInvestorAccount',
  [Navigation.LinkMicroDeposit]: 'initiateMicroDepositVerification',
  [Navigation.VerifyDeposits]: 'verifyMicroDeposits',
  [Navigation.UpdatePassword]: 'changeUserPassword',
  [Navigation.TransferConfirmation]: 'createVerifiedFundsTransfer',
  [Navigation.AQ3CreateAccountSuccess]: 'openAutoInvestorAccount',
  [Navigation.InvestorCreateAccountSuccess]: 'openInvestorAccount',
  [Navigation.MfaVerification]: 'mfa',
  [Navigation.SignUpCreateAccount]: 'startUserRegistration',
  [Navigation.SignUpFlow]: 'modifyUserRegistration',
  [Navigation.OnboardingReferralCode]: 'completeUserRegistration',
  [Navigation.ContactInformationVerification]: 'contactInformationVerification',
  [Navigation.InvestmentVerification]: 'createTransferLinkedInvestment',
};

/** The action that the backend expects in a token from that screen. */
export function recaptchaActionFor(screen?: Navigation) {
  return (screen && ACTIONS[screen]) ?? 'unknownAction';
}
