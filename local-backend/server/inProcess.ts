import type { Handler } from './messages.ts';
import { yoga } from './yoga.ts';

// Jest's React Native preset replaces the global classes with ones that need a phone.
const { Headers, Response } = yoga.fetchAPI;

const abortError = () =>
  Object.assign(new Error('The operation was aborted'), { name: 'AbortError' });

export function inProcessFetch(handle: Handler) {
  async function send(url: string, { method = 'GET', headers, body }: RequestInit) {
    const named: Record<string, string> = {};
    new Headers(headers).forEach((value, name) => (named[name.toLowerCase()] = value));
    const bytes =
      typeof body === 'string'
        ? body
        : new Uint8Array(await new Response(body ?? '').arrayBuffer());
    const reply = await handle({
      method: method.toUpperCase(),
      url: new URL(url),
      headers: named,
      body: Buffer.from(bytes),
    });
    if (!reply) throw new TypeError('Network request failed');
    return new Response(typeof reply.body === 'string' ? reply.body : new Uint8Array(reply.body), {
      status: reply.status,
      headers: reply.headers,
    });
  }

  return (url: RequestInfo | URL, init: RequestInit = {}) =>
    new Promise<Response>((resolve, reject) => {
      if (init.signal?.aborted) return reject(abortError());
      init.signal?.addEventListener('abort', () => reject(abortError()));
      send(String(url), init).then(resolve, reject);
    });
}
