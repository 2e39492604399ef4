/*
 * Requests the activity summary of the given accounts and returns it as chart series, with a flag
 * for a year without money at work and a way to load it again. Until there is a summary the series
 * are undefined and the flag is false, so a caller can tell waiting from empty.
 */
import {
  type CustomSummaryInput,
  MultiAccountInvestorActivitySummaryDocument,
} from '@/app/api/generated/operations';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import type { SecuritySubtypeName } from '@/app/vocabulary';
import { chartSeries, hadNoMoneyAtWorkThisYear } from './chartSeries';
import { allTimeRange } from './lookBack';

interface MoneyAtWorkOptions {
  /** Nothing is sent while there are none. */
  accountSecureIds: string[];
  /** All of them when absent. */
  securitySubtypes?: SecuritySubtypeName[];
  /**
   * Sent with the step that allTimeRange derives from it: 365 days go by week.
   */
  allTimeLookbackDays: number;
  input: CustomSummaryInput;
  /**
   * Not sent with the query; it decides how chartSeries values the points.
   */
  includeCashBalance?: boolean;
}

/** The accounts' money at work over time, as chart series. */
export function useGetMoneyAtWork({
  allTimeLookbackDays,
  includeCashBalance,
  ...variables
}: MoneyAtWorkOptions) {
  const { data, loading, refetch } = useApiQuery(MultiAccountInvestorActivitySummaryDocument, {
    variables: { ...variables, ...allTimeRange(allTimeLookbackDays) },
    question: variables,
    skip: variables.accountSecureIds.length === 0,
  });
  const summary = data?.multiAccountInvestorActivitySummary;

  return {
    formattedChartData: summary ? chartSeries(summary, includeCashBalance) : undefined,
    noTransactions: summary ? hadNoMoneyAtWorkThisYear(summary) : false,
    loading,
    refetchMoneyAtWorkData: refetch,
  };
}
