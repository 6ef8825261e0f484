import type { DocumentNode, OperationVariables } from '@apollo/client';
import { graphqlClient } from './graphqlClient';
import { handled } from './handled';
import { AHEAD } from './transport/askedAhead';

export interface Question {
  query: DocumentNode;
  variables?: OperationVariables;
  /** The screen's own, if it looks into the cache. */
  fetchPolicy?: 'cache-first' | 'cache-and-network';
}

/**
 * Asks what a screen will ask as soon as it can. The answer is then the screen's: out of the cache for one that begins
 * with that, else in the place of its own request.
 */
export const askMeanwhile = ({ fetchPolicy, ...question }: Question) =>
  void handled(
    graphqlClient.query({
      ...question,
      fetchPolicy: fetchPolicy ? 'network-only' : 'no-cache',
      context: fetchPolicy === 'cache-first' ? undefined : AHEAD,
    }),
  );
