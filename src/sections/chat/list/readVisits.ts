import { graphqlClient } from '@/data/client/graphqlClient';
import { RESERVATIONS_FOR_CHAT, VISIT_PATIENCE } from '@/data/operations/chat/chatChannels';
import { reservationBelongChat } from '@/data/rules/chat/chat';
import { trackLoadMessageError } from '../chatReports';

/** Finds the next visit with each of those people. Without an answer the conversations show all the same. */
export const readVisits = async (
  userIds: string[],
  spotIds: string[],
  asHost: boolean,
  fetchPolicy: 'network-only' | 'cache-first' = 'network-only',
) => {
  try {
    const { data } = await graphqlClient.query({
      query: RESERVATIONS_FOR_CHAT,
      variables: { asHost, spotIds, userIds },
      fetchPolicy,
      context: VISIT_PATIENCE,
    });
    return (memberId: string) => reservationBelongChat(data?.firstUpcomingReservations, memberId, asHost);
  } catch (error) {
    trackLoadMessageError(error);
    return () => undefined;
  }
};
