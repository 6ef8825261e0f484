import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { createYoga } from 'graphql-yoga';
import { openCable } from './cable';
import type { Marketplace } from './marketplace';
import { letRequestFail } from './mishaps';
import { personOfSession } from './people/session';
import { placeRequests } from './places';
import { RefusedError } from './refusal';
import { type Context, schema } from './schema';
import { sessionRequests } from './sessions';
import { serveUpload, takeUpload } from './uploads';

const plainRequests = { ...sessionRequests, ...placeRequests };
Object.keys(plainRequests).forEach(letRequestFail);
letRequestFail('upload');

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

const answerJson = (response: ServerResponse, status: number, body: object) =>
  response.writeHead(status, { 'Content-Type': 'application/json' }).end(JSON.stringify(body));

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
    const hangUp = () => response.destroy();
    const { mishaps } = marketplace;
    marketplace.address = url.origin;
    if (request.headers.origin) marketplace.site = request.headers.origin;
    allowOtherOrigins(request, response);
    if (request.method === 'OPTIONS') return response.writeHead(204).end();
    if (url.pathname === '/graphql') return yoga(request, response);
    if (url.pathname.startsWith('/uploads/')) {
      const take = () => takeUpload(marketplace, url, request);
      const { status, contentType, bytes } =
        request.method === 'PUT'
          ? await mishaps.answer('upload', take, hangUp)
          : serveUpload(marketplace, url);
      return response.writeHead(status, { 'Content-Type': contentType }).end(bytes);
    }
    const name = `${request.method} ${url.pathname}`;
    const plainRequest = plainRequests[name];
    if (!plainRequest) {
      return request.headers.accept?.includes('text/html')
        ? response.writeHead(200, { 'Content-Type': 'text/html' }).end(SITE_PAGE)
        : answerJson(response, 404, { error: 'Not found' });
    }
    const { status, body } = await mishaps.answer(
      name,
      () => plainRequest(marketplace, url, request),
      hangUp,
    );
    answerJson(response, status, body);
  };

  const server = createServer((request, response) => {
    answer(request, response).catch((error: unknown) =>
      answerJson(response, error instanceof RefusedError ? 422 : 500, { error: String(error) }),
    );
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
