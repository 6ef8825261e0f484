/*
 * Provides the viewer's conversations and what surrounds a single one: its two members and a
 * reservation they share. The list is read when `getChats` is called, whereas members and
 * reservation are read as soon as their hook has a member id and isn't skipped. `asHost` says
 * which side the viewer takes; it decides whose spots are read and goes into the choice of the
 * reservation.
 */
import { skipToken } from '@apollo/client/react';
import { useCallback } from 'react';
import { useQuery } from '../client/graphqlClient';
import { reservationBelongChat } from '../rules/chat';
import { graphql, type ResultOf, type VariablesOf } from '../schema/graphql';
import { useQueryOnDemand } from './queryOnDemand';

export const PAGED_CHATS_LIST = graphql(`
  query getPagedChatsList($page: Int, $limit: Int, $channelType: ChannelFor) {
    me {
      id
      channelsPagedV2(page: $page, limit: $limit, channelType: $channelType) {
        collection {
          id sid attributes friendlyName uniqueName hasUnreadMessage hasManualMessage
          lastMessage {
            body createdAt hasPhoto
            from { id }
          }
          interlocutor {
            id avatar firstname lastInitial nameAndInitial
            spots { id live }
          }
        }
        metadata { currentPage limitValue totalCount totalPages }
      }
    }
  }
`);

/**
 * The two directives are opposites, so just one side brings spots: those of `me` when `asHost` is
 * true, those of `user` when it is false. On the other side the field is absent, not empty.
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

type Chats = NonNullable<
  NonNullable<ResultOf<typeof PAGED_CHATS_LIST>['me']>['channelsPagedV2']
>['collection'];

/**
 * One shared array keeps `chats` identical across renders while there is no data; a new `[]` each
 * time would rerun effects that depend on it.
 */
const NO_CHATS: Chats = [];

/** The conversations of the viewer, page by page; never from the cache. */
export const usePagedChatsList = ({ page, limit, channelType }: VariablesOf<typeof PAGED_CHATS_LIST>) => {
  const [run, { data, loading, error, refetch, fetchMore }] = useQueryOnDemand(PAGED_CHATS_LIST, 'no-cache');
  const getChats = useCallback(
    () => run({ variables: { page, limit, channelType } }),
    [run, page, limit, channelType],
  );
  // The empty object lets this work before the first answer and when `me` is null. `totalPages`
  // and `currentPage` are undefined then, not 0.
  const { collection, metadata } = data?.me?.channelsPagedV2 ?? {};
  return {
    chats: collection ?? NO_CHATS,
    loading,
    error,
    refetch,
    totalPages: metadata?.totalPages,
    currentPage: metadata?.currentPage,
    getChats,
    fetchMore,
  };
};

/** Both sides of a conversation, with the spots of the one who hosts. */
export const useChatMembers = (
  memberId: string | number | null | undefined,
  asHost: boolean,
  skip: boolean,
) => {
  // `== null` catches null and undefined but lets 0 through, which is sent as '0'.
  const { data, loading, error } = useQuery(
    CHAT_MEMBERS,
    skip || memberId == null ? skipToken : { variables: { id: String(memberId), asHost } },
  );
  return { member: data?.user, user: data?.me, loading, error };
};

/** The next visit that the two members of a conversation share. */
export const useChatReservations = (
  memberId: string | number | null | undefined,
  spotIds: string[],
  asHost: boolean,
  skip: boolean,
) => {
  // Apollo compares variables by value, so a new `spotIds` array with the same ids starts no
  // further request.
  const { data, loading } = useQuery(
    RESERVATIONS_FOR_CHAT,
    skip || memberId == null
      ? skipToken
      : { variables: { asHost, spotIds, userIds: [String(memberId)] }, fetchPolicy: 'network-only' },
  );
  // The query can return several reservations, so the one for this member and side is picked here.
  // The rule also runs while there is no data and has to accept undefined.
  return { reservation: reservationBelongChat(data?.firstUpcomingReservations, memberId, asHost), loading };
};
