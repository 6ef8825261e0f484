/*
 * Reads a shared visit by the code and secret of its link, works out how the invited person stands
 * to it, and sends their answer. Guests who already take part are led on to the visit, and a link
 * that leads to no visit is left again, both from effects. Accepting and declining each have their
 * own one-at-a-time guard, whose `busy` lets the screen block the other button.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { isUnanswered } from '@/data/client/errors';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser } from '@/data/operations/people/currentUser';
import {
  useAcceptInvite,
  useDeclineInvite,
  useReservationInvite,
} from '@/data/operations/bookings/invitations';
import { getReservationStatusInfo } from '@/data/rules/bookings/guestVisitStatus';
import { leadOn } from '@/flows/navigation/leadOn';
import { showAlert } from '@/platform/alert';

/** A visit that somebody shared, and what the invited person answers. */
export const useInvitation = ({ route, navigation }: GuestScreenProps<'ReservationInvitation'>) => {
  const { code, guest_secret } = route.params;
  const { user, loading: loadingUser, error: userError, refetch: readUser } = useGetUser();
  const { reservation, loading: loadingVisit, error, refetch } = useReservationInvite(code, guest_secret);
  const { acceptInvite } = useAcceptInvite();
  const { declineInvite } = useDeclineInvite();
  const acceptance = useOneAtATime();
  const refusal = useOneAtATime();
  const [isAskingTerms, setIsAskingTerms] = useState(false);

  const loading = loadingUser || loadingVisit;
  const isOwner = !!user && reservation?.user?.id === user.id;
  // Turns true as well when an acceptance adds the user to the guests, which sets off the effect
  // that opens the visit.
  const takesPart = !!user && !!reservation?.guests?.some(({ id }) => id === user.id);
  const status = getReservationStatusInfo(reservation, isOwner);
  const isOpen = !!user && (status === 'Upcoming' || status === 'Active');

  // Goes back where there is a screen to go back to; opened straight from a link there is none, so
  // the tabs take this one's place.
  const leave = () =>
    leadOn(navigation, () => {
      if (navigation.canGoBack()) navigation.goBack();
      else navigation.replace('GuestTabs');
    });

  // An acceptance leads here too: its answer brings the new list of guests.
  const openVisit = useEffectEvent(() => {
    // An effect event sees the latest reservation, though the effect runs again only when
    // `takesPart` changes.
    if (!reservation) return;
    navigation.replace('GuestReservation', { reservation, open_from: 'ReservationInvitationScreen' });
  });
  useEffect(() => {
    if (takesPart) openVisit();
  }, [takesPart]);

  // Only a read that got no answer counts as failed and can be retried; an answer without a visit
  // makes it missing instead.
  const hasFailed = !loading && ((!reservation && isUnanswered(error)) || (!user && isUnanswered(userError)));
  const isMissing = !loading && !reservation && !hasFailed;
  const leaveNothing = useEffectEvent(leave);
  useEffect(() => {
    if (isMissing) leaveNothing();
  }, [isMissing]);

  const accept = () =>
    void acceptance.run(async () => {
      if (reservation) await acceptInvite({ variables: { id: reservation.id } });
    });

  return {
    user,
    reservation,
    loading: loading || takesPart || isMissing,
    hasFailed,
    // The user is read again only if absent, the invitation every time.
    tryAgain: () => Promise.all([!user && readUser(), refetch()]),
    isOpen,
    leave,
    accepting: acceptance.busy,
    declining: refusal.busy,
    isAskingTerms,
    closeTerms: () => setIsAskingTerms(false),
    accept,
    confirm: () => {
      // The owner is told so and nothing is sent; others skip the terms only if both are already
      // confirmed.
      if (isOwner) showAlert('', 'You’re the owner of this booking and are already confirmed.)');
      else if (user?.vaccinated && user.tosAgree) accept();
      else setIsAskingTerms(true);
    },
    decline: () =>
      void refusal.run(async () => {
        // Leaving waits for the server, so a rejected refusal keeps the guest on the page.
        if (!reservation) return;
        await declineInvite({ variables: { id: reservation.id } });
        leave();
      }),
  };
};
