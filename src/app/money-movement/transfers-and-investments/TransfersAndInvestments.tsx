import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import { Section } from '@/app/ui/cards/Section';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useEasedLayout } from '@/app/ui/layout/useEasedLayout';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { DarkFlag, Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { RecentTransfers } from '../history/RecentTransfers';
import { newestTransfers, useFundsTransferList } from '../history/useFundsTransferList';
import { RecurringSwipeableSection } from './RecurringSwipeableSection';
import { useRecurringRows } from './useRecurringRows';

export function TransfersAndInvestments() {
  const { showBackButton = true } = useRouteParams(Navigation.TransfersAndInvestments);
  const { sizes } = useTheme();
  const hasTransfersTab = useFeatureFlag().getBooleanFeatureFlag(DarkFlag.ShowTransfersTabInTabBar);
  const { rows, isFirstLoad, isComplete, error, refetchSchedules } = useRecurringRows();
  const history = useFundsTransferList(newestTransfers(3));
  useEasedLayout(rows.map(({ schedule }) => schedule.id));

  const count = isComplete && rows.length > 0 ? `(${rows.length})` : '';

  return (
    <ScreenLayout
      testID="transfersAndInvestmentsScreen"
      headerNavigationTitle={navigationTitle(Navigation.TransfersAndInvestments)}
      headerLeftComponent={showBackButton && <BackButton />}
      loading={isFirstLoad}
      refreshCallback={() => history.refetchFundTransferList().then(refetchSchedules)}
      contentStyle={{ marginBottom: sizes.base * (hasTransfersTab ? 8 : 3) }}
    >
      <Section
        divider={false}
        label={`${strings.TRANSFERS.RECURRING_TRANSFERS_AND_INVESTMENTS}\u00A0${count}`}
      >
        {rows.map((row, index) => (
          <RecurringSwipeableSection
            key={row.schedule.id}
            lastItem={index === rows.length - 1}
            {...row}
          />
        ))}
        <LoadFailure inset message={error} onRetry={refetchSchedules} />
      </Section>
      <RecentTransfers divider={false} label="History" history={history} />
    </ScreenLayout>
  );
}
