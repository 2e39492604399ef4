import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';

interface SendOptions {
  headers?: Record<string, string>;
  /** Keeps the answer in the client's cache. */
  remember?: boolean;
  /** Joins an identical request in flight, whose answer may predate a change just made. */
  join?: boolean;
}

/** The bare sending of a query, which the query hooks share. It reports nothing. */
export function useQuerySender<Data, Variables>(document: TypedDocumentNode<Data, Variables>) {
  const client = useApolloClient();

  return useStableCallback(
    async (variables: OperationVariables | undefined, options: SendOptions) => {
      const { data } = await client.query({
        query: document as TypedDocumentNode<Data>,
        variables,
        fetchPolicy: options.remember ? 'network-only' : 'no-cache',
        context: { headers: options.headers, queryDeduplication: options.join ?? false },
      });
      if (!data) throw new Error('The answer holds no data');
      return data;
    },
  );
}
