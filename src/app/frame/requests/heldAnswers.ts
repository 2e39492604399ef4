import type { ApolloClient, DocumentNode } from '@apollo/client';
import { print } from '@apollo/client/utilities';

/** What one client knows since its last mutation, by question. */
interface HeldAnswers {
  last: Map<string, unknown>;
  inFlight: Map<string, Promise<unknown>>;
}

const held = new WeakMap<ApolloClient, HeldAnswers>();

export function heldAnswers(client: ApolloClient) {
  const answers = held.get(client) ?? { last: new Map(), inFlight: new Map() };
  held.set(client, answers);
  return answers;
}

/** Whatever was asked before this call can no longer be remembered or joined. */
export function forgetAnswers(client: ApolloClient) {
  held.delete(client);
}

export function questionKey(document: DocumentNode, variables: object = {}) {
  return print(document) + JSON.stringify(variables);
}
