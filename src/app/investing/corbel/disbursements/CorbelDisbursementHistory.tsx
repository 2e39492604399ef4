import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { SoftPushPrompt } from '@/app/frame/push/SoftPushPrompt';
import { useRefreshPulse } from '@/app/frame/refresh/useRefreshPulse';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { CorbelDisbursementList } from './CorbelDisbursementList';

const TIME_BETWEEN_REFRESHES_MS = 1000;

export function CorbelDisbursementHistory() {
  const { accountSecureId } = useAccounts();
  const { needsRefetch, pulse } = useRefreshPulse(TIME_BETWEEN_REFRESHES_MS);

  return (
    <ScreenLayout
      fullBleed
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.CorbelDisbursementHistory)}
      refreshCallback={pulse}
    >
      <SoftPushPrompt
        px2
        mb1
        screen={Navigation.CorbelDisbursementHistory}
        activity={strings.PUSH_NOTIFICATION_TEST.INVESTMENT}
      />
      <CorbelDisbursementList
        accountSecureId={accountSecureId}
        resultsPerPage={10}
        needsRefetch={needsRefetch}
      />
    </ScreenLayout>
  );
}
