import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { createYoga } from 'graphql-yoga';
import { openCable } from './cable';
import type { Context } from './context';
import { accountRequests } from './earnings/account';
import type { Records } from './records';
import { letRequestFail } from './mishaps';
import { highlightPicture } from './people/highlightPicture';
import { submitIdentity } from './people/identity';
import { personOfSession } from './people/session';
import { sessionRequests } from './people/sessionRequests';
import { placeRequests } from './places';
import { RefusedError } from './refusal';
import { type Answer, sendReply } from './reply';
import { schema } from './schema';
import { sitePage } from './sitePage';
import { serveUpload, takeUpload } from './uploads';

const UPLOAD = 'PUT /uploads/';

/** The requests outside GraphQL by method and path; a path that ends with a slash stands for all in that folder. */
const REQUESTS: Record<string, Answer | undefined> = {
  ...sessionRequests,
  ...placeRequests,
  ...accountRequests,
  'POST /identity': submitIdentity,
  'GET /communities/': highlightPicture,
  'GET /uploads/': serveUpload,
  [UPLOAD]: takeUpload,
};

const mishapName = (name: string) => (name === UPLOAD ? 'upload' : name);
for (const name of Object.keys(REQUESTS)) letRequestFail(mishapName(name));

/** In the place of the site's own pages, such as the terms, which the app shows in a web view. */
const otherPage: Answer = (_, __, { headers }) =>
  headers.accept?.includes('text/html')
    ? sitePage('Fennock', "This page is on the marketplace's site. The local server has none.")
    : { status: 404, body: { error: 'Not found' } };

/** The browser app comes from another port. */
const allowOtherOrigins = (request: IncomingMessage, response: ServerResponse) => {
  response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
  response.setHeader(
    'Access-Control-Allow-Headers',
    request.headers['access-control-request-headers'] ?? '*',
  );
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT');
};

/** Breaks the connection off in the middle of an answer: before its first line a browser would ask once more by itself. */
const breakOff = (response: ServerResponse) => {
  response.socket?.write('HTTP/1.1 200 OK\r\n');
  response.destroy();
};

export const createMarketplaceServer = (marketplace: Records) => {
  const yoga = createYoga<{ req: IncomingMessage; res: ServerResponse }, Context>({
    schema,
    logging: false,
    cors: false,
    // A fault of a resolver is shown as it is, to whoever is working on it.
    maskedErrors: false,
    context: ({ request, res }) => ({
      marketplace,
      hangUp: () => breakOff(res),
      viewer: personOfSession(
        marketplace,
        request.headers.get('x-user-email'),
        request.headers.get('x-user-token'),
      ),
    }),
  });

  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    const { host = 'localhost', origin } = request.headers;
    const url = new URL(request.url ?? '/', `http://${host}`);
    marketplace.address = url.origin;
    if (origin) marketplace.site = origin;
    allowOtherOrigins(request, response);
    if (request.method === 'OPTIONS') return response.writeHead(204).end();
    if (url.pathname === '/graphql') return yoga(request, response);

    const exactName = `${request.method} ${url.pathname}`;
    const name = exactName in REQUESTS ? exactName : exactName.replace(/[^/]*$/, '');
    const work = () => (REQUESTS[name] ?? otherPage)(marketplace, url, request);
    const reply = await marketplace.mishaps.answer(mishapName(name), work, () => breakOff(response));
    if (!response.destroyed) sendReply(response, reply);
  };

  const server = createServer((request, response) => {
    answer(request, response).catch((error: unknown) =>
      sendReply(response, {
        status: error instanceof RefusedError ? 422 : 500,
        body: { error: String(error) },
      }),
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
