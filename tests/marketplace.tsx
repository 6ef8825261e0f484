import { ApolloLink, Observable } from '@apollo/client';
import { filterOperationVariables } from '@apollo/client/link/utils';
import { ApolloProvider } from '@apollo/client/react';
import type { PropsWithChildren } from 'react';
import { throwError } from 'rxjs';
import { graphqlClient } from '@/data/client/graphqlClient';
import { httpTransport } from '@/data/client/transport/httpTransport';
import { replaceUploads, type Upload, uploadTransport } from '@/data/client/transport/uploadTransport';
import type { Context } from '../server/context';
import { answersTo } from '../server/execute';
import { Marketplace } from '../server/marketplace';

/** What the server makes of a form's part; the address stands in for the content. */
const received = (upload: Upload) =>
  upload instanceof Blob ? upload : new File([upload.uri], upload.name ?? 'upload', { type: upload.type });

/** Answers every operation from the local server's schema, in process. */
const serverLink = (context: () => Context) =>
  new ApolloLink(
    ({ query, operationName, variables }) =>
      new Observable((observer) => {
        let open = true;
        let answers: Awaited<ReturnType<typeof answersTo>> | undefined;
        const run = async () => {
          const request = {
            document: query,
            operationName,
            variables: replaceUploads(variables, '', received) as typeof variables,
          };
          const hangUp = () => observer.error(new TypeError('Network request failed'));
          answers = await answersTo(request, { ...context(), hangUp });
          if (!open) return answers.return();
          for await (const result of answers) observer.next(result as ApolloLink.Result);
          observer.complete();
        };
        run().catch((error: unknown) => observer.error(error));
        return () => {
          open = false;
          void answers?.return();
        };
      }),
  );

/** Marks for the cache's merge rules, and a number whose change only has the times asked for again. */
const KEPT_BACK = / (fromTo|merge)$|^availableTimes quantity$/;

/** Refuses variables that the document doesn't declare: on its way to a server the client drops them without a word. */
const declaredOnly = new ApolloLink((operation, forward) => {
  const { operationName, variables, query } = operation;
  const sent = filterOperationVariables(variables, query);
  const others = Object.keys(variables).filter(
    (name) => !(name in sent) && !KEPT_BACK.test(`${operationName} ${name}`),
  );
  if (!others.length) return forward(operation);
  const refusal = `${operationName} doesn't declare ${others.join(', ')}`;
  // The app may tell nobody.
  console.error(refusal);
  return throwError(() => new Error(refusal));
});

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
  const link = log.concat(
    declaredOnly,
    serverLink(() => ({
      marketplace,
      viewer: marketplace.people.find((person) => person.email === session.email),
    })),
  );
  // In the place of the requests over HTTP, to which the client returns at sign-out.
  uploadTransport.request = link.request.bind(link);
  graphqlClient.setLink(httpTransport);
  await graphqlClient.clearStore();
  return { marketplace, requests, session };
};

/** Requests of those names fail as they do without a network, until the returned function is called. */
export const cutOff = (...names: string[]) => {
  let isCut = true;
  const gate = new ApolloLink((operation, forward) =>
    isCut && names.includes(operation.operationName ?? '')
      ? throwError(() => new TypeError('Network request failed'))
      : forward(operation),
  );
  graphqlClient.setLink(gate.concat(graphqlClient.link));
  return () => {
    isCut = false;
  };
};

export const WithClient = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={graphqlClient}>{children}</ApolloProvider>
);
