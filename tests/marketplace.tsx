import { ApolloLink, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { execute, type ExecutionResult, subscribe } from 'graphql';
import type { PropsWithChildren } from 'react';
import { graphqlClient } from '@/data/client/graphqlClient';
import { Marketplace } from '../server/marketplace';
import { type Context, schema } from '../server/schema';

/** Answers every operation from the local server's schema, in process. */
const serverLink = (context: () => Context) =>
  new ApolloLink(
    (operation) =>
      new Observable((observer) => {
        const request = {
          schema,
          document: operation.query,
          variableValues: operation.variables,
          operationName: operation.operationName,
          contextValue: context(),
        };
        let open = true;
        const run = async () => {
          const answer =
            operation.operationType === 'subscription' ? await subscribe(request) : await execute(request);
          const answers = Symbol.asyncIterator in answer ? answer : [answer];
          for await (const result of answers as AsyncIterable<ExecutionResult>) {
            if (!open) return;
            observer.next(result as ApolloLink.Result);
          }
          observer.complete();
        };
        run().catch((error: unknown) => observer.error(error));
        return () => {
          open = false;
        };
      }),
  );

/**
 * A marketplace of the test's own behind the app's client, signed in with that e-mail address or signed out.
 * `requests` holds the operations sent, so that a test can tell an answer of the server from one of the cache.
 */
export const openMarketplace = async (email?: string) => {
  const marketplace = new Marketplace();
  const requests: { name: string | undefined; variables: Record<string, unknown> }[] = [];
  const log = new ApolloLink((operation, forward) => {
    requests.push({ name: operation.operationName, variables: operation.variables });
    return forward(operation);
  });
  const session = { email };
  graphqlClient.setLink(
    log.concat(
      serverLink(() => ({
        marketplace,
        viewer: marketplace.people.find((person) => person.email === session.email),
      })),
    ),
  );
  await graphqlClient.clearStore();
  return { marketplace, requests, session };
};

export const WithClient = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={graphqlClient}>{children}</ApolloProvider>
);
