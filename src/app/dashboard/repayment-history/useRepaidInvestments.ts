import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { REPAID_INVESTMENTS } from '@/app/api/earnings';
import type { RepaidInvestmentsQueryVariables } from '@/app/api/generated/types';
import type { RepaidInvestment } from '@/app/api/records';
import { useFailures } from '@/app/frame/requests/useFailures';

async function loadFrom(
  client: ApolloClient,
  variables: RepaidInvestmentsQueryVariables,
): Promise<RepaidInvestment[]> {
  const { data } = await client.query({ query: REPAID_INVESTMENTS, variables });
  const { nodes, pageInfo } = data?.investmentsV2 ?? {};
  if (!nodes) {
    console.warn('Unexpected empty response from investmentsV2');
    return [];
  }

  // Without a new cursor the same page would be asked for again and again.
  const after = pageInfo?.hasNextPage && pageInfo.endCursor;
  if (!after || after === variables.after) return nodes;
  return [...nodes, ...(await loadFrom(client, { ...variables, after }))];
}

export function useRepaidInvestments() {
  const client = useApolloClient();
  const failures = useFailures({});

  /** Every match, newest first, however many pages that takes. Rejects with a `RequestFailure`. */
  const getRepaidInvestments = (variables: RepaidInvestmentsQueryVariables) =>
    loadFrom(client, variables).catch((cause: unknown) => {
      throw failures.unanswered(cause);
    });

  return { getRepaidInvestments };
}
