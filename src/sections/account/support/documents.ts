/*
 * Declares the mutation that files a support request and wraps it in a hook. The variables are
 * given when the returned function is called, not to the hook itself.
 */
import { useMutation } from '@apollo/client/react';
import { graphqlErrorString } from '@/data/client/errors';
import { graphql } from '@/data/schema/graphql';

/**
 * Only the category, the message and `originUrl` must be given; the other variables are nullable
 * and may be left out.
 */
const CREATE_CARE_REQUEST = graphql(`
  mutation CreateCareRequest(
    $category: CareRequestCategory!, $subject: String, $message: String!, $originUrl: String!,
    $spotId: ID, $reservationId: ID, $subscriptionId: ID, $attachments: [String!], $os: String,
    $deviceType: String, $appVersion: String
  ) {
    createCareRequest(
      category: $category, subject: $subject, message: $message, originUrl: $originUrl, spotId: $spotId,
      reservationId: $reservationId, subscriptionId: $subscriptionId, attachments: $attachments, os: $os,
      deviceType: $deviceType, appVersion: $appVersion
    ) {
      id category message
    }
  }
`);

export const useCreateCareRequest = () => {
  const [createCareRequest, { loading, error }] = useMutation(CREATE_CARE_REQUEST);
  // The error goes through `graphqlErrorString` first, so callers don't get the raw error object.
  return { createCareRequest, loading, error: graphqlErrorString(error) };
};
