import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, strings } from '@/app/vocabulary';
import { CorbelInvestmentHistory } from './CorbelInvestmentHistory';

export function CorbelHistory() {
  const { account } = useRouteParams(Navigation.CorbelInvestmentHistory);
  const { accountSecureId } = useAccounts();

  return (
    <ScreenLayout
      fullBleed
      testID="CorbelInvestmentHistory"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={strings.CORBEL_INVESTMENTS.TITLE}
    >
      <CorbelInvestmentHistory
        accountSecureId={account?.id ?? accountSecureId}
        resultsPerPage={10}
      />
    </ScreenLayout>
  );
}
