import { useState } from 'react';
import type { GuestScreenProps, ReservationModifyParams } from '@/app/routes';
import { useGetReservation } from '@/data/operations/guestReservations';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { isVisit } from '@/sections/booking/visit';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { ModifyBookingScreen } from './ModifyBookingScreen';

const NOT_FOUND = { message: 'The server has no such visit.' };

/** Reads the visit that is to be changed: a link brings no more than its id. */
export const ModifyBookingLoader = ({
  route,
  navigation,
}: GuestScreenProps<'ModifyBooking', ReservationModifyParams>) => {
  const { reservation: known, refetchReservation } = route.params;
  const { reservation, loading, error } = useGetReservation(known.id);
  const [visits, setVisits] = useState(0);
  const isInFront = useIsInFront(navigation);
  const showFlashMessage = useFlashMessage();

  const leave = () => {
    refetchReservation?.();
    if (isInFront()) return navigation.goBack();
    // Who comes back to this page finds the changed visit.
    setVisits(visits + 1);
    showFlashMessage();
  };

  return (
    <LoaderScreen
      loading={loading && !reservation}
      error={reservation ? undefined : (error ?? NOT_FOUND)}
      errorText="Modify booking can't be loaded"
      crashReport={`modify, reservation ID: ${known.id}`}
    >
      {reservation && isVisit(reservation) && (
        <ModifyBookingScreen
          key={`${reservation.id} ${visits}`}
          reservation={reservation}
          navigation={navigation}
          onSaved={leave}
        />
      )}
    </LoaderScreen>
  );
};
