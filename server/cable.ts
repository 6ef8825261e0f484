/*
 * Carries GraphQL operations over web sockets at /cable, framed as ActionCable messages. Each
 * connection gets a context with the viewer named by its query parameters, and a map from channel
 * identifiers to running answers. A client first subscribes to an identifier, then sends a message
 * with the query, and results go back under that identifier until the answers end, the client
 * unsubscribes or the socket closes.
 */
import type { Server } from 'node:http';
import { parse } from 'graphql';
import { type WebSocket, WebSocketServer } from 'ws';
import { endTyping } from './chat/events';
import type { Context } from './context';
import { answersTo } from './execute';
import type { Records } from './records';
import { personOfSession } from './people/session';

const PROTOCOL = 'actioncable-v1-json';
/** The client takes a connection for dead after 6 seconds without a sign of life. */
const PING_INTERVAL = 3000;
/** The code of the web socket protocol for a message that can't be read. */
const INVALID_DATA = 1007;

interface Command {
  command: 'subscribe' | 'message' | 'unsubscribe';
  /** Names one channel subscription of this socket. */
  identifier: string;
  /** JSON text with the action and its arguments. */
  data?: string;
}

const serve = (socket: WebSocket, context: Context) => {
  const send = (message: object) => socket.send(JSON.stringify(message));
  /** The answers that each channel subscription is sent; none before it asked for something. */
  const subscriptions = new Map<string, AsyncGenerator<unknown, void, void> | undefined>();

  const execute = async (identifier: string, data: string) => {
    const { query, variables, operationName } = JSON.parse(data);
    const answers = await answersTo({ document: parse(query), variables, operationName }, context);
    // The client may have unsubscribed while the answers were being prepared. They are ended here,
    // because no entry in the map is left through which that could happen later.
    if (!subscriptions.has(identifier)) return answers.return();
    subscriptions.set(identifier, answers);
    send({ identifier, message: { more: true } });
    for await (const result of answers) send({ identifier, message: { result, more: true } });
    if (subscriptions.get(identifier) === answers) send({ identifier, message: { more: false } });
  };

  const unsubscribe = (identifier: string) => {
    void subscriptions.get(identifier)?.return();
    subscriptions.delete(identifier);
  };

  const obey = ({ command, identifier, data = '{}' }: Command) => {
    if (command === 'unsubscribe') unsubscribe(identifier);
    else if (command === 'message') {
      // Unreadable data or a query with a syntax error ends up here, since execute is async. The
      // client gets the error under its identifier and the socket stays open.
      execute(identifier, data).catch(({ message }: Error) =>
        send({ identifier, message: { result: { errors: [{ message }] }, more: false } }),
      );
    } else if (!context.viewer) send({ identifier, type: 'reject_subscription' });
    else if (!subscriptions.has(identifier)) {
      // The key alone marks the channel as confirmed; execute looks for the key, not for a value.
      subscriptions.set(identifier, undefined);
      send({ identifier, type: 'confirm_subscription' });
    }
  };

  socket.on('message', (text: Buffer) => {
    try {
      obey(JSON.parse(text.toString()) as Command);
    } catch {
      socket.close(INVALID_DATA);
    }
  });

  const ping = setInterval(
    () => send({ type: 'ping', message: Math.round(Date.now() / 1000) }),
    PING_INTERVAL,
  );
  socket.on('close', () => {
    clearInterval(ping);
    // Answers still running would otherwise wait for events that nobody can be sent.
    [...subscriptions.keys()].forEach(unsubscribe);
    if (context.viewer) endTyping(context.marketplace, context.viewer.id);
  });
  send({ type: 'welcome' });
};

/** Live updates: subscriptions over the ActionCable protocol. */
export const openCable = (server: Server, marketplace: Records) => {
  const sockets = new WebSocketServer({
    server,
    path: '/cable',
    // False leaves the protocol out of the handshake's answer; it doesn't refuse the connection by
    // itself.
    handleProtocols: (offered) => offered.has(PROTOCOL) && PROTOCOL,
  });
  sockets.on('connection', (socket, { url = '' }) => {
    // The request's url is only a path with a query, so parsing it needs a base.
    const { searchParams } = new URL(url, marketplace.address);
    const viewer = personOfSession(
      marketplace,
      searchParams.get('auth_uuid'),
      searchParams.get('auth_token'),
    );
    serve(socket, { marketplace, viewer, hangUp: () => socket.terminate() });
  });
  return sockets;
};
