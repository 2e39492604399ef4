import { RepaidInvestmentsChartDocument } from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { formatRepaymentData } from '@/app/ui/projection/formatRepaymentData';
import { rangeSeriesVariables } from '../earnings-chart/ranges';

/** The account's repaid investments in each of the four ranges, as bar-chart series. */
export function useRepaymentsChartData(accountSecureId: string | undefined, lookbackDays: number) {
  const { parseAndLogError } = useParseError();
  const { today } = useAccounts();
  const { data, loading } = useApiQuery(RepaidInvestmentsChartDocument, {
    variables: {
      accountSecureId: accountSecureId ?? '',
      ...rangeSeriesVariables(lookbackDays, today),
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
