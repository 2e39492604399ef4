import { DarkFlag } from '@/app/vocabulary';

/** What each flag reads until the service has answered. A default's type is its flag's type. */
export const darkFlagDefaults: Record<DarkFlag, boolean | string> = {
  [DarkFlag.AllowTransferInWithPendingBankAccount]: true,
  [DarkFlag.CanCancelAQ3InvestmentRun]: true,
  [DarkFlag.CanInvestPendingFunds]: false,
  [DarkFlag.CorbelUpgradeDeadline]: '',
  [DarkFlag.DataDogSessionReplayEnabled]: false,
  [DarkFlag.EnableReitv2Investment]: true,
  [DarkFlag.IsAQ3DefaultAccountType]: true,
  [DarkFlag.IsAQ3SettingsBeforeFirstRunDisabled]: true,
  [DarkFlag.IsAQIndexEarlyAccessEnabled]: false,
  [DarkFlag.IsTryBeforeYouBuyFlowEnabled]: false,
  [DarkFlag.ShouldMobileObtainSeonFingerprint]: false,
  [DarkFlag.ShouldUserSeePushNotificationBanner]: true,
  [DarkFlag.ShowConsolidated1099FormLink]: false,
  [DarkFlag.ShowNewUsersVerifyTransferConsentCheckbox]: false,
  [DarkFlag.ShowSignUpPhoneVerification]: false,
  [DarkFlag.ShowTransfersTabInTabBar]: true,
  [DarkFlag.TurnOnInvestorRegistrationWaitlist]: '',
};
