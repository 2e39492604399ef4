import type { ValueOf } from './ValueOf';

/** The keys of the remote feature-flag service. */
export const DarkFlag = {
  // Boolean flags
  ShowSignUpPhoneVerification: 'ShowSignUpPhoneVerification',
  CanInvestPendingFunds: 'CanInvestPendingFunds',
  ShowNewUsersVerifyTransferConsentCheckbox: 'ShowNewUsersVerifyTransferConsentCheckbox',
  AllowTransferInWithPendingBankAccount: 'AllowTransferInWithPendingBankAccount',
  CanCancelAQ3InvestmentRun: 'CanCancelAQ3InvestmentRun',
  IsAQ3DefaultAccountType: 'IsAQ3DefaultAccountType',
  ShowTransfersTabInTabBar: 'ShowTransfersTabInTabBar',
  IsAQ3SettingsBeforeFirstRunDisabled: 'IsAQ3SettingsBeforeFirstRunDisabled',
  ShouldMobileObtainSeonFingerprint: 'ShouldMobileObtainSeonFingerprint',
  ShouldUserSeePushNotificationBanner: 'ShouldUserSeePushNotificationBanner',
  IsAQIndexEarlyAccessEnabled: 'IsAQIndexEarlyAccessEnabled',
  DataDogSessionReplayEnabled: 'EnableDatadogSessionReplay',
  EnableReitv2Investment: 'EnableReitv2Investment',
  ShowConsolidated1099FormLink: 'ShowConsolidated1099FormLink',
  IsTryBeforeYouBuyFlowEnabled: 'IsTryBeforeYouBuyFlowEnabled',

  // Text flags
  TurnOnInvestorRegistrationWaitlist: 'TurnOnInvestorRegistrationWaitlist',
  CorbelUpgradeDeadline: 'CorbelUpgradeDeadline',
} as const;
export type DarkFlag = ValueOf<typeof DarkFlag>;

/** The keys of the values that the backend can be asked for. */
export const ApiConfigurations = {
  AUTO_INVESTOR_MINIMUM_FIRST_TRANSFER_AMOUNT_DOLLARS:
    'investor_auto_minimum_first_transfer_amount_dollars',
  HIGH_RETURN_THRESHOLD_PERCENTAGE: 'high_return_threshold_percentage',
  BANK_ACCOUNT_PROBATIONARY_PERIOD_DAYS: 'bank_account_probationary_period_days',
} as const;
export type ApiConfigurations = ValueOf<typeof ApiConfigurations>;

/** Fields of the user's push subscription, in the order in which the settings screen lists them. */
export const PushNotificationCategory = {
  Transfers: 'subscribedToTransfers',
  Summaries: 'subscribedToSummaries',
  Bonuses: 'subscribedToBonuses',
  News: 'subscribedToNews',
  Alerts: 'subscribedToErrors',
  Milestones: 'subscribedToMilestones',
} as const;
export type PushNotificationCategory = ValueOf<typeof PushNotificationCategory>;
