import { RepaidInvestmentsChartDocument } from '@/app/api/generated/operations';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { formatRepaymentData } from '@/app/ui/projection/formatRepaymentData';
import { useNow } from '@/app/ui/timing/useNow';
import { rangeSeriesVariables } from '../earnings-chart/ranges';

/** The account's repaid investments in each of the four ranges, as bar-chart series. */
export function useRepaymentsChartData(
  accountSecureId: string | undefined,
  createdAt: string | null | undefined,
) {
  const { parseAndLogError } = useParseError();
  const now = useNow();
  const { data, loading } = useApiQuery(RepaidInvestmentsChartDocument, {
    variables: {
      accountSecureId: accountSecureId ?? '',
      ...rangeSeriesVariables(createdAt, now),
    },
    question: { accountSecureId },
    skip: !accountSecureId,
    report: 'none',
    onFailure: ({ cause }) => parseAndLogError(`useRepaymentsChartData error ${String(cause)}`),
  });
  const ranges = data?.repaidInvestmentsSummary;

  return {
    chartData: ranges ? formatRepaymentData(ranges) : undefined,
    chartDataLoading: loading,
  };
}
