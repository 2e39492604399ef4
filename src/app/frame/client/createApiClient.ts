import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { print } from '@apollo/client/utilities';
import { defer } from 'rxjs';
import { possibleTypes } from '@/app/api/possibleTypes';
import { withDeadline } from '@/platform/deadline/withDeadline';
import { dropNullEntries } from './dropNullEntries';
import { requestHeaders, type Credentials } from './requestHeaders';
import { TransportError, type HttpResponse, type Sender } from './TransportError';

export interface Connection extends Credentials {
  url: string | null;
}

async function post(url: string | null, headers: Record<string, string>, body: string) {
  if (!url) throw new TransportError('connection');
  return withDeadline(async (signal) => {
    const response = await fetch(url, { method: 'POST', headers, body, signal });
    const bodyText = await response.text();
    return { statusCode: response.status, bodyText, date: response.headers.get('date') };
  }).catch(() => {
    throw new TransportError('connection');
  });
}

function isGraphQLAnswer(body: unknown): body is ApolloLink.Result {
  return typeof body === 'object' && body !== null && ('data' in body || 'errors' in body);
}

// Apollo's own transport hides the status of some error responses and never reads the body of
// others, but the app needs both to tell an outage from a refusal.
function readAnswer(response: HttpResponse) {
  let body: unknown;
  try {
    body = JSON.parse(response.bodyText, dropNullEntries);
  } catch {
    throw new TransportError('unreadable', response);
  }
  if (response.statusCode < 300 && isGraphQLAnswer(body)) return body;
  throw new TransportError('status', response);
}

/**
 * `onSummaryDate` hears the server's clock with each account summary. `heldUserJwt` tells who is
 * signed in now, because a request can outlive its client.
 */
export function createApiClient(
  connection: Connection,
  onSummaryDate: (date: Date) => void,
  heldUserJwt: () => string | null,
) {
  function senderOf(authorization: string | undefined): Sender {
    if (authorization === heldUserJwt()) return 'user';
    if (authorization === connection.userJwt) return 'formerUser';
    return authorization === connection.consumerJwt ? 'app' : 'other';
  }

  async function send(operation: ApolloLink.Operation) {
    const { operationName = '', variables, query } = operation;
    const headers = requestHeaders(operationName, connection, operation.getContext().headers);
    const response = await post(
      connection.url,
      headers,
      JSON.stringify({ operationName, variables, query: print(query) }),
    );
    const answer = readAnswer({ ...response, sender: senderOf(headers.authorization) });

    if (operationName === 'StartPageAccountSummary') {
      const serverTime = Date.parse(response.date ?? '');
      onSummaryDate(Number.isNaN(serverTime) ? new Date() : new Date(serverTime));
    }
    return answer;
  }

  return new ApolloClient({
    link: new ApolloLink((operation) => defer(() => send(operation))),
    // It stays empty: the few answers worth keeping are held whole, in `heldAnswers`.
    cache: new InMemoryCache({ possibleTypes }),
    // The developer tools would show every request's variables, passwords included.
    devtools: { enabled: false },
  });
}
