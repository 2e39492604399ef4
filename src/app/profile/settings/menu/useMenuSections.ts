import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { HelpCenterIcon } from '@/app/ui/icons/HelpCenterIcon';
import { LegalNoticeIcon } from '@/app/ui/icons/LegalNoticeIcon';
import { MenuIcon } from '@/app/ui/icons/MenuIcon';
import { NotificationPreferencesIcon } from '@/app/ui/icons/NotificationPreferencesIcon';
import { ProfileInformationIcon } from '@/app/ui/icons/ProfileInformationIcon';
import { ReferAFriendIcon } from '@/app/ui/icons/ReferAFriendIcon';
import { RewardsEarnedIcon } from '@/app/ui/icons/RewardsEarnedIcon';
import { SecurityIcon } from '@/app/ui/icons/SecurityIcon';
import { SettingsGearIcon } from '@/app/ui/icons/SettingsGearIcon';
import { SignOutIcon } from '@/app/ui/icons/SignOutIcon';
import { TaxDocumentsIcon } from '@/app/ui/icons/TaxDocumentsIcon';
import { TaxInformationIcon } from '@/app/ui/icons/TaxInformationIcon';
import {
  AffiliateEventName,
  KycState,
  Navigation,
  navigationTitle,
  strings,
} from '@/app/vocabulary';
import { errorReporter } from '@/platform/error-reporting';
import { supportChat } from '@/platform/support-chat';
import { useTaxInformation } from '../../tax/useTaxInformation';
import type { SettingsRow } from './SettingsListItem';
import { useSignOut } from './useSignOut';

const { SETTINGS } = strings;

export function useMenuSections(): { heading: string; rows: SettingsRow[] }[] {
  const { navigate } = useAppNavigation();
  const { kycState, autoInvestorAccountId } = useAccounts();
  const { taxPayer } = useTaxInformation();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const signOut = useSignOut();

  const settingsData: SettingsRow[] = [
    {
      id: 'personalInfo',
      icon: ProfileInformationIcon,
      label: navigationTitle(Navigation.ProfileInformation),
      onPress: () => navigate(Navigation.ProfileInformation),
    },
    {
      id: 'manageBankAccounts',
      icon: MenuIcon,
      label: SETTINGS.MANAGE_BANK_ACCOUNTS,
      onPress: () =>
        kycState === KycState.Pending
          ? navigate(Navigation.PendingCustomerCreation, { showGoBack: true })
          : navigate(Navigation.ManageBankAccounts),
    },
    {
      id: 'notificationPreferences',
      icon: NotificationPreferencesIcon,
      label: SETTINGS.NOTIFICATION_PREFERENCES,
      onPress: () => navigate(Navigation.NotificationPreferences),
    },
    {
      id: 'security',
      icon: SecurityIcon,
      label: SETTINGS.SECURITY,
      onPress: () => navigate(Navigation.Security),
    },
    {
      id: 'legalNotice',
      icon: LegalNoticeIcon,
      label: SETTINGS.LEGAL_NOTICE,
      onPress: () => navigate(Navigation.LegalNotice),
    },
  ];

  // The dashboards lead to these settings only while automatic investing is off.
  const investmentAccountSettingsData: SettingsRow[] = [
    {
      id: 'investmentAccountSettings',
      icon: SettingsGearIcon,
      label: SETTINGS.INVESTMENT_ACCOUNT_SETTINGS_LABEL,
      onPress: () => navigate(Navigation.AQ3Settings),
    },
  ];

  const rewardsData: SettingsRow[] = [
    {
      id: 'referAFriend',
      icon: ReferAFriendIcon,
      label: SETTINGS.REFER_A_FRIEND_SETTINGS_LABEL,
      onPress: () => navigate(Navigation.ReferAFriend),
    },
    {
      id: 'rewardsEarned',
      icon: RewardsEarnedIcon,
      label: SETTINGS.REWARDS_EARNED_SETTINGS_LABEL,
      onPress() {
        void sendAffiliateEvent(AffiliateEventName.RewardsEarnedPressed);
        navigate(Navigation.Rewards);
      },
    },
    {
      id: 'rewardsSettings',
      icon: SettingsGearIcon,
      label: SETTINGS.REWARDS_SETTINGS_LABEL,
      onPress: () => navigate(Navigation.RewardsSettings),
    },
  ];

  const taxCenterData: SettingsRow[] = [
    {
      id: 'taxDocuments',
      icon: TaxDocumentsIcon,
      label: SETTINGS.TAX_DOCUMENTS_SETTINGS_LABEL,
      onPress: () => navigate(Navigation.TaxDocuments),
    },
    {
      id: 'taxInformation',
      icon: TaxInformationIcon,
      label: SETTINGS.TAX_INFORMATION_SETTINGS_LABEL,
      onPress: () => navigate(Navigation.TaxInformation, { taxPayer }),
    },
  ];

  const supportData: SettingsRow[] = [
    {
      id: 'support',
      icon: HelpCenterIcon,
      label: SETTINGS.SUPPORT_SETTINGS_LABEL,
      onPress: () => supportChat.present().catch((error: unknown) => errorReporter.error(error)),
    },
    { id: 'signOut', icon: SignOutIcon, label: SETTINGS.SIGNOUT_SETTINGS_LABEL, onPress: signOut },
  ];

  return [
    { heading: SETTINGS.PROFILE_INFORMATION, rows: settingsData },
    ...(autoInvestorAccountId
      ? [{ heading: SETTINGS.INVESTMENT_ACCOUNT_SETTINGS, rows: investmentAccountSettingsData }]
      : []),
    { heading: 'Rewards', rows: rewardsData },
    { heading: SETTINGS.TAX_CENTER, rows: taxCenterData },
    { heading: SETTINGS.SUPPORT, rows: supportData },
  ];
}
