import type { Navigation } from './Navigation';

const titles: Partial<Record<Navigation, string>> = {
  AQ3Settings: 'Account Settings',
  AutoInvestorAccountRunHistory: 'Auto Investor Investments',
  ChooseAmount: 'Invest',
  ChooseRisk: 'Strategies',
  CorbelDisbursementHistory: 'Corbel Portfolio Disbursements',
  EditMobilePhone: 'Edit Mobile Phone',
  ForgotPassword: 'Forgot Password?',
  InvestmentConfiguration: 'Invest',
  InvestmentProductChoice: 'Invest',
  InvestmentVerification: 'Verify Investment',
  KycIdentityVerified: 'Congrats!',
  LegalNotice: 'Legal Notice',
  LinkBankAccount: 'Link Bank',
  LinkMicroDeposit: 'Micro-Deposit',
  LogIn: 'Login',
  LroInvestmentHistory: 'LRO Investments',
  ManageBankAccounts: 'Manage Bank Accounts',
  NotificationPreferences: 'Manage Push Notifications',
  OnboardingEmailVerified: 'Congrats!',
  ProfileInformation: 'Profile Information',
  Projection: 'Projection',
  PropertyDetails: 'LRO Details',
  RecurringInvestmentEdit: 'Edit Investment',
  RecurringTransferPushNotificationPrompt: 'Recurring Transfer Success',
  RecurringTransfers: 'Recurring Transfers',
  ReferAFriend: 'Refer and Earn',
  Repayments: 'Repayments',
  ReviewAndPurchaseInvestments: 'Review',
  Rewards: 'Rewards',
  RewardsSettings: 'Rewards Settings',
  SecretScreen: 'Choose Host',
  Security: 'Security',
  TaxCenter: 'Tax Center',
  TaxDocuments: 'Tax Documents',
  TaxInformation: 'Tax Information',
  TransferConfirmation: 'Verify Money Movement',
  TransferFunds: 'Transfer Funds',
  TransferHistory: 'Transfer History',
  TransferOptions: 'Transfer Funds',
  TransferPushNotificationPrompt: 'Transfer Success',
  TransfersAndInvestments: 'Transfers',
  UpdatePassword: 'Update Password',
  UploadImage: 'Upload {0} Image',
  VerifyAddress: 'Verify Your Address',
  VerifyBusiness: 'Verify Your Business',
  VerifyDeposits: 'Verify Deposits',
  VerifyInfo: 'Verify Your Information',
};

const titlesByName = new Map(Object.entries(titles));

/** A screen's title, or "" when it has none. The caller fills the placeholder of `UploadImage`. */
export function navigationTitle(name: string): string {
  return titlesByName.get(name) ?? '';
}
