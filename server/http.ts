import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { createYoga } from 'graphql-yoga';
import type { Marketplace } from './marketplace';
import { personOfSession, personWithPassword, sessionToken } from './people/session';
import { type Context, schema } from './schema';

const sendJson = (response: ServerResponse, status: number, body: object) => {
  response.writeHead(status, { 'Content-Type': 'application/json' });
  response.end(JSON.stringify(body));
};

const readJson = async (request: IncomingMessage) => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return JSON.parse(Buffer.concat(chunks).toString() || '{}');
};

export const createMarketplaceServer = (marketplace: Marketplace) => {
  const yoga = createYoga<{ req: IncomingMessage }, Context>({
    schema,
    logging: false,
    context: ({ request }) => ({
      marketplace,
      viewer: personOfSession(
        marketplace,
        request.headers.get('x-user-email'),
        request.headers.get('x-user-token'),
      ),
    }),
  });

  const signIn = async (request: IncomingMessage, response: ServerResponse) => {
    const { user } = await readJson(request);
    const person = personWithPassword(marketplace, user?.email ?? '', user?.password ?? '');
    if (!person) return sendJson(response, 200, { error: 'Invalid email or password.' });
    sendJson(response, 200, {
      userEmail: person.email,
      userToken: sessionToken(person),
      userUuid: person.uuid,
    });
  };

  return createServer((request, response) => {
    response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
    response.setHeader(
      'Access-Control-Allow-Headers',
      request.headers['access-control-request-headers'] ?? '*',
    );
    response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, OPTIONS');
    const path = new URL(request.url ?? '/', 'http://localhost').pathname;
    if (request.method === 'OPTIONS') response.writeHead(204).end();
    else if (path === '/graphql') void yoga(request, response);
    else if (path === '/users/sign_in' && request.method === 'POST') void signIn(request, response);
    else sendJson(response, 404, { error: 'Not found' });
  });
};
