/*
 * Finds the two people of a conversation through a chain of reads. A usable member id is taken
 * from the params, or else from the host of the spot. That id leads to the members, and the
 * members lead to the spots whose shared visits are looked up. Failures of the first two reads end
 * up in one flash message, and the loading states are merged into one.
 */
import { useEffect } from 'react';
import { isUnanswered } from '@/data/client/errors';
import { useChatMembers, useChatReservations } from '@/data/operations/chat/chatChannels';
import { useGetCompactSpot } from '@/data/operations/spots/spots';
import { collectSpotIdsOneChat } from '@/data/rules/chat/chat';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { trackFetchingData } from '../chatReports';
import type { ConversationParams } from './conversation';

/** Who the viewer talks with: the member that was named, or the host of the spot. */
export const useMembers = (params: ConversationParams = {}, asHost: boolean) => {
  // In the links of push messages a word stands where the id would be.
  const namedId = Number(params.chat_member_id) ? params.chat_member_id : undefined;
  const host = useGetCompactSpot(namedId ? undefined : params.spot_id);
  // With chat_member_id '12' the id is '12'. With 'abc' Number gives NaN, so namedId is undefined
  // and the host's id is taken once the spot is there.
  const memberId = namedId ?? host.spot?.host?.id;
  const members = useChatMembers(memberId, asHost, !memberId);
  const { member, user: me } = members;
  const spotIds = collectSpotIdsOneChat(me, member, asHost);
  const { reservation, loading: loadingReservation } = useChatReservations(
    memberId,
    spotIds,
    asHost,
    members.loading || !spotIds.length,
  );

  const error = host.error ?? members.error;
  const showMessage = useFlashMessage();
  useEffect(() => {
    if (!error) return;
    trackFetchingData(error);
    if (!isUnanswered(error)) return;
    // What showMessage returns closes the message, so as the effect's cleanup it takes the message
    // away when the error changes or the screen goes.
    return showMessage({
      type: 'error',
      title: 'Network bad connection',
      description: 'Please check your internet connection',
    });
  }, [error, showMessage]);

  return {
    member: member ?? undefined,
    me: me ?? undefined,
    reservation,
    loading: host.loading || members.loading || loadingReservation,
    // Without an id the members can't be asked for, so the read that should have given the id is
    // repeated.
    tryAgain: () => void (memberId ? members : host).refetch().catch(() => undefined),
  };
};
