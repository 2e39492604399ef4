import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { ScreenRegistry } from './ScreenRegistry';

export const profileScreens = {
  TabProfileMenu: lazyComponent(() =>
    import('@/app/profile/settings/menu/ProfileMenu').then((m) => m.ProfileMenu),
  ),
  SystemSettings: lazyComponent(() =>
    import('@/app/profile/settings/system-settings/SystemSettings').then((m) => m.SystemSettings),
  ),
  LegalNotice: lazyComponent(() =>
    import('@/app/profile/settings/legal-notice/LegalNotice').then((m) => m.LegalNotice),
  ),
  NotificationPreferences: lazyComponent(() =>
    import('@/app/profile/settings/notifications/NotificationPreferences').then(
      (m) => m.NotificationPreferences,
    ),
  ),
  ProfileInformation: lazyComponent(() =>
    import('@/app/profile/account/profile-information/ProfileInformation').then(
      (m) => m.ProfileInformation,
    ),
  ),
  UpdatePassword: lazyComponent(() =>
    import('@/app/profile/account/update-password/UpdatePassword').then((m) => m.UpdatePassword),
  ),
  EditMobilePhone: lazyComponent(() =>
    import('@/app/profile/account/mobile-phone/EditMobilePhone').then((m) => m.EditMobilePhone),
  ),
  Security: lazyComponent(() =>
    import('@/app/profile/account/security/Security').then((m) => m.Security),
  ),

  TaxCenter: lazyComponent(() =>
    import('@/app/profile/tax/tax-center/TaxCenter').then((m) => m.TaxCenter),
  ),
  TaxDocuments: lazyComponent(() =>
    import('@/app/profile/tax/documents/TaxDocuments').then((m) => m.TaxDocuments),
  ),
  TaxInformation: lazyComponent(() =>
    import('@/app/profile/tax/taxpayer-form/TaxInformation').then((m) => m.TaxInformation),
  ),
  ReferAFriend: lazyComponent(() =>
    import('@/app/profile/referrals/refer-a-friend/ReferAFriend').then((m) => m.ReferAFriend),
  ),
  Rewards: lazyComponent(() =>
    import('@/app/profile/referrals/rewards/Rewards').then((m) => m.Rewards),
  ),
  RewardsSettings: lazyComponent(() =>
    import('@/app/profile/referrals/rewards-settings/RewardsSettings').then(
      (m) => m.RewardsSettings,
    ),
  ),
} satisfies ScreenRegistry;
