/*
 * Finds the conversation between the viewer and another member, and reads what is shown around it:
 * both members, the host's spots and the next visit they share. The channel lookups run when they
 * are called, while members and visit load with the render. Those two wait under `skipToken` until
 * a member id is known. Their `asHost` tells which side the viewer is on.
 */
import { skipToken } from '@apollo/client/react';
import { graphqlErrorString } from '@/data/client/errors';
import { graphqlClient, useQuery } from '@/data/client/graphqlClient';
import { reservationBelongChat } from '@/data/rules/chat/chat';
import { graphql, type VariablesOf } from '@/data/schema/graphql';
import { useQueryOnDemand } from '../queryOnDemand';

export const GET_CHANNEL_SIMPLE = graphql(`
  query getChannel(
    $userId: ID, $spotId: ID, $userUuid: ID, $spotKey: ID, $sid: String, $create: Boolean
  ) {
    me {
      id phoneNumberVerified
      channelV2(
        userId: $userId, spotId: $spotId, userUuid: $userUuid, spotKey: $spotKey, sid: $sid,
        create: $create
      ) {
        id sid hasManualMessage
      }
    }
  }
`);

export const MSGS_GET_CHANNEL_V2 = graphql(`
  query channelV2($userId: ID, $spotId: ID, $sid: String, $create: Boolean) {
    me {
      channelV2(userId: $userId, spotId: $spotId, sid: $sid, create: $create) {
        id sid
        interlocutor { id avatarAws firstname lastname }
        spot {
          id
          host { id firstname lastname }
          title rating city state thumbPhoto timezone
        }
      }
    }
  }
`);

/**
 * The two directives share one variable, so exactly one side comes with `spots`. With `asHost`
 * true they are on `me`, and `user` has none; with false it is the other way round.
 */
export const CHAT_MEMBERS = graphql(`
  query chatMembers($id: ID!, $asHost: Boolean!) {
    user(id: $id) {
      id avatar firstname nameAndInitial
      spots @skip(if: $asHost) { id live }
    }
    me {
      id avatar hostMode nameAndInitial
      spots @include(if: $asHost) { id live }
    }
  }
`);

export const RESERVATIONS_FOR_CHAT = graphql(`
  query chatReservations($asHost: Boolean, $spotIds: [ID!], $userIds: [ID!]) {
    firstUpcomingReservations(asHost: $asHost, spotIds: $spotIds, userIds: $userIds) {
      id date length quantity previuosVisitsFromGuest
      spot {
        id timezone title thumbPhoto
        host { id }
      }
      user { id avatar rating reviewsCount nameAndInitial }
    }
  }
`);

/** Tells whether the viewer may write to a host. Each call chooses its own fetch policy. */
const getChannel = (request: {
  variables: VariablesOf<typeof GET_CHANNEL_SIMPLE>;
  fetchPolicy?: 'cache-first' | 'network-only';
}) => graphqlClient.query({ query: GET_CHANNEL_SIMPLE, ...request });

/**
 * `getChannel` is made once outside the hook, so it is stable in dependency arrays; the object
 * around it is new on each render.
 */
export const useGetChannelSimple = () => ({ getChannel });

export const useMsgsGetChannelV2 = () => {
  const [msgsGetChannelV2, { loading, error }] = useQueryOnDemand(MSGS_GET_CHANNEL_V2);
  // The error goes through `graphqlErrorString` here, while `useChatMembers` hands back the one
  // from the query as it is.
  return { msgsGetChannelV2, loading, error: graphqlErrorString(error) };
};

/** Both sides of a conversation, with the spots of the one who hosts. */
export const useChatMembers = (
  memberId: string | number | null | undefined,
  asHost: boolean,
  skip: boolean,
) => {
  // `== null` catches null and undefined but lets an id of 0 pass. A numeric id such as 7 is sent
  // as '7', since the variable is an `ID`.
  const { data, loading, error, refetch } = useQuery(
    CHAT_MEMBERS,
    skip || memberId == null ? skipToken : { variables: { id: String(memberId), asHost } },
  );
  return { member: data?.user, user: data?.me, loading, error, refetch };
};

/** A conversation shows without its visit rather than late. In milliseconds. */
export const VISIT_PATIENCE = { timeLimit: 5000 };

/** The next visit that the two members of a conversation share. */
export const useChatReservations = (
  memberId: string | number | null | undefined,
  spotIds: string[],
  asHost: boolean,
  skip: boolean,
) => {
  // Apollo compares variables by value, so a `spotIds` array built anew with the same ids doesn't
  // ask again.
  const { data, loading } = useQuery(
    RESERVATIONS_FOR_CHAT,
    skip || memberId == null
      ? skipToken
      : {
          variables: { asHost, spotIds, userIds: [String(memberId)] },
          fetchPolicy: 'network-only',
          context: VISIT_PATIENCE,
        },
  );
  // The answer isn't shown as it comes: `reservationBelongChat` settles which visit fits this
  // member and side. While loading or skipped it is given undefined.
  return { reservation: reservationBelongChat(data?.firstUpcomingReservations, memberId, asHost), loading };
};
