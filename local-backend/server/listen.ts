import { once } from 'node:events';
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { buffer } from 'node:stream/consumers';
import { graphqlError, type Handler, type Reply } from './messages.ts';

const LOOPBACK = '127.0.0.1';

const sharedHeaders = (request: IncomingMessage) => ({
  'access-control-allow-origin': '*',
  'access-control-allow-methods': 'GET, POST, PUT',
  'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '*',
  'access-control-expose-headers': 'Date, ETag',
  'access-control-max-age': '600',
  // A browser silently resends a request when a reused connection drops, which would double it.
  connection: 'close',
});

async function answer(handle: Handler, request: IncomingMessage): Promise<Reply | null> {
  if (request.method === 'OPTIONS') return { status: 204, headers: {}, body: '' };
  try {
    return await handle({
      method: request.method ?? 'GET',
      url: new URL(request.url ?? '/', `http://${LOOPBACK}`),
      headers: Object.fromEntries(
        Object.entries(request.headers).map(([name, value]) => [name, String(value)]),
      ),
      body: await buffer(request),
    });
  } catch (error) {
    return graphqlError(500, String(error));
  }
}

export async function listen(handle: Handler, port: number) {
  const server = createServer(async (request, response) => {
    const reply = await answer(handle, request);
    if (reply)
      response
        .writeHead(reply.status, { ...sharedHeaders(request), ...reply.headers })
        .end(reply.body);
    else request.socket.destroy();
  });
  await once(server.listen(port, LOOPBACK), 'listening');

  return {
    // Only a server on a pipe has a text for its address.
    origin: `http://${LOOPBACK}:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
