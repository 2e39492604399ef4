import { isTurnedAway } from '@/app/frame/client/TransportError';
import type { ApiErrorList } from '@/app/frame/errors/parseGraphErrors';
import { strings } from '@/app/vocabulary';

/**
 * - `refused`: the payload came with `errors`.
 * - `noPayload`: the answer held no payload.
 * - `transport`: no connection, an error status, or GraphQL errors in place of an answer.
 * - `antiAbuse`: there was no anti-abuse token, so nothing was sent.
 * - `other`: something else was thrown on the way.
 */
export type FailureKind = 'refused' | 'noPayload' | 'transport' | 'antiAbuse' | 'other';

interface FailureDetails<Payload> {
  text?: string | null;
  handled?: boolean;
  errors?: ApiErrorList;
  payload?: Payload;
  cause?: unknown;
}

/**
 * The one way in which a request fails. `useFailures` makes and reports it. Whoever makes one by hand
 * sees to the report.
 */
export class RequestFailure<Payload = unknown> extends Error {
  override readonly name = 'RequestFailure';
  readonly kind: FailureKind;
  /** There was no usable answer, so the change may have been made all the same. */
  readonly leavesDoubt: boolean;
  /** What to show: the parser's text, or the generic one when that is empty. */
  readonly text: string;
  /** The maintenance screen has opened or the user is being signed out, so show nothing more. */
  readonly handled: boolean;
  /** The entries of a refusal, as the backend sent them. */
  readonly errors: ApiErrorList;
  readonly codes: string[];
  /** The refused payload, which may carry an MFA attempt. */
  readonly payload?: Payload;

  constructor(kind: FailureKind, details: FailureDetails<Payload> = {}) {
    const text = details.text?.trim() ? details.text : strings.RESULTS.ERROR_MESSAGE;
    super(text, { cause: details.cause });
    this.kind = kind;
    this.leavesDoubt =
      kind === 'noPayload' || (kind === 'transport' && !isTurnedAway(details.cause));
    this.text = text;
    this.handled = details.handled ?? false;
    this.errors = details.errors ?? [];
    this.codes = this.errors.flatMap((error) => error?.code ?? []);
    this.payload = details.payload;
  }
}

/** Types what a `catch` caught. Anything but a request's failure gets the generic text. */
export function asRequestFailure(thrown: unknown): RequestFailure {
  return thrown instanceof RequestFailure ? thrown : new RequestFailure('other', { cause: thrown });
}
