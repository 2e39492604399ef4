import type { ValueOf } from './ValueOf';

/** Event names as the analytics services know them: changing a value breaks its history there. */
export const AnalyticsEvent = {
  // Sharing, push notifications, tabs and deep links
  ShareSheetOpen: 'shareSheetOpen',
  ShareSheetSuccess: 'shareSheetSuccess',
  ShareSheetFail: 'shareSheetFail',
  PushNotificationsEnabled: 'pushNotificationsEnabled',
  PushNotificationsDisabled: 'pushNotificationsDisabled',
  PushNotificationPromptAccepted: 'pushNotificationPromptAccepted',
  PushNotificationDeviceAccepted: 'pushNotificationDeviceAccepted',
  PushNotificationDeviceDeclined: 'pushNotificationDeviceDeclined',
  TabMenuHome: 'tabMenuHome',
  TabMenuMore: 'tabMenuMore',
  FundsTransferInitiation: 'fundsTransferInitiation',
  SessionTriggeredFromPushNotification: 'sessionTriggeredFromPushNotification',
  SessionTriggeredFromDeepLink: 'sessionTriggeredFromDeepLink',

  // Sign-in
  LandingClickHere: 'landingClickHere',
  LandingLogin: 'landingLogin',
  LandingHelpCenter: 'landingHelpCenter',
  OnboardingRegistrationFunnelEntered: 'onboardingRegistrationFunnelEntered',
  Registered: 'registered',
  OnboardingEmailConfirmed: 'onboardingEmailConfirmed',
  OnboardingPhoneConfirmed: 'onboardingPhoneConfirmed',

  // Identity verification
  KYCStarted: 'kycStarted',
  KYCAddressScreen: 'kycAddressScreen',
  KYCBusinessInfoScreen: 'kycBusinessInfoScreen',
  KYCAdditionalInformationScreen: 'kycAdditionalInformationScreen',
  KYCUploadDocumentScreen: 'kycUploadDocumentScreen',
  KYCCompleted: 'kycCompleted',

  // Bank accounts
  AddFunds: 'addFunds',
  OnboardingAddFunds: 'onboardingAddFunds',
  PlaidButtonPressed: 'plaidButtonPressed',
  PlaidModalExited: 'plaidModalExited',
  OnboardingLinkBankAccountInitiated: 'onboardingLinkBankAccountInitiated',
  MDLinkBankAccountSubmission: 'mDLinkBankAccountSubmission',
  LinkBankAccountComplete: 'linkBankAccountComplete',

  // Money movement
  TransferInTransferButton: 'transferInTransferButton',
  VerifiedDeposit: 'verifiedDeposit',
  FundsTransferSubmission: 'fundsTransferSubmission',
  DepositCompleted: 'depositCompleted',
  WithdrawalCompleted: 'withdrawalCompleted',
  AQ2ToAQ3AccountTransferCompleted: 'aq2ToAq3AccountTransferCompleted',
  AQ3toAQ2AccountTransferCompleted: 'aq3ToAq2AccountTransferCompleted',
  FundsScheduleTransferStart: 'fundsScheduleTransferStart',
  FundsScheduleTransferAdded: 'fundsScheduleTransferAdded',
  FundsScheduleTransferUpdated: 'fundsScheduleTransferUpdated',
  FundsScheduleTransferRemoved: 'fundsScheduleTransferRemoved',
  PromoBannerTapped: 'promoBannerTapped',

  // Investing
  ViewStrategies: 'viewStrategies',
  SelectConservative: 'selectConservative',
  SelectModerate: 'selectModerate',
  SelectDynamic: 'selectDynamic',
  AgreeToInvestorAccountTerms: 'agreeToInvestorAccountTerms',
  AgreeToOutlinedInvestorTermsLROAgreementAndOfferingCircular:
    'agreeToOutlinedInvestorTermsLROAgreementAndOfferingCircular',
  Investment: 'investment',
  FirstInvestment: 'firstInvestment',
  InvestmentFinished: 'investmentFinished',
  AQ3OpenAccountSuccessLinkBankButtonPressed: 'aq3OpenAccountSuccessLinkBankButtonPressed',
  AcceptIndexTermsAndConditions: 'acceptIndexTermsAndConditions',
  DismissIndexTermsAndConditionsModal: 'dismissIndexTermsAndConditionsModal',
  PushNotificationModalTapped: 'pushNotificationModalTapped',
  PushNotificationBannerTapped: 'pushNotificationBannerTapped',
  PushNotificationPromptDeclined: 'pushNotificationPromptDeclined',

  // Profile and referrals
  ReferAFriendMoreDetails: 'referAFriendMoreDetails',
  MenuSignOut: 'menuSignOut',

  // Sign-up and onboarding
  AccreditedInvestorSigned: 'accreditedInvestorSigned',
  OnboardingSetTransferAmountButtonPressed: 'onboardingSetTransferAmountButtonPressed',
  InitialInvestmentNext: 'initialInvestmentNext',
  OnboardingFundsTransferInitiated: 'onboardingFundsTransferInitiated',
  OnboardingLinkBankAccountComplete: 'onboardingLinkBankAccountComplete',
  OnboardingFundsTransferConfirmed: 'onboardingFundsTransferConfirmed',
  OnboardingComplete: 'onboardingComplete',

  // Dashboard
  CorbelCardShown: 'corbelCardShown',
  CorbelCardLearnMore: 'corbelCardLearnMore',
} as const;
export type AnalyticsEvent = ValueOf<typeof AnalyticsEvent>;
