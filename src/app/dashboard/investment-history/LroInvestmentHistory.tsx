import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { SoftPushPrompt } from '@/app/frame/push/SoftPushPrompt';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle, SecuritySubtypeName, strings } from '@/app/vocabulary';
import { InvestmentHistory } from './InvestmentHistory';

export function LroInvestmentHistory() {
  const { accountSecureId } = useAccounts();

  return (
    <ScreenLayout
      fullBleed
      testID="LroInvestmentHistory"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.LroInvestmentHistory)}
    >
      <SoftPushPrompt
        px2
        mb1
        screen={Navigation.LroInvestmentHistory}
        activity={strings.PUSH_NOTIFICATION_TEST.INVESTMENT}
      />
      <InvestmentHistory
        accountSecureId={accountSecureId}
        resultsPerPage={25}
        securitySubtypes={[SecuritySubtypeName.Loan]}
      />
    </ScreenLayout>
  );
}
