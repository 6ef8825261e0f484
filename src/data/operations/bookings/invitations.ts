/*
 * Reads a visit by the code of its link and lets a guest join it or leave it. The two queries run
 * as soon as their hook renders; the two mutations wait for a call and go through
 * `useTracedMutation`. Each mutation hands over a check that reads the visit by its id and tells
 * from the guest list whether the change has taken hold.
 */
import { useQuery } from '@/data/client/graphqlClient';
import { isRefusal } from '@/data/client/lostAnswers';
import { useTracedMutation } from '@/data/client/useTracedMutation';
import { graphql, type VariablesOf } from '@/data/schema/graphql';
import { currentGuest } from '../people/currentGuest';
import { READ_AGAIN } from '../readAgain';
import { readVisit } from './guestReservations';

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
  const { data, loading, error, refetch } = useQuery(RESERVATION_INVITE_QUERY, {
    variables: { code, guestSecret },
  });
  return { reservation: data?.reservation, loading, error, refetch };
};

/** The link with which the guest invites others to the visit. */
export const useReservationInviteLink = (code: string) => {
  const { data, loading, error, refetch } = useQuery(RESERVATION_INVITE_LINK, { variables: { code } });
  return { url: data?.reservation?.inviteGuestsLink, loading, error, refetch };
};

/**
 * A missing guest list counts as a list without this guest: `some` is skipped and `!!` turns
 * undefined into false.
 */
const hasGuest = async (visitId: string, guestId: string | undefined) =>
  !!(await readVisit(visitId)).guests?.some(({ id }) => id === guestId);
const isAccepted = ({ id }: { id: string }) => hasGuest(id, currentGuest()?.id);
/**
 * Success here means absence from the list. If user 1 declines without a `userId`, guest 1 must be
 * gone; with `userId` 7, guest 7 must be.
 */
const isDeclined = async ({ id, userId }: VariablesOf<typeof DECLINE_INVITE>) => {
  const ownId = currentGuest()?.id;
  const guestId = userId ?? ownId;
  try {
    // The `await` has to stay inside the `try`: a bare promise is truthy, so the result would be
    // false each time and a refusal would escape the `catch`.
    return !(await hasGuest(id, guestId));
  } catch (error) {
    // Who has declined can't read the visit any more.
    if (guestId === ownId && isRefusal(error)) return true;
    // A refusal while taking off somebody else, or another kind of failure, says nothing about the
    // guest list, so the caller gets the error.
    throw error;
  }
};

export const useAcceptInvite = () => {
  const [acceptInvite, { loading, error }] = useTracedMutation(
    ACCEPT_INVITE,
    READ_AGAIN.invitation,
    isAccepted,
    { wait: true },
  );
  return { acceptInvite, loading, error };
};

/** With a `userId` that guest is taken off the visit, else the signed-in user. */
export const useDeclineInvite = () => {
  const [declineInvite, { loading, error }] = useTracedMutation(
    DECLINE_INVITE,
    READ_AGAIN.invitation,
    isDeclined,
    { wait: true },
  );
  return { declineInvite, loading, error };
};
