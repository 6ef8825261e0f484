import type { RESERVATIONS_FOR_CHAT } from '@/data/operations/chat/chatChannels';
import type { ResultOf } from '@/data/schema/graphql';
import type { Member } from '../conversation/conversation';

export type ChatReservation = NonNullable<
  ResultOf<typeof RESERVATIONS_FOR_CHAT>['firstUpcomingReservations']
>[number];

/** What the header learns from its screen, by the options of the route. */
export interface ConversationOptions {
  user?: Member;
  reservation?: ChatReservation;
}
