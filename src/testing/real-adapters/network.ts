import { Socket } from 'node:net';
import { LOCAL_BACKEND_ORIGIN } from '@/platform/stand-ins/localBackend';
import type { Backend } from '../../../local-backend/createBackend.ts';

/** Every request meant for somewhere other than the backend. None of them is sent. */
export const outsideRequests: { host: string; body: string }[] = [];

export const outsideHosts = () => [...new Set(outsideRequests.map(({ host }) => host))].sort();

/** The hosts that take a request and never answer it. */
export const silentHosts = new Set<string>();

/** The one flag that the flag service knows of. */
const FLAG_STREAM = `event: put\ndata: ${JSON.stringify({
  EnableDatadogSessionReplay: { value: true, version: 1 },
})}\n\n`;

function note(url: string, body: unknown) {
  outsideRequests.push({ host: new URL(url).host, body: String(body ?? '') });
}

/** Only the flag service uses it, for a stream that stays open. */
class FlagStreamRequest {
  static LOADING = 3;
  readyState = FlagStreamRequest.LOADING;
  status = 200;
  responseText = FLAG_STREAM;
  onprogress?: () => void;

  open(_method: string, url: string) {
    note(url, '');
  }
  send() {
    this.onprogress?.();
  }
  setRequestHeader() {}
  abort() {}
}

/** Serves for all: the services read it as JSON, and the look-up of the IP address as text. */
const OUTSIDE_ANSWER = {
  ok: true,
  status: 200,
  headers: new Map(),
  json: async () => ({}),
  text: async () => '192.0.2.1',
};

/** Sends the backend's requests to `backend`, and answers all others here. Gives a spy on sockets. */
export function fakeNetwork(backend: Backend) {
  Reflect.set(globalThis, 'XMLHttpRequest', FlagStreamRequest);
  Reflect.set(globalThis, 'fetch', async (url: string, init?: RequestInit) => {
    // Expo's `fetch` hands the headers as they are to native code, which takes only texts.
    if (Object.values(init?.headers ?? {}).some((value) => typeof value !== 'string')) {
      throw new TypeError('A header is not a text');
    }
    if (url.startsWith(LOCAL_BACKEND_ORIGIN)) return backend.fetch(url, init);
    note(url, init?.body);
    return silentHosts.has(new URL(url).host) ? new Promise(() => undefined) : OUTSIDE_ANSWER;
  });

  // Whatever finds another way out ends here.
  return jest.spyOn(Socket.prototype, 'connect').mockImplementation(() => {
    throw new Error('A request tried to leave the machine');
  });
}
