/*
 * Adds contacts to a spot and removes them by id, through hooks that hand on Apollo's error object
 * unchanged. Neither hook names a cache update or a refetch; a caller can pass these with the
 * call.
 */
import { useMutation } from '@apollo/client/react';
import { graphql } from '@/data/schema/graphql';

export const ADD_CONTACT = graphql(`
  mutation addContact($contacts: [String!]!, $spotId: ID!) {
    createContact(spotId: $spotId, contacts: $contacts) { contact id }
  }
`);

export const REMOVE_CONTACT = graphql(`
  mutation removeContact($ids: [ID!]!) {
    removeContact(ids: $ids) { contact id }
  }
`);

export const useAddContact = () => {
  const [addContact, { loading, error }] = useMutation(ADD_CONTACT);
  return { addContact, loading, error };
};

export const useRemoveContact = () => {
  const [removeContact, { loading, error }] = useMutation(REMOVE_CONTACT);
  return { removeContact, loading, error };
};
