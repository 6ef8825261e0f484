import { graphql } from '../schema/graphql';

/** Reports a spot or a person: `type` is "spot" or "user". */
export const SEND_SPOT_REPORT = graphql(`
  mutation createReport($id: ID!, $reason: String!, $type: String!) {
    createReport(id: $id, reason: $reason, type: $type) { id }
  }
`);
