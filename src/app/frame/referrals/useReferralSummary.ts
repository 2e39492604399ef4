import { ReferralSummaryForCurrentUserDocument } from '@/app/api/generated/operations';
import { failureText } from '../requests/failureText';
import { useApiQuery } from '../requests/useApiQuery';

/** The user's referral code and link, and what they have brought in. */
export function useReferralSummary() {
  const { data, loading, failure, refetch } = useApiQuery(ReferralSummaryForCurrentUserDocument);

  return {
    referralSummary: data?.referralSummaryForCurrentUser ?? null,
    loading,
    error: failureText(failure),
    refetch,
  };
}
