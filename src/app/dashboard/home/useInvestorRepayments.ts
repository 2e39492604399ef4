import { InvestorRepaymentDocument } from '@/app/api/generated/operations';
import { failureText } from '@/app/frame/requests/failureText';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import type { SecuritySubtypeName } from '@/app/vocabulary';

interface RepaymentsOptions {
  accountSecureIds: string[];
  securitySubtypes?: SecuritySubtypeName[];
}

/** Every payment that the accounts have received from their investments. */
export function useInvestorRepayments({ accountSecureIds, securitySubtypes }: RepaymentsOptions) {
  const { data, loading, failure, refetch } = useApiQuery(InvestorRepaymentDocument, {
    variables: { accountSecureId: accountSecureIds, securitySubtypes },
    skip: accountSecureIds.length === 0,
    fetchPolicy: 'cache-and-network',
    reloadsAlone: true,
  });

  return {
    investorRepayments: data?.investorRepayments ?? undefined,
    loading,
    error: failureText(failure),
    refetch,
  };
}
