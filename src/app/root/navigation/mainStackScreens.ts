import { Navigation } from '@/app/vocabulary';

export const FADING_SCREENS = [
  // Session and shared screens
  Navigation.PostLoginLoading,
  Navigation.ContactInformationVerification,
  Navigation.MfaVerification,
  Navigation.MaintenanceMode,
  Navigation.Error,
  Navigation.ForgotPassword,

  // Identity verification
  Navigation.KycFlow,
  Navigation.KycDocumentationRequiredFlow,
  Navigation.PendingCustomerCreation,
  Navigation.AdditionalInfo,
  Navigation.UploadImage,
  Navigation.VerifyIdentityPending,
  Navigation.KycIdentityVerified,
  Navigation.ExistingUserConfirmation,
  Navigation.VerifyInfo,
  Navigation.VerifyAddress,
  Navigation.VerifyBusiness,

  // Bank accounts
  Navigation.VerifyDeposits,
  Navigation.LinkBankAccount,
  Navigation.LinkMicroDeposit,
  Navigation.PendingBankAccount,
  Navigation.LinkBankSuccess,
  Navigation.Lockout,

  // Money movement
  Navigation.TransferFlow,
  Navigation.MoveFundsFlow,
  Navigation.TransferFunds,
  Navigation.RecurringTransfers,
  Navigation.TransferOptions,
  Navigation.TransferConfirmation,
  Navigation.FundsTransferSuccess,
  Navigation.TransferHistory,
  Navigation.MoveFundsInitiation,
  Navigation.MoveFunds,
  Navigation.TransfersAndInvestments,

  // Investing
  Navigation.AutoInvestorAccountRunHistory,
  Navigation.ChooseAmount,
  Navigation.ChooseRisk,
  Navigation.ReviewAndPurchaseInvestments,
  Navigation.InvestingComplete,
  Navigation.AQ3CreateAccountSuccess,
  Navigation.CorbelDisbursementHistory,
  Navigation.CorbelProductDetails,
  Navigation.InvestmentProductChoice,
  Navigation.InvestmentAmount,
  Navigation.InvestmentConfiguration,
  Navigation.InvestmentVerification,
  Navigation.RecurringInvestmentEdit,
  Navigation.InvestmentSuccess,
  Navigation.InvestmentFlow,

  // Profile
  Navigation.UpdatePassword,
  Navigation.EditMobilePhone,
  Navigation.SystemSettings,
  Navigation.TaxCenter,

  // Onboarding
  Navigation.OnboardingFlow,
  Navigation.OnboardingInvestmentConfirmation,
  Navigation.OnboardingInvestmentAmount,
  Navigation.InvestorCreateAccountSuccess,
  Navigation.InternationalLanding,

  // Dashboard
  Navigation.Projection,
  Navigation.Repayments,
  Navigation.LroInvestmentHistory,
  Navigation.PropertyDetails,
  Navigation.PortfolioDetails,
  Navigation.Portfolio,
  Navigation.Earnings,
  Navigation.LroPortfolio,
  Navigation.CorbelInvestmentHistory,
];

export const SLIDING_SCREENS = [
  Navigation.ManageBankAccounts,
  Navigation.ProfileInformation,
  Navigation.LegalNotice,
  Navigation.Security,
  Navigation.Rewards,
  Navigation.RewardsSettings,
  Navigation.NotificationPreferences,
  Navigation.AQ3Settings,
  Navigation.AccountTransactions,
  Navigation.TaxInformation,
  Navigation.TaxDocuments,
  Navigation.LroDashboard,
  Navigation.IndexDashboard,
];

export const RISING_SCREENS = [
  Navigation.TooltipModal,
  Navigation.BankError,
  Navigation.ReferAFriend,
  Navigation.BankLinkError,
  Navigation.OnboardingAccountError,
  Navigation.CorbelUpgradeModal,
];

export const INSTANT_SCREENS = [Navigation.TransferPushNotificationPrompt];
