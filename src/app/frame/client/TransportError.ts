/** The message of every failed connection, whatever the platform calls it. */
export const NETWORK_REQUEST_FAILED = 'Network request failed';

/** Whose token a request carried. */
export type Sender = 'user' | 'app' | 'other';

export interface HttpResponse {
  statusCode: number;
  bodyText: string;
  sender?: Sender;
}

/**
 * A request that brought back no GraphQL answer. It is `abandoned` when the user has signed out or
 * the host has changed meanwhile: its outcome concerns nobody then.
 */
export class TransportError extends Error {
  override readonly name = 'TransportError';
  readonly kind: 'connection' | 'unreadable' | 'status' | 'abandoned';
  readonly statusCode?: number;
  readonly bodyText?: string;
  readonly sender?: Sender;

  constructor(kind: TransportError['kind'], response?: HttpResponse) {
    super(
      {
        connection: NETWORK_REQUEST_FAILED,
        unreadable: 'JSON Parse error: the response cannot be read',
        status: `Response not successful: Received status code ${response?.statusCode}`,
        abandoned: 'The session has ended',
      }[kind],
    );
    this.kind = kind;
    this.statusCode = response?.statusCode;
    this.bodyText = response?.bodyText;
    this.sender = response?.sender;
  }
}

/** A 4xx is an answer: nothing has been carried out, nor will be. */
export function isTurnedAway(error: unknown) {
  return error instanceof TransportError && String(error.statusCode).startsWith('4');
}

export function isAbandoned(error: unknown) {
  return error instanceof TransportError && error.kind === 'abandoned';
}

/** The backend no longer takes the signed-in user's token. */
export function hasSessionEnded(error: unknown) {
  return error instanceof TransportError && error.statusCode === 401 && error.sender === 'user';
}
