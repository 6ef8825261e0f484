/*
 * Fetches the visit by the id in the route and mounts the change page once it is there. While the
 * outcome of an earlier change is unknown, it shows a notice instead, so that no second change can
 * start. After a save it leaves the page, or starts it afresh when another page lies on top.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReservationModifyParams } from '@/app/routes/reservationModify';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useGetReservation } from '@/data/operations/bookings/guestReservations';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { Palette } from '@/palette';
import { UnclearNotice } from '@/ui/feedback/UnclearNotice';
import { isVisit } from '@/sections/booking/visit';
import { Loader } from '@/ui/feedback/Loader';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { ModifyBookingScreen } from './ModifyBookingScreen';
import { useEarlierChange } from './sentChanges';

/**
 * Stands in as the error when the query ends with neither a visit nor an error of its own.
 */
const NOT_FOUND = { message: 'The server has no such visit.' };

/** Reads the visit that is to be changed: a link brings no more than its id. */
export const ModifyBookingLoader = ({
  route,
  navigation,
}: GuestScreenProps<'ModifyBooking', ReservationModifyParams>) => {
  const { reservation: known, refetchReservation } = route.params;
  const { reservation, loading, error, refetch } = useGetReservation(known.id);
  const isUnclear = useEarlierChange(known.id);
  // Serves as the `key` of the screen below: raising it remounts the screen, which drops the old
  // draft and begins again from the visit as now known.
  const [visits, setVisits] = useState(0);
  const isInFront = useIsInFront(navigation);
  const showFlashMessage = useFlashMessage();

  const startAfresh = () => setVisits(visits + 1);
  // `goBack` is for the page in front alone; called from beneath another page, it could close the
  // wrong one.
  const leave = () => {
    refetchReservation?.();
    showFlashMessage();
    if (isInFront()) navigation.goBack();
    // Who comes back to this page finds the changed visit.
    else startAfresh();
  };

  if (isUnclear) {
    return (
      <View style={styles.page}>
        <Loader />
        <UnclearNotice question="your last change was saved" />
      </View>
    );
  }
  return (
    <LoaderScreen
      loading={loading && !reservation}
      error={reservation ? undefined : (error ?? NOT_FOUND)}
      errorText="Modify booking can't be loaded"
      crashReport={`modify, reservation ID: ${known.id}`}
      onRetryPress={refetch}
    >
      {reservation && isVisit(reservation) && (
        <ModifyBookingScreen
          key={visits}
          reservation={reservation}
          navigation={navigation}
          onSaved={leave}
          onOutdated={startAfresh}
        />
      )}
    </LoaderScreen>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
});
