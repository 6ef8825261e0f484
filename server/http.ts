import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { createYoga } from 'graphql-yoga';
import { openCable } from './cable';
import type { Marketplace } from './marketplace';
import { personOfSession } from './people/session';
import { placeRequests } from './places';
import { type Context, schema } from './schema';
import { sessionRequests } from './sessions';
import { answerUpload } from './uploads';

/** In the place of the site's own pages, such as the terms, which the app shows in a web view. */
const SITE_PAGE =
  '<!doctype html><meta name="viewport" content="width=device-width"><body style="font: 16px sans-serif; padding: 16px">' +
  "<p>This page is on the marketplace's site. The local server has none.</p>";

/** The browser app comes from another port. */
const allowOtherOrigins = (request: IncomingMessage, response: ServerResponse) => {
  response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
  response.setHeader(
    'Access-Control-Allow-Headers',
    request.headers['access-control-request-headers'] ?? '*',
  );
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT');
};

export const createMarketplaceServer = (marketplace: Marketplace) => {
  const yoga = createYoga<{ req: IncomingMessage; res: ServerResponse }, Context>({
    schema,
    logging: false,
    cors: false,
    // A fault of a resolver is shown as it is, to whoever is working on it.
    maskedErrors: false,
    context: ({ request, res }) => ({
      marketplace,
      hangUp: () => res.destroy(),
      viewer: personOfSession(
        marketplace,
        request.headers.get('x-user-email'),
        request.headers.get('x-user-token'),
      ),
    }),
  });

  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    const { host = 'localhost' } = request.headers;
    const url = new URL(request.url ?? '/', `http://${host}`);
    marketplace.address = url.origin;
    allowOtherOrigins(request, response);
    if (request.method === 'OPTIONS') return response.writeHead(204).end();
    if (url.pathname === '/graphql') return yoga(request, response);
    if (url.pathname.startsWith('/uploads/')) return answerUpload(marketplace, url, request, response);
    const name = `${request.method} ${url.pathname}`;
    const plainRequest = sessionRequests[name] ?? placeRequests[name];
    if (!plainRequest && request.headers.accept?.includes('text/html'))
      return response.writeHead(200, { 'Content-Type': 'text/html' }).end(SITE_PAGE);
    const { status, body } = (await plainRequest?.(marketplace, url, request)) ?? {
      status: 404,
      body: { error: 'Not found' },
    };
    response.writeHead(status, { 'Content-Type': 'application/json' }).end(JSON.stringify(body));
  };

  const server = createServer((request, response) => {
    answer(request, response).catch((error: unknown) => response.writeHead(500).end(String(error)));
  });
  const { clients } = openCable(server, marketplace);

  // A server waits for its open connections when it closes, and web sockets stay open for good.
  const close = server.close.bind(server);
  server.close = (done) => {
    clients.forEach((socket) => socket.terminate());
    server.closeAllConnections();
    return close(done);
  };
  return server;
};
