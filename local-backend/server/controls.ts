import type { ErrorCode } from '../generated/schema.ts';
import type { Credential } from './authorization.ts';

export type LoggedRequest = {
  operationName: string;
  variables: Record<string, unknown>;
  credential: Credential;
  /** Names are in lower case. */
  headers: Record<string, string>;
};

export type Fault =
  | { delayMs: number }
  | { payloadError: { detail: string; code?: ErrorCode; status?: string | number } }
  | { status: number }
  /** The connection drops at once, and the request is carried out later. */
  | { carriedOutAfterMs: number }
  | 'nullPayload'
  | 'notJson'
  /** The request never arrives. */
  | 'dropped'
  /** The request is carried out, and then the connection drops. */
  | 'answerLost';

type Target = string | ((request: LoggedRequest) => boolean);

const matches = (target: Target, request: LoggedRequest) =>
  typeof target === 'string' ? target === request.operationName : target(request);

export function createControls() {
  const requests: LoggedRequest[] = [];
  const faults: { target: Target; fault: Fault; times: number }[] = [];
  const holds = new Set<{ target: Target; released: Promise<void>; release(): void }>();

  return {
    /** Logs the request, and says what tests have arranged for it. The latest fault wins. */
    receive(request: LoggedRequest) {
      requests.push(request);
      const rule = faults.find(({ target, times }) => times > 0 && matches(target, request));
      if (rule) rule.times -= 1;
      const held = [...holds].filter(({ target }) => matches(target, request));
      return { fault: rule?.fault, released: Promise.all(held.map((hold) => hold.released)) };
    },

    controls: {
      requests,

      requestsTo: (operationName: string) =>
        requests.filter((request) => request.operationName === operationName),

      fail(target: Target, fault: Fault, { times = Infinity } = {}) {
        faults.unshift({ target, fault, times });
      },

      /** Requests are carried out, but their answers wait until the returned function is called. */
      hold(target: Target): () => void {
        let resolve = () => {};
        const hold = {
          target,
          released: new Promise<void>((done) => (resolve = done)),
          release() {
            holds.delete(hold);
            resolve();
          },
        };
        holds.add(hold);
        return hold.release;
      },

      /** Ends every fault and releases every held answer. */
      heal() {
        faults.length = 0;
        holds.forEach((hold) => hold.release());
      },
    },
  };
}
