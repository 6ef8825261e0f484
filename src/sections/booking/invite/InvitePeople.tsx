/*
 * Shows either a count of the other guests, which opens the list, or a line for inviting them. It
 * also owns the state of two sheets used in turn: the list hands over a guest, which opens the
 * confirmation for removing that guest.
 */
import pluralize from 'pluralize';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { getReservationStatusInfo } from '@/data/rules/bookings/guestVisitStatus';
import { Icons } from '@/icons/Icons';
import { IconTitle } from '@/ui/rows/IconTitle';
import { RegularP } from '@/ui/text/variants';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';
import type { Visit, VisitGuest } from '../visit';
import { ConfirmedGuestsModal } from './ConfirmedGuestsModal';
import { ConfirmRemoveModal } from './ConfirmRemoveModal';
import { InviteLine } from './InviteLine';

interface InvitePeopleProps {
  reservation?: Visit;
  /**
   * Hides the invite line that stands in for an empty list; the count and the list are shown all
   * the same.
   */
  hostMode?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Who else comes to a visit; as long as nobody does, the way to invite them. */
export const InvitePeople = ({ reservation, hostMode = false, style }: InvitePeopleProps) => {
  const [isListOpen, setIsListOpen] = useState(false);
  // Closing only turns isOpen off and keeps the guest, so the sheet stays mounted with its text
  // intact while it goes away.
  const [removal, setRemoval] = useState<{ guest: VisitGuest; isOpen: boolean }>();
  // Must stay below the hooks, which have to run in the same order on each render.
  if (!reservation) return null;

  // A missing list counts as empty. Three guests read as "2 confirmed guests" and two as "1
  // confirmed guest".
  const guests = reservation.guests ?? [];
  // Who booked is one of them.
  const others = Math.max(0, guests.length - 1);
  const canInvite = ['Upcoming', 'Active'].includes(getReservationStatusInfo(reservation) ?? '');

  return (
    <>
      {guests.length > 0 && (
        <IconTitle style={style}>
          <Icons.PersonOutlineIcon size={24} />
          <TouchableDashText onPress={() => setIsListOpen(true)}>
            <RegularP>{`${others} confirmed ${pluralize('guest', others)}`}</RegularP>
          </TouchableDashText>
        </IconTitle>
      )}
      {!guests.length && !hostMode && canInvite && <InviteLine reservation={reservation} style={style} />}
      <ConfirmedGuestsModal
        list={guests}
        present={isListOpen}
        onClose={() => setIsListOpen(false)}
        reservation={reservation}
        confirmRemove={(guest) => setRemoval({ guest, isOpen: true })}
      />
      {removal && (
        <ConfirmRemoveModal
          present={removal.isOpen}
          onClose={() => setRemoval({ ...removal, isOpen: false })}
          removeUser={removal.guest}
          reservation={reservation}
        />
      )}
    </>
  );
};
