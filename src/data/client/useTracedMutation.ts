/*
 * Joins a refetching mutation with a look at the server for the case that its answer gets lost.
 * The returned function sends the mutation, hands `answerOrFind` both the running request and the
 * way to look, and passes the outcome through `handled`; the state beside it is that of the
 * mutation alone.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useCallback } from 'react';
import { handled } from './handled';
import { answerOrFind, type Traces } from './lostAnswers';
import { type RefetchTarget, useRefetchingMutation } from './refetch';

/** A mutation that also counts as done when its answer gets lost and `isMade` finds its work on the server. */
export const useTracedMutation = <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  readAgain: readonly RefetchTarget[],
  isMade: (variables: Variables) => Promise<boolean>,
  {
    isRemoval,
    ...options
  }: Parameters<typeof useRefetchingMutation<Data, Variables>>[2] & Pick<Traces<unknown>, 'isRemoval'> = {},
) => {
  const [mutate, state] = useRefetchingMutation(mutation, readAgain, options);
  const run = useCallback(
    (...args: Parameters<typeof mutate>) => {
      const send = async () => {
        const answer = await mutate(...args);
        // Only the first top-level field counts: `{ acceptInvite: null }` becomes undefined, as
        // does an answer without data.
        return Object.values(answer.data ?? {})[0] ? answer : undefined;
      };
      // Work that is found has no payload to show, so the caller gets `data: undefined` and must
      // not rely on fields of the answer.
      const look = async () => (await isMade(args[0]?.variables as Variables)) && { data: undefined };
      return handled(answerOrFind(send(), { look, readAgain, isRemoval }));
    },
    [mutate, isMade, readAgain, isRemoval],
  ) as typeof mutate;
  return [run, state] as const;
};
