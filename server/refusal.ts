import { GraphQLError } from 'graphql';

/** A request that the server refuses; the message is shown to the user. */
export class RefusedError extends GraphQLError {}

/** The record of that id, or the failure that the client shows. */
export const find = <Row extends { id: string }>(rows: readonly Row[], id: string, what = 'Record'): Row => {
  const row = rows.find((candidate) => candidate.id === String(id));
  if (!row) throw new RefusedError(`${what} not found`);
  return row;
};
