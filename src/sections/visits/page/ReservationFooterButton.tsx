/*
 * Draws a bar with one line of text and one button, or nothing at all. The visit's status decides
 * both whether the bar shows and which of the two buttons it gets: booking again once the visit is
 * over, writing to the host before that.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuestVisitStatus, guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import { Palette } from '@/palette';
import type { Visit } from '@/sections/booking/visit';
import { Button } from '@/ui/buttons/Button';
import { footerEdgeStyle } from '@/ui/styles/shadows';
import { RegularS1 } from '@/ui/text/variants';
import { isPastCancelReservation } from './visitRules';

interface ReservationFooterButtonProps {
  reservation: Visit;
  isReservationOwner: boolean;
  /**
   * Called without arguments, so the press event does not reach it.
   */
  bookSpot: () => void;
  messageHost: () => void;
}

/** The bar under the page: help with a visit that is about to be, and the way to another one afterwards. */
export const ReservationFooterButton = ({
  reservation,
  isReservationOwner,
  bookSpot,
  messageHost,
}: ReservationFooterButtonProps) => {
  const { bottom } = useSafeAreaInsets();
  const { spot } = reservation;
  const status = guestVisitStatus(reservation);
  // Each of these conditions alone hides the bar. Past this line the spot exists, is live, and has
  // not banned the guest.
  if (status === GuestVisitStatus.Future || !isReservationOwner || !spot?.live || spot.guestBanned)
    return null;

  const isOver = isPastCancelReservation(status);
  // Used only when the visit is over; a cancelled one never took place, so its text leaves out
  // "again".
  const invitation =
    status === GuestVisitStatus.Cancelled
      ? 'Would you like to visit this spot'
      : 'Planning on visiting this spot again?';
  // The bottom inset is added to the padding to keep the button clear of the system's edge: an
  // inset of 34 gives 50.
  return (
    <View style={[styles.bar, { paddingBottom: 16 + bottom }]}>
      <RegularS1 align="center">{isOver ? invitation : 'Need help or having issues?'}</RegularS1>
      {isOver ? (
        <Button title="Book now!" onPress={() => bookSpot()} />
      ) : (
        <Button title="Message host" onPress={messageHost} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    gap: 8,
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: Palette.white,
    ...footerEdgeStyle,
  },
});
