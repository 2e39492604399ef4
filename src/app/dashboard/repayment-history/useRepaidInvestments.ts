import {
  RepaidInvestmentsDocument,
  type RepaidInvestmentsQueryVariables,
} from '@/app/api/generated/operations';
import type { RepaidInvestment } from '@/app/api/records';
import { useLazyApiQuery } from '@/app/frame/requests/useLazyApiQuery';

export function useRepaidInvestments() {
  const { query } = useLazyApiQuery(RepaidInvestmentsDocument, { report: 'generic' });

  /** Every match, newest first, however many pages that takes. Rejects with a `RequestFailure`. */
  async function getRepaidInvestments(
    variables: RepaidInvestmentsQueryVariables,
  ): Promise<RepaidInvestment[]> {
    const { nodes, pageInfo } = (await query(variables)).investmentsV2 ?? {};
    if (!nodes) {
      console.warn('Unexpected empty response from investmentsV2');
      return [];
    }

    // Without a new cursor the same page would be asked for again and again.
    const after = pageInfo?.hasNextPage && pageInfo.endCursor;
    if (!after || after === variables.after) return nodes;
    return [...nodes, ...(await getRepaidInvestments({ ...variables, after }))];
  }

  return { getRepaidInvestments };
}
