import type { DocumentNode, OperationVariables } from '@apollo/client';
import { graphqlClient } from './graphqlClient';
import { handled } from './handled';
import { AHEAD } from './transport/askedAhead';

export interface Question {
  query: DocumentNode;
  variables?: OperationVariables;
}

/** Asks what a screen will ask as soon as it can. The answer is then the screen's. */
export const askMeanwhile = (question: Question) =>
  void handled(graphqlClient.query({ ...question, fetchPolicy: 'no-cache', context: AHEAD }));
