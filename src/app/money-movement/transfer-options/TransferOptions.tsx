import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { failureText } from '@/app/frame/requests/failureText';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import { Section } from '@/app/ui/cards/Section';
import { BackButton } from '@/app/ui/header/BackButton';
import { OneTimeTransferIcon } from '@/app/ui/icons/OneTimeTransferIcon';
import { RecurringTransferIcon } from '@/app/ui/icons/RecurringTransferIcon';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { DarkFlag, formatString, Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { RecentTransfers } from '../history/RecentTransfers';
import { newestTransfers, useFundsTransferList } from '../history/useFundsTransferList';
import { useRecurringTransferSchedules } from '../schedules/useRecurringTransferSchedules';
import { MarlowNotice } from './MarlowNotice';
import { ScheduledTransferRow } from './ScheduledTransferRow';
import { TransferOptionRow } from './TransferOptionRow';
import { useStartTransfer } from './useStartTransfer';

const { TRANSFERS } = strings;

export function TransferOptions() {
  const { showBackButton = true } = useRouteParams(Navigation.TransferOptions);
  const { sizes } = useTheme();
  const hasTransfersTab = useFeatureFlag().getBooleanFeatureFlag(DarkFlag.ShowTransfersTabInTabBar);
  const { startOneTimeTransfer, startRecurringTransfer } = useStartTransfer();
  const history = useFundsTransferList(newestTransfers(3));
  const { recurringTransferSchedules: schedules, ...list } = useRecurringTransferSchedules();

  return (
    <ScreenLayout
      testID="transferOptionsScreen"
      headerNavigationTitle={navigationTitle(Navigation.TransferOptions)}
      headerLeftComponent={showBackButton && <BackButton />}
      topPadding={0}
      contentStyle={{ marginBottom: sizes.base * (hasTransfersTab ? 8 : 3) }}
      refreshCallback={() => history.refetchFundTransferList().then(list.refetch)}
    >
      <MarlowNotice />
      <Section noFlex divider={false} label={TRANSFERS.OPTIONS_RECURRING}>
        <TransferOptionRow
          testID="oneTimeTransferButton"
          icon={OneTimeTransferIcon}
          label={TRANSFERS.ONE_TIME}
          loading={list.isFirstLoad}
          onPress={startOneTimeTransfer}
        />
        <TransferOptionRow
          testID="recurringTransferButton"
          icon={RecurringTransferIcon}
          label={schedules.length > 0 ? TRANSFERS.RECURRING_ADDITIONAL : TRANSFERS.RECURRING_NEW}
          loading={list.isFirstLoad}
          onPress={startRecurringTransfer}
        />
      </Section>
      <Section
        noFlex
        label={formatString(TRANSFERS.SCHEDULED_RECURRING, list.isKnown ? schedules.length : '-')}
        loading={list.isFirstLoad}
      >
        {schedules.map((schedule) => (
          <ScheduledTransferRow
            key={schedule.id}
            schedule={schedule}
            lastItem={schedule === schedules.at(-1)}
          />
        ))}
        <LoadFailure inset message={failureText(list.error)} onRetry={list.refetch} />
      </Section>
      <RecentTransfers label="Transfer History" history={history} />
    </ScreenLayout>
  );
}
