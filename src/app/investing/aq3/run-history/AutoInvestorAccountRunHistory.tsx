import { SoftPushPrompt } from '@/app/frame/push/SoftPushPrompt';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { AccountRunHistory } from './AccountRunHistory';

export function AutoInvestorAccountRunHistory() {
  return (
    <ScreenLayout
      fullBleed
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.AutoInvestorAccountRunHistory)}
    >
      <SoftPushPrompt
        px2
        mb1
        screen={Navigation.AutoInvestorAccountRunHistory}
        activity={strings.PUSH_NOTIFICATION_TEST.INVESTMENT}
      />
      <AccountRunHistory resultsPerPage={10} />
    </ScreenLayout>
  );
}
