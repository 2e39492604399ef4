import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useApiConfiguration } from '@/app/frame/account-data/useApiConfiguration';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useScreenReload } from '@/app/frame/requests/useScreenReload';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { Block } from '@/app/ui/layout/Block';
import { PullToRefresh } from '@/app/ui/layout/PullToRefresh';
import { usePull } from '@/app/ui/layout/usePull';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { ApiConfigurations, strings } from '@/app/vocabulary';
import { useRepaymentsSummary } from '../earnings-chart/useRepaymentsSummary';
import { historyRows, type HistoryRow } from './historyRows';
import { MonthEnd, MonthRow, RepaymentRow } from './MonthRows';
import { CARET_WIDTH, RepaymentColumns } from './RepaymentColumns';
import { useMonthRepayments } from './useMonthRepayments';

const copy = strings.REPAYMENT_HISTORY;
const SHORTLIST_MONTHS = 5;
const SCREENFUL_OF_ROWS = 30;

interface RepaymentHistoryProps {
  /** Shows only the newest months. */
  shortlist?: boolean;
  /** What a pull reloads besides the screen's queries. */
  onRefresh?: () => unknown;
  refreshing?: boolean;
  /** What scrolls with the table, above and below it. */
  header?: ReactElement;
  footer?: ReactElement;
}

/** The table scrolls itself, so it is the whole body of a `noScroll`, `fullBleed` screen. */
export function RepaymentHistory({
  shortlist,
  onRefresh,
  refreshing = false,
  header,
  footer,
}: RepaymentHistoryProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const { enqueueSnackbar } = useOverlay();
  const accountId = useAccounts().account?.id ?? '';
  const { monthlySummaries, loading, failed } = useRepaymentsSummary(accountId, () =>
    enqueueSnackbar({ body: 'Error fetching data' }),
  );
  const { openKeys, loads, toggle, reload } = useMonthRepayments(accountId);
  const { apiConfigurationValue: threshold } = useApiConfiguration(
    ApiConfigurations.HIGH_RETURN_THRESHOLD_PERCENTAGE,
  );
  const reloadScreen = useScreenReload();
  const pull = usePull(() => reloadScreen(reload(), onRefresh?.()));

  const months = shortlist ? monthlySummaries.slice(0, SHORTLIST_MONTHS) : monthlySummaries;

  function renderRow({ item: row }: { item: HistoryRow }) {
    if (row.kind === 'monthEnd') return <MonthEnd load={row.load} />;
    if (row.kind === 'repayment') {
      return <RepaymentRow repayment={row.repayment} highReturnThreshold={threshold} />;
    }
    return (
      <MonthRow
        month={row.month}
        isOpen={row.isOpen}
        onPress={() => toggle(row.key)}
        highReturnThreshold={threshold}
      />
    );
  }

  return (
    <FlatList
      // A keyboard could not otherwise scroll a table without months.
      tabIndex={0}
      testID="repaymentHistory"
      data={historyRows(months, openKeys, loads)}
      renderItem={renderRow}
      initialNumToRender={SCREENFUL_OF_ROWS}
      windowSize={7}
      ListHeaderComponent={
        <>
          {header}
          <View style={styles.titles}>
            <RepaymentColumns
              bold
              date={copy.DATE}
              loans={copy.LOANS}
              rate={copy.RETURN}
              amount={copy.AMOUNT}
            />
          </View>
          {months.length === 0 &&
            (loading ? (
              <Block py2>
                <Spinner size="small" />
              </Block>
            ) : (
              <CustomText unmask semilight textCenter py2 isAdaptive={false}>
                {failed ? strings.RESULTS.ERROR_MESSAGE : 'No data available'}
              </CustomText>
            ))}
        </>
      }
      ListFooterComponent={footer}
      contentContainerStyle={styles.list}
      refreshControl={
        <PullToRefresh
          refreshing={pull.refreshing || refreshing}
          onRefresh={pull.onRefresh}
          tintColor={colors.primary}
          colors={[colors.primary]}
        />
      }
    />
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  list: { flexGrow: 1, paddingHorizontal: sizes.base * 2, paddingBottom: sizes.base * 2 },
  titles: {
    paddingLeft: CARET_WIDTH,
    paddingVertical: sizes.base / 2,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.bodyText,
  },
}));
