import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { heldAnswers, questionKey } from './heldAnswers';
import { missingRoot } from './missingRoot';

interface SendOptions {
  headers?: Record<string, string>;
  /** Joins an identical request that went out since the last mutation and is still in flight. */
  join?: boolean;
}

/** The bare sending of a query, which the query hooks share. It reports nothing. */
export function useQuerySender<Data, Variables>(document: TypedDocumentNode<Data, Variables>) {
  const client = useApolloClient();

  async function ask(variables: OperationVariables | undefined, { headers }: SendOptions) {
    const { data } = await client.query({
      query: document as TypedDocumentNode<Data>,
      variables,
      fetchPolicy: 'no-cache',
      context: { headers, queryDeduplication: false },
    });
    if (!data) throw new Error('The answer holds no data');
    const root = missingRoot(data);
    if (root) throw new Error(`${root} is null`);
    return data;
  }

  return useStableCallback((variables: OperationVariables | undefined, options: SendOptions) => {
    if (!options.join) return ask(variables, options);

    const { inFlight } = heldAnswers(client);
    const key = questionKey(document, variables);
    const request =
      inFlight.get(key) ?? ask(variables, options).finally(() => inFlight.delete(key));
    inFlight.set(key, request);
    return request as ReturnType<typeof ask>;
  });
}
