/*
 * Creates and deletes accounts, and holds the mutations that register a device's token and switch
 * it off. The hooks wrap only the first two; the token mutations are exported as documents, to be
 * sent without a hook.
 */
import { useMutation } from '@apollo/client/react';
import { graphqlErrorString } from '@/data/client/errors';
import { graphql } from '@/data/schema/graphql';

/**
 * The answer brings the token along with the user's membership flags, spots and reservations, so a
 * caller needs no second request to know whom it has signed in.
 */
export const USER_SIGN_UP_MUTATION = graphql(`
  mutation signUp(
    $email: String!, $firstname: String!, $lastname: String!, $password: String!, $uuid: String,
    $createdFrom: CreatedFrom, $createdPlatform: CreatedPlatform, $invitedAs: InvitedAs,
    $phoneNumber: String
  ) {
    signUp(
      email: $email, firstname: $firstname, lastname: $lastname, password: $password, uuid: $uuid,
      createdFrom: $createdFrom, createdPlatform: $createdPlatform, invitedAs: $invitedAs,
      phoneNumber: $phoneNumber
    ) {
      token id testGroups hostMode activeRoamcard hasRoamcardTrial hasCanceledRoamcardTrial
      hasCanceledRoamcard
      spots { id live }
      reservations { id }
    }
  }
`);

const DELETE_USER = graphql(`
  mutation deleteUser {
    deleteUser { id }
  }
`);

export const REGISTER_DEVICE_TOKEN = graphql(`
  mutation addToken($platform: String!, $token: String!) {
    addToken(platform: $platform, token: $token) { id }
  }
`);

/**
 * Needs no platform, unlike the registration: the token alone names the device.
 */
export const INVALIDATE_DEVICE_TOKEN = graphql(`
  mutation disableToken($token: String!) {
    disableToken(token: $token) { id }
  }
`);

export const useUserSighUp = () => {
  // `data` is handed on because the new session's token is in it. The error stays an object here,
  // while `useDeleteUser` gives a string.
  const [signUpUser, { loading, error, data }] = useMutation(USER_SIGN_UP_MUTATION);
  return { signUpUser, loading, error, data };
};

export const useDeleteUser = () => {
  const [deleteUser, { loading, error }] = useMutation(DELETE_USER);
  return { deleteUser, loading, error: graphqlErrorString(error) };
};
