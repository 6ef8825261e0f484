/*
 * Holds the form of a cancellation and carries it out. Confirming without a reason raises
 * isReasonMissed, and choosing one clears it; with a reason the request goes through run, which
 * comes with busy, and changeOnce. After success come the tracking and then onCancelled; if
 * changeOnce throws, neither happens.
 */
import { useState } from 'react';
import { TrackEvent } from '@/data/analytics/events';
import { trackAmplitudeEvent } from '@/data/analytics/track';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import { DONE_FOR_GOOD, useOneAtATime } from '@/data/client/useOneAtATime';
import { type Membership, useCancelMembership } from '@/data/operations/memberships/memberships';
import { MembershipStatus, type SubscriptionReason } from '@/data/schema/enumerations';
import { useChangeOnce } from '../useChangeOnce';

const ENDING: readonly unknown[] = [MembershipStatus.AboutToCancel, MembershipStatus.Canceled];

/** Why a member leaves, and the button that ends the membership. */
export const useCancellation = (membership: Membership, onCancelled: (cancelled: Membership) => void) => {
  const [reason, setReason] = useState<SubscriptionReason>();
  const [note, setNote] = useState('');
  const [isReasonMissed, setIsReasonMissed] = useState(false);
  const { cancelMembership } = useCancelMembership();
  const changeOnce = useChangeOnce();
  const { busy, run } = useOneAtATime();

  const cancel = (reasonPredefined: SubscriptionReason) => async () => {
    const { id, roamcardType } = membership;
    // The last function tells from a membership whether the change has already happened: same id
    // and an ending status. So a cancellation whose answer got lost can still count as done.
    const cancelled = await changeOnce(
      async () => {
        // The names are easy to mix up: reason carries the free note, which is optional, and
        // reasonPredefined the chosen option.
        const { data } = await cancelMembership({ variables: { id, reason: note, reasonPredefined } });
        return data?.cancelMembership;
      },
      (one) => one.id === id && ENDING.includes(one.status),
    );
    if (roamcardType) void trackAmplitudeEvent('guestsubscriptioncancelsuccess');
    trackGuestEvent(TrackEvent.CancelledMembership);
    onCancelled(cancelled);
    return DONE_FOR_GOOD;
  };

  return {
    reason,
    chooseReason: (chosen: SubscriptionReason) => {
      setReason(chosen);
      setIsReasonMissed(false);
    },
    note,
    setNote,
    isReasonMissed,
    busy,
    onConfirmPress: () => (reason ? void run(cancel(reason)) : setIsReasonMissed(true)),
  };
};
