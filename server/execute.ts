import { type DocumentNode, execute, type ExecutionResult, getOperationAST, subscribe } from 'graphql';
import type { Context } from './context';
import { schema } from './schema';

export interface Operation {
  document: DocumentNode;
  variables?: Record<string, unknown>;
  operationName?: string | null;
}

async function* single(result: ExecutionResult) {
  yield result;
}

/** The answers to an operation: one, or for a subscription one for each event, until `return` is called. */
export const answersTo = async (
  { document, variables, operationName }: Operation,
  contextValue: Context,
): Promise<AsyncGenerator<ExecutionResult, void, void>> => {
  const request = { schema, document, variableValues: variables, operationName, contextValue };
  const live = getOperationAST(document, operationName)?.operation === 'subscription';
  const answer = await (live ? subscribe(request) : execute(request));
  return Symbol.asyncIterator in answer ? answer : single(answer);
};
