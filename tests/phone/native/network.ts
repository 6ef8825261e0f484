/*
 * Plays the phone's network for the app: createRequests carries out HTTP requests with Node's
 * fetch, and createSockets opens web sockets with ws and reports on them as events. A request to
 * this machine really goes out, while one to another host gets a made-up answer with status 200.
 * The outcome of a request is handed over through the engine's later, whereas socket events go
 * straight to emit.
 */
import { WebSocket } from 'ws';
import type { Engine } from './engine';

interface Answer {
  status: number;
  url: string;
  headers: unknown;
  content: Buffer;
}

interface Init {
  method: string;
  headers?: [string, string][];
}

/**
 * The port plays no part: localhost:3000 has the hostname localhost and counts as here.
 */
const isHere = (address: string) => ['127.0.0.1', 'localhost'].includes(new URL(address).hostname);

/** What the phones' network libraries say when nobody answers. */
const UNREACHABLE = {
  android: 'java.net.ConnectException: Failed to connect to the server',
  ios: 'Could not connect to the server.',
};

/** What Expo's `fetch` asks of the phone. */
export const createRequests =
  ({ os, inside, later }: Engine) =>
  (
    address: string,
    { method, headers = [] }: Init,
    body: Uint8Array | null,
    done: (answer: Answer) => void,
    fail: (message: string) => void,
  ) => {
    const aborter = new AbortController();
    const ask = async () => {
      // Nobody else is called: other services take all that they get.
      const response = isHere(address)
        ? await fetch(address, {
            method,
            headers: headers.map(([name, value]) => [name, value]),
            body: body && Buffer.from(body),
            signal: aborter.signal,
          })
        : new Response('{"code":200}');
      // An error status such as 404 does not make fetch reject, so it goes to done like a success.
      const { status, url } = response;
      const content = Buffer.from(await response.arrayBuffer());
      later(() => done({ status, url, headers: inside([...response.headers]), content }));
    };
    // An abort makes a running fetch reject and therefore ends here too, with the same message as
    // a refused connection.
    ask().catch(() => later(() => fail(UNREACHABLE[os])));
    return () => aborter.abort();
  };

type Emit = (event: string, payload: object) => void;

/** React Native's module for web sockets. */
export const createSockets = (emit: Emit) => {
  const sockets = new Map<number, WebSocket>();
  return {
    connect: (
      address: string,
      protocols: string[] | null,
      options: { headers?: Record<string, string> } | null,
      id: number,
    ) => {
      // A developer's tools.
      if (['8081', '8097'].includes(new URL(address).port)) return;
      const socket = new WebSocket(address, [...(protocols ?? [])], { headers: { ...options?.headers } });
      sockets.set(id, socket);
      socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
      socket.on('message', (data) =>
        emit('websocketMessage', { id, type: 'text', data: (data as Buffer).toString() }),
      );
      socket.on('close', (code, reason) => emit('websocketClosed', { id, code, reason: String(reason) }));
      socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
    },
    // An id without a socket, such as one of the developer's tools, is passed over silently.
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
  };
};
