import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Records } from './records';

/** What a request outside GraphQL is answered: a text, a file's content, or an object as JSON. */
export interface Reply {
  status: number;
  headers?: Record<string, string>;
  body: object | string | Uint8Array;
  /** The connection breaks half-way through the body. */
  breaksOff?: boolean;
}

export type Answer = (marketplace: Records, url: URL, request: IncomingMessage) => Reply | Promise<Reply>;

export const sendReply = (response: ServerResponse, { status, headers, body, breaksOff }: Reply) => {
  const isPlain = typeof body === 'string' || body instanceof Uint8Array;
  const content = Buffer.from(isPlain ? body : JSON.stringify(body));
  response.writeHead(status, {
    'Content-Type': isPlain ? 'text/plain' : 'application/json',
    'Content-Length': content.length,
    ...headers,
  });
  if (breaksOff) response.write(content.subarray(0, content.length / 2), () => response.destroy());
  else response.end(content);
};
