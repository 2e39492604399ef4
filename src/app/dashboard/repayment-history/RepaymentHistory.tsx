import { StyleSheet, View } from 'react-native';
import { useApiConfiguration } from '@/app/frame/account-data/useApiConfiguration';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useRefetchOnPulse } from '@/app/frame/refresh/useRefetchOnPulse';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { Block } from '@/app/ui/layout/Block';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { ApiConfigurations, strings } from '@/app/vocabulary';
import { useRepaymentsSummary } from '../earnings-chart/useRepaymentsSummary';
import { MonthRow } from './MonthRow';
import { CARET_WIDTH, RepaymentColumns } from './RepaymentColumns';

const copy = strings.REPAYMENT_HISTORY;
const SHORTLIST_MONTHS = 5;

interface RepaymentHistoryProps {
  /** Shows only the newest months. */
  shortlist?: boolean;
  needsRefresh?: boolean;
}

export function RepaymentHistory({ shortlist, needsRefresh }: RepaymentHistoryProps) {
  const styles = useStyles();
  const { enqueueSnackbar } = useOverlay();
  const accountId = useAccounts().account?.id ?? '';
  const { monthlySummaries, loading, failed, refetch } = useRepaymentsSummary(accountId, () =>
    enqueueSnackbar({ body: 'Error fetching data' }),
  );
  const { apiConfigurationValue: threshold } = useApiConfiguration(
    ApiConfigurations.HIGH_RETURN_THRESHOLD_PERCENTAGE,
  );
  useRefetchOnPulse(needsRefresh, refetch);

  const months = shortlist ? monthlySummaries.slice(0, SHORTLIST_MONTHS) : monthlySummaries;

  return (
    <View>
      <View style={styles.titles}>
        <RepaymentColumns
          bold
          date={copy.DATE}
          loans={copy.LOANS}
          rate={copy.RETURN}
          amount={copy.AMOUNT}
        />
      </View>
      {loading && (
        <Block py2>
          <Spinner size="small" />
        </Block>
      )}
      {!loading && months.length === 0 && (
        <CustomText unmask semilight textCenter py2 isAdaptive={false}>
          {failed ? strings.RESULTS.ERROR_MESSAGE : 'No data available'}
        </CustomText>
      )}
      {months.map((month, place) => (
        <MonthRow
          // What one account's month has loaded must not show under another's.
          key={`${accountId} ${month.groupKey ?? place}`}
          accountId={accountId}
          month={month}
          highReturnThreshold={threshold}
        />
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  titles: {
    paddingLeft: CARET_WIDTH,
    paddingVertical: sizes.base / 2,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.bodyText,
  },
}));
