import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { Navigation, NavigationState, strings } from '@/app/vocabulary';
import { supportChat } from '@/platform/support-chat';

const { NOTIFICATION } = strings;

function contactSupport() {
  supportChat.present().catch((failure: unknown) => {
    console.log('Could not open the support chat', failure);
  });
}

/** The notices with a fixed text, each with the action that resolves it. */
export function useStatusNotices(isFirstFundsTransfer: boolean) {
  const navigation = useAppNavigation();
  const { setNavigationState } = useNavigationContext();

  const verifyInfo = (flow: 'KycFlow' | 'KycDocumentationRequiredFlow') => ({
    message: NOTIFICATION.MORE_INFORMATION_NEEDED,
    actionText: NOTIFICATION.VERIFY_INFO,
    onPress() {
      void setNavigationState(NavigationState.MoveFundsKYC);
      navigation.navigate(flow);
    },
  });

  function fixBank() {
    if (!isFirstFundsTransfer) return navigation.navigate(Navigation.LinkBankAccount);
    navigation.resetToTabs(
      { name: Navigation.TransferFunds },
      { name: Navigation.LinkBankAccount },
    );
  }

  return {
    kycPending: { message: NOTIFICATION.PENDING_MESSAGE },
    needsDocuments: verifyInfo(Navigation.KycDocumentationRequiredFlow),
    needsMoreInformation: verifyInfo(Navigation.KycFlow),
    microDeposits: {
      message: NOTIFICATION.PENDING_MICRO_DEPOSIT,
      actionText: NOTIFICATION.PENDING_MICRO_DEPOSIT_LINK,
      onPress: () => navigation.navigate(Navigation.VerifyDeposits),
    },
    kycBroken: {
      message: NOTIFICATION.BROKEN_MESSAGE,
      actionText: NOTIFICATION.CONTACT_SUPPORT,
      onPress: contactSupport,
    },
    bankIssue: {
      message: NOTIFICATION.BANK_ACCOUNT_ISSUE,
      actionText: NOTIFICATION.BANK_ACCOUNT_ISSUE_LINK,
      onPress: fixBank,
    },
  };
}
