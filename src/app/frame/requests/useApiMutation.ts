import type { TypedDocumentString } from '@/app/api/generated/operations';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import type { AnyDocument } from '@/app/frame/client/createApiClient';
import { isAbandoned } from '@/app/frame/client/TransportError';
import type { ApiErrorList } from '@/app/frame/errors/parseGraphErrors';
import { requestAppToken } from '@/app/frame/session/requestAppToken';
import { useUntilLeft } from '@/app/frame/session/useUntilLeft';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { asRequestFailure, type RequestFailure } from './RequestFailure';
import { useFailures, type CallOptions, type ReportOptions } from './useFailures';
import { useInFlight } from './useInFlight';

/** What a mutation's root field answers with. */
type PayloadOf<Data> = NonNullable<Data[Exclude<keyof Data, '__typename'>]>;

export interface MutationOptions extends ReportOptions {
  /** Queries that a success makes stale. Every mounted use of them reloads. */
  refetchQueries?: readonly AnyDocument[];
  /** The same for a screen that shows the change by itself, and goes on doing so if that fails. */
  recheckQueries?: readonly AnyDocument[];
  /** What is reported when the answer holds no payload. */
  noPayloadMessage?: string;
}

// A document may call several root fields. It has succeeded only if they all have.
function payloadsOf(data: object): ({ errors?: ApiErrorList | null } | null)[] {
  return Object.entries(data)
    .filter(([field]) => field !== '__typename')
    .map(([, payload]) => payload);
}

/**
 * Sends one mutation. `mutate` resolves with the payload of a success, and otherwise rejects with a
 * `RequestFailure`. It never resends; `useSubmitGuard` keeps the user from doing so. After a refusal,
 * and without an answer, all mounted queries are asked again.
 *
 *     export function useUpdateUser() {
 *       const { mutate, failureOf } = useApiMutation(UpdateUserDocument, { screen: Navigation.Security });
 *
 *       return (user: UserAttributes) =>
 *         mutate({ input: { user } }).catch((thrown: unknown) => {
 *           const { codes, payload } = failureOf(thrown);
 *           if (codes.includes(ErrorCode.MfaRequired) && payload?.mfaAttempt) return payload;
 *           throw thrown;
 *         });
 *     }
 */
export function useApiMutation<Data extends object, Variables extends object>(
  document: TypedDocumentString<Data, Variables>,
  options: MutationOptions = {},
) {
  const { refetchQueries = [], recheckQueries = [], noPayloadMessage } = options;
  const { client, mountedQueries } = useApi();
  const failures = useFailures(options);
  const [loading, whileInFlight] = useInFlight();
  const untilLeft = useUntilLeft();

  async function post(variables: Variables, headers?: CallOptions['headers']) {
    if (!client.lacksAppToken(document)) return client.mutate(document, variables, headers);
    // The app opens before its first token is there. A page that is left meanwhile sends nothing.
    const { token, error } = await untilLeft(requestAppToken(client));
    if (!token) throw new Error(error);
    return client.mutate(document, variables, { authorization: token, ...headers });
  }

  async function send(variables: Variables, { params, headers }: CallOptions) {
    const data = await post(variables, headers).catch((cause: unknown) => {
      if (!isAbandoned(cause)) mountedQueries.tellOfLostAnswer(document);
      throw failures.unanswered(cause, params);
    });

    const payloads = payloadsOf(data ?? {});
    const [payload] = payloads;
    const errors = payloads.flatMap((each) => each?.errors ?? []);
    if (errors.length > 0) {
      mountedQueries.tellOfRefusal(document);
      throw failures.refused(errors, payload, params);
    }
    if (!payload || payloads.includes(null)) {
      mountedQueries.tellOfLostAnswer(document);
      const [field = 'The payload'] = Object.keys(data ?? {});
      throw failures.generic('noPayload', noPayloadMessage ?? `${field} is null`, params);
    }

    mountedQueries.refetch(refetchQueries);
    mountedQueries.recheck(recheckQueries);
    return payload as PayloadOf<Data>;
  }

  const mutate = useStableCallback((variables: Variables, options: CallOptions = {}) =>
    whileInFlight(send(variables, options)),
  );

  /** Types what `mutate` rejected with, its payload included. */
  const failureOf = asRequestFailure as (thrown: unknown) => RequestFailure<PayloadOf<Data>>;

  return { mutate, loading, failureOf };
}
