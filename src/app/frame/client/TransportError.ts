/** The message of every failed connection, whatever the platform calls it. */
export const NETWORK_REQUEST_FAILED = 'Network request failed';

/** A request that brought back no GraphQL answer. */
export class TransportError extends Error {
  override readonly name = 'TransportError';
  readonly kind: 'connection' | 'unreadable' | 'status';
  readonly statusCode?: number;
  readonly bodyText?: string;

  constructor(kind: TransportError['kind'], response?: { statusCode: number; bodyText: string }) {
    super(
      {
        connection: NETWORK_REQUEST_FAILED,
        unreadable: 'JSON Parse error: the response cannot be read',
        status: `Response not successful: Received status code ${response?.statusCode}`,
      }[kind],
    );
    this.kind = kind;
    this.statusCode = response?.statusCode;
    this.bodyText = response?.bodyText;
  }
}
