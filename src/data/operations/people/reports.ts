import { useMutation } from '@apollo/client/react';
import { graphql } from '@/data/schema/graphql';

/** Reports a spot or a person: `type` is "spot" or "user". */
export const SEND_SPOT_REPORT = graphql(`
  mutation createReport($id: ID!, $reason: String!, $type: String!) {
    createReport(id: $id, reason: $reason, type: $type) { id }
  }
`);

export const useSendReport = () => {
  const [createReport, { loading, error }] = useMutation(SEND_SPOT_REPORT);
  return { createReport, loading, error };
};
