import { useState } from 'react';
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
  allTimeLookbackDays: number;
  input: CustomSummaryInput;
  includeCashBalance?: boolean;
}

/** The accounts' money at work over time, as chart series. */
export function useGetMoneyAtWork({
  allTimeLookbackDays,
  includeCashBalance,
  ...variables
}: MoneyAtWorkOptions) {
  const { data, loading, failed, refetch } = useApiQuery(
    MultiAccountInvestorActivitySummaryDocument,
    {
      variables: { ...variables, ...allTimeRange(allTimeLookbackDays) },
      skip: variables.accountSecureIds.length === 0,
    },
  );
  // Each day reaches a day further back. Until that is answered, the chart keeps its data and range.
  const scope = JSON.stringify(variables);
  const [last, setLast] = useState({ scope, data });
  if (data && data !== last.data) setLast({ scope, data });
  const shown = data ?? (last.scope === scope && !failed ? last.data : undefined);
  const summary = shown?.multiAccountInvestorActivitySummary;

  return {
    formattedChartData: summary ? chartSeries(summary, includeCashBalance) : undefined,
    noTransactions: summary ? hadNoMoneyAtWorkThisYear(summary) : false,
    loading,
    refetchMoneyAtWorkData: refetch,
  };
}
