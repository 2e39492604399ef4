import { REFERRAL_SUMMARY } from '@/app/api/referrals';
import { failureText } from '../requests/failureText';
import { useApiQuery } from '../requests/useApiQuery';

/** The user's referral code and link, and what they have brought in. */
export function useReferralSummary() {
  const { data, loading, failure, refetch } = useApiQuery(REFERRAL_SUMMARY);

  return {
    referralSummary: data?.referralSummaryForCurrentUser ?? null,
    loading,
    error: failureText(failure),
    refetch,
  };
}
