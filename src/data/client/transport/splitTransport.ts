import { ApolloLink } from '@apollo/client';
import { type Consumer, createConsumer } from '@rails/actioncable';
import { baseUrl } from '../environment';
import { graphqlClient } from '../graphqlClient';
import { readSession } from '../session/storedSession';
import { cableTransport } from './cableTransport';
import { httpTransport } from './httpTransport';

declare module '@rails/actioncable' {
  interface Subscriptions {
    readonly subscriptions: readonly Subscription[];
  }
  interface Consumer {
    readonly connection: { webSocket?: WebSocket };
  }
}

let cable: Consumer | undefined;
/** The transport over the cable, until that is closed, and the address that it was opened for. */
let current: { address: string; transport: ApolloLink } | undefined;
/** A session that was read before a sign-out must not open a cable after it. */
let signOuts = 0;

const attempt = (step: () => unknown) => {
  try {
    step();
  } catch {
    // What can't be closed is gone already.
  }
};

const closeCable = () => {
  current = undefined;
  if (!cable) return;
  const { subscriptions, connection } = cable;
  [...subscriptions.subscriptions].forEach((subscription) => attempt(() => subscription.unsubscribe()));
  attempt(() => cable?.disconnect());
  // `disconnect` passes over a socket that is still connecting.
  attempt(() => connection.webSocket?.close());
};

/** Subscriptions over the web socket, all else over HTTP. None when there is no session to open it for. */
export const createSplitLink = async (): Promise<ApolloLink | undefined> => {
  const signOutsBefore = signOuts;
  const { userUuid, userToken } = await readSession();
  if (!userUuid || !userToken || signOuts !== signOutsBefore) return undefined;

  const address = `${baseUrl.replace(/^http/, 'ws')}/cable?auth_uuid=${userUuid}&auth_token=${userToken}`;
  if (current?.address === address) return current.transport;
  closeCable();
  cable = createConsumer(address);
  const transport = ApolloLink.split(
    ({ operationType }) => operationType === 'subscription',
    cableTransport(cable),
    httpTransport,
  );
  current = { address, transport };
  return transport;
};

/** The latest cable, also after it was closed. */
export const getCable = () => cable;

/** Ends live updates at sign-out; the client goes on over HTTP. */
export const disconnectActionCable = () => {
  signOuts += 1;
  graphqlClient.setLink(httpTransport);
  closeCable();
};
