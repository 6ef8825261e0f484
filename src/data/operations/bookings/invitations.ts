import { useQuery } from '@/data/client/graphqlClient';
import { useRefetchingMutation } from '@/data/client/refetch';
import { graphql } from '@/data/schema/graphql';
import { READ_AGAIN } from '../readAgain';

export const RESERVATION_INVITE_QUERY = graphql(`
  query reservation($code: String!, $guestSecret: String) {
    reservation(code: $code, guestSecret: $guestSecret) {
      id date length
      user { id nameAndInitial }
      spot { id title city state stateShort timezone thumbPhoto distanceFrom }
      quantity status
      guests { id }
    }
  }
`);

export const ACCEPT_INVITE = graphql(`
  mutation accepteInvite($id: ID!) {
    acceptInvite(id: $id) {
      id
      guests { id nameAndInitial avatar }
    }
  }
`);

export const DECLINE_INVITE = graphql(`
  mutation declineInvite($id: ID!, $userId: ID) {
    declineInvite(userId: $userId, id: $id) {
      id
      guests { id nameAndInitial avatar }
    }
  }
`);

const RESERVATION_INVITE_LINK = graphql(`
  query reservationInviteLink($code: String!) {
    reservation(code: $code) { id inviteGuestsLink(medium: "mobileapp") }
  }
`);

/** A visit as somebody sees it who was sent its link. */
export const useReservationInvite = (code: string, guestSecret?: string) => {
  const { data, loading, error } = useQuery(RESERVATION_INVITE_QUERY, { variables: { code, guestSecret } });
  return { reservation: data?.reservation, loading, error };
};

/** The link with which the guest invites others to the visit. */
export const useReservationInviteLink = (code: string) => {
  const { data, loading, error } = useQuery(RESERVATION_INVITE_LINK, { variables: { code } });
  return { url: data?.reservation?.inviteGuestsLink, loading, error };
};

export const useAcceptInvite = () => {
  const [acceptInvite, { loading, error }] = useRefetchingMutation(ACCEPT_INVITE, READ_AGAIN.invitation, {
    wait: true,
  });
  return { acceptInvite, loading, error };
};

/** With a `userId` that guest is taken off the visit, else the signed-in user. */
export const useDeclineInvite = () => {
  const [declineInvite, { loading, error }] = useRefetchingMutation(DECLINE_INVITE, READ_AGAIN.invitation, {
    wait: true,
  });
  return { declineInvite, loading, error };
};
