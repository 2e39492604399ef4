import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { SoftPushPrompt } from '@/app/frame/push/SoftPushPrompt';
import { useScreenReload } from '@/app/frame/requests/useScreenReload';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { CorbelDisbursementList } from './CorbelDisbursementList';

export function CorbelDisbursementHistory() {
  const { accountSecureId } = useAccounts();
  const reloadScreen = useScreenReload();

  return (
    <ScreenLayout
      fullBleed
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.CorbelDisbursementHistory)}
      refreshCallback={reloadScreen}
    >
      <SoftPushPrompt
        px2
        mb1
        screen={Navigation.CorbelDisbursementHistory}
        activity={strings.PUSH_NOTIFICATION_TEST.INVESTMENT}
      />
      <CorbelDisbursementList accountSecureId={accountSecureId} resultsPerPage={10} />
    </ScreenLayout>
  );
}
