import type { TypedDocumentString } from '@/app/api/generated/operations';
import { withDeadline } from '@/platform/deadline/withDeadline';
import { changesNothing } from './changesNothing';
import { dropNullEntries } from './dropNullEntries';
import { GraphQLErrors } from './GraphQLErrors';
import { missingRoot } from './missingRoot';
import { requestHeaders, takesAppToken, type Credentials } from './requestHeaders';
import { noteServerTime } from './serverClock';
import { TransportError, type HttpResponse, type Sender } from './TransportError';

export type AnyDocument = TypedDocumentString<unknown, never>;

export interface Connection extends Credentials {
  url: string | null;
}

interface GraphQLAnswer {
  data?: object | null;
  errors?: ({ message?: string } | null)[];
}

interface QueryOptions {
  headers?: Record<string, string>;
  /** Joins an identical request that went out since the last mutation and is still in flight. */
  join?: boolean;
  deadlineMs?: number;
}

async function post(
  url: string | null,
  headers: Record<string, string>,
  body: string,
  deadlineMs?: number,
) {
  if (!url) throw new TransportError('connection');
  return withDeadline(async (signal) => {
    const response = await fetch(url, { method: 'POST', headers, body, signal });
    const bodyText = await response.text();
    return { statusCode: response.status, bodyText, date: response.headers.get('date') };
  }, deadlineMs).catch(() => {
    throw new TransportError('connection');
  });
}

function isGraphQLAnswer(body: unknown): body is GraphQLAnswer {
  return typeof body === 'object' && body !== null && ('data' in body || 'errors' in body);
}

function readAnswer(response: HttpResponse) {
  let body: unknown;
  try {
    body = JSON.parse(response.bodyText, dropNullEntries);
  } catch {
    throw new TransportError('unreadable', response);
  }
  if (response.statusCode >= 300 || !isGraphQLAnswer(body)) {
    throw new TransportError('status', response);
  }
  if (body.errors?.length) throw new GraphQLErrors(body.errors);
  return body.data ?? null;
}

/** What was asked since the last mutation, by question. */
const nothingAsked = () => ({
  answers: new Map<string, unknown>(),
  inFlight: new Map<string, Promise<object>>(),
});

/** What the clients of one session share. */
export const createMemory = () => ({ ...nothingAsked(), timesStopped: 0 });

export type Memory = ReturnType<typeof createMemory>;

const operationNameOf = (document: AnyDocument) => /\w+ (\w+)/.exec(document.toString())?.[1] ?? '';

export function questionKey(document: AnyDocument, variables: object = {}) {
  return document.toString() + JSON.stringify(variables);
}

/**
 * Posts documents, each once. `heldUserJwt` tells who is signed in now, because a request can outlive
 * its client, and `onSummaryDate` hears the server's clock with each account summary.
 */
export function createApiClient(
  connection: Connection,
  memory: Memory,
  heldUserJwt: () => string | null,
  onSummaryDate: (date: Date) => void,
) {
  const forget = () => Object.assign(memory, nothingAsked());

  function senderOf(authorization: string | undefined): Sender {
    if (authorization === connection.userJwt) return 'user';
    return authorization === connection.consumerJwt ? 'app' : 'other';
  }

  async function send(
    document: AnyDocument,
    variables?: object,
    { headers: callersHeaders, deadlineMs }: QueryOptions = {},
  ) {
    const operationName = operationNameOf(document);
    const headers = requestHeaders(operationName, connection, callersHeaders);
    const sender = senderOf(headers.authorization);
    const { timesStopped } = memory;

    function checkSession() {
      const hasSignedOut = connection.userJwt !== null && connection.userJwt !== heldUserJwt();
      if (hasSignedOut || memory.timesStopped > timesStopped) throw new TransportError('abandoned');
    }

    checkSession();
    const askedAt = Date.now();
    const response = await post(
      connection.url,
      headers,
      JSON.stringify({ operationName, variables, query: document.toString() }),
      deadlineMs,
    ).finally(checkSession);
    noteServerTime(response.date, askedAt);
    const data = readAnswer({ ...response, sender });

    if (operationName === 'StartPageAccountSummary') {
      const serverTime = Date.parse(response.date ?? '');
      onSummaryDate(Number.isNaN(serverTime) ? new Date() : new Date(serverTime));
    }
    return data;
  }

  function joinOrAsk(key: string, ask: () => Promise<object>) {
    const { inFlight } = memory;
    const answer = inFlight.get(key) ?? ask().finally(() => inFlight.delete(key));
    inFlight.set(key, answer);
    return answer;
  }

  return {
    query<Data, Variables extends object>(
      document: TypedDocumentString<Data, Variables>,
      variables?: Variables,
      { join, ...options }: QueryOptions = {},
    ) {
      async function ask() {
        const data = await send(document, variables, options);
        if (!data) throw new Error('The answer holds no data');
        const root = missingRoot(data);
        if (root) throw new Error(`${root} is null`);
        return data;
      }

      const answer = join ? joinOrAsk(questionKey(document, variables), ask) : ask();
      return answer as Promise<Data & object>;
    },

    mutate<Data, Variables extends object>(
      document: TypedDocumentString<Data, Variables>,
      variables: Variables,
      headers?: Record<string, string>,
    ) {
      const answer = send(document, variables, { headers }).finally(() => {
        // Even a lost answer may have changed something.
        if (!changesNothing(document)) forget();
      });
      return answer as Promise<(Data & object) | null>;
    },

    /** Whether the document needs an app token that has yet to arrive. */
    lacksAppToken: (document: AnyDocument) =>
      !connection.consumerJwt && takesAppToken(operationNameOf(document), connection),

    /**
     * The last answers since any mutation, by `questionKey`. Take hold of them before asking, lest an
     * answer from before a mutation be kept after it.
     */
    lastAnswers: () => memory.answers,

    /** Nothing that is in flight is answered any more. */
    stop() {
      memory.timesStopped += 1;
      forget();
    },
  };
}

export type ApiClient = ReturnType<typeof createApiClient>;
