import { MonthlyRepaymentsSummaryDocument } from '@/app/api/generated/operations';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { compareTexts } from '@/app/ui/format/compareTexts';

interface Month {
  groupKey?: string | null;
}

const newestFirst = (one: Month, other: Month) =>
  one.groupKey && other.groupKey ? compareTexts(other.groupKey, one.groupKey) : 0;

/**
 * The account's repaid loans, month by month and for this week, month and year. `onError` is not
 * called when the app has acted on the failure already, as it does on an outage.
 */
export function useRepaymentsSummary(
  accountSecureId: string | null | undefined,
  onError?: () => void,
) {
  const { data, loading, failed } = useApiQuery(MonthlyRepaymentsSummaryDocument, {
    variables: { accountSecureId: accountSecureId ?? '' },
    skip: !accountSecureId,
    onFailure: ({ handled }) => handled || onError?.(),
  });
  const details = data?.investorActivitySummary?.repaidLoanInvestmentsDetails;
  const months = details?.allLoanInvestmentsSummaryByRepaymentMonth ?? [];

  return {
    monthlySummaries: [...months].sort(newestFirst),
    summaryThisWeek: details?.loanInvestmentsSummaryThisWeek,
    summaryThisMonth: details?.loanInvestmentsSummaryThisMonth,
    summaryThisYear: details?.loanInvestmentsSummaryThisYear,
    isAnswered: data !== undefined,
    loading,
    failed,
  };
}
