import { ApolloLink, Observable } from '@apollo/client';
import type { Consumer } from '@rails/actioncable';
import { print } from 'graphql';

interface Message {
  result?: ApolloLink.Result;
  /** False or missing in the last message of a subscription. */
  more?: boolean;
}

/**
 * The context of a subscription that ends with its connection, so that who follows it can ask what was missed. Others
 * go on by themselves once the connection is back.
 */
export const ENDS_WITH_CONNECTION = { endsWithConnection: true };

/** Sends subscriptions over an ActionCable socket. */
export const cableTransport = ({ subscriptions }: Consumer) =>
  new ApolloLink(
    ({ query, variables, operationName, getContext }) =>
      new Observable((observer) => {
        const { endsWithConnection } = getContext();
        let isAsked = false;
        const refuse = () => observer.error(new Error('The server refused the live updates.'));
        const channelId = Math.round(Date.now() + Math.random() * 100000).toString(16);
        const subscription = subscriptions.create(
          { channel: 'GraphqlChannel', channelId },
          {
            // Comes again after each reconnection, when the server has forgotten what was asked.
            connected() {
              // A connection that went silent is replaced without a word.
              if (isAsked && endsWithConnection) return observer.complete();
              isAsked = true;
              this.perform('execute', { query: print(query), variables, operationName });
            },
            received({ result, more }: Message) {
              if (result?.data || result?.errors) observer.next(result);
              if (!more) observer.complete();
            },
            rejected: refuse,
            // A lost connection comes back by itself, unless the server forbids it.
            disconnected({ willAttemptReconnect }: { willAttemptReconnect?: boolean }) {
              if (!willAttemptReconnect) refuse();
              else if (endsWithConnection) observer.complete();
            },
          },
        );
        return () => subscription.unsubscribe();
      }),
  );
