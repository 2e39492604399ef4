import { geocode } from '../services/geocoding.ts';
import { servePhoto } from '../services/photos.ts';
import { receiveUpload } from '../services/uploads.ts';
import type { World } from '../world/types.ts';
import { graphqlError, type Handler, type Message } from './messages.ts';

/** Routes by path alone, whatever host the request names. */
export function routes(world: World, graphql: Handler): Handler {
  function route(message: Message) {
    const request = `${message.method} ${message.url.pathname}`;
    const photo = /^GET \/photos\/(\d+)\.png$/.exec(request);
    if (request === 'POST /graphql') return graphql(message);
    if (request === 'GET /maps/api/geocode/json') return geocode(message.url.searchParams);
    if (request.startsWith('PUT /uploads/')) return receiveUpload(world, message);
    if (photo) return servePhoto(Number(photo[1]));
    return graphqlError(404, 'Not found');
  }

  return async (message) => {
    const reply = await route(message);
    return reply && { ...reply, headers: { ...reply.headers, date: new Date().toUTCString() } };
  };
}
