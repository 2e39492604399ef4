import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { SoftPushPrompt } from '@/app/frame/push/SoftPushPrompt';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { sleep } from '@/app/ui/timing/sleep';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { CorbelDisbursementList } from './CorbelDisbursementList';
import { useDailyCorbelDisbursementGroupCollection } from './useDailyCorbelDisbursementGroupCollection';

const SHORTEST_REFRESH_MS = 1000;

export function CorbelDisbursementHistory() {
  const { accountSecureId } = useAccounts();
  const disbursements = useDailyCorbelDisbursementGroupCollection(accountSecureId);

  return (
    <ScreenLayout
      fullBleed
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.CorbelDisbursementHistory)}
      refreshCallback={() => Promise.all([disbursements.refetch(), sleep(SHORTEST_REFRESH_MS)])}
    >
      <SoftPushPrompt
        px2
        mb1
        screen={Navigation.CorbelDisbursementHistory}
        activity={strings.PUSH_NOTIFICATION_TEST.INVESTMENT}
      />
      <CorbelDisbursementList disbursements={disbursements} />
    </ScreenLayout>
  );
}
