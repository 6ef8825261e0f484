/*
 * Gathers what a visit's page can do as plain functions that share the visit, its spot and the
 * navigation object passed in. The actions built around a spot do nothing without one, while chat
 * and support open anyway with the spot's ids left undefined.
 */
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { MODIFY_POLICY_URL } from '@/data/client/externalPages';
import { addEventToDeviceCalendar } from '@/data/device/deviceCalendar';
import { openDirectionToSpot } from '@/data/device/directions';
import { openOutside } from '@/data/device/openOutside';
import type { GuestReservation } from '@/data/operations/bookings/guestReservations';
import { useGetUser } from '@/data/operations/people/currentUser';
import type { Known } from '@/data/operations/records';
import { CreatedFrom, CreatedFromMembership, CreatedFromReview } from '@/data/schema/createdFrom';
import { With } from '@/data/schema/enumerations';
import { openCheckoutRoamcard } from '@/flows/membership-offer/openCheckoutRoamcard';
import { isVisit } from '@/sections/booking/visit';
import { visitCalendarEvent } from './visitCalendarEvent';

export type VisitNavigation = GuestScreenProps<'GuestReservation'>['navigation'];

/**
 * Derived from the hook, so a renamed or added action changes the type for its users too.
 */
export type VisitActions = ReturnType<typeof useVisitActions>;

/** What the sections of a visit's page do and open. */
export const useVisitActions = (
  reservation: Known<GuestReservation>,
  refetchReservation: () => void,
  navigation: VisitNavigation,
) => {
  const { user } = useGetUser();
  const { spot } = reservation;

  // Called without an argument, it reports CreatedFrom.AppVisit as the origin of the booking.
  const bookSpot = (createdFrom: CreatedFrom = CreatedFrom.AppVisit) => {
    if (spot) openCheckoutRoamcard(navigation, user, spot, createdFrom);
  };

  return {
    bookSpot,
    closePage: () => navigation.goBack(),
    openImageViewer: () => {
      if (!spot) return;
      const images = spot.spotPhotos ?? [];
      // The arrow around bookSpot keeps whatever the viewer may pass on a press from landing in
      // createdFrom. Photos that are missing become an empty list.
      const params = { imageIndex: 0, spot, images, onBookPress: () => bookSpot() };
      navigation.push('SpotDetails', { screen: 'PhotosList', params });
    },
    openAccessPhotos: () => {
      if (!spot) return;
      const images = spot.accessPhotos ?? [];
      // Uses the same PhotosList screen as openImageViewer, told apart by the accessPhotos flag,
      // and offers no onBookPress.
      const params = { imageIndex: 0, spot, images, accessPhotos: true };
      navigation.push('SpotDetails', { screen: 'PhotosList', params });
    },
    openSpot: () => {
      if (spot) navigation.navigate('SpotDetails', { screen: 'SpotDetailsScreen', params: { spot } });
    },
    // The refetch function travels as a route parameter, which gives the modify screen a way to
    // have this page's visit loaded again.
    openModify: () =>
      navigation.navigate('ReservationModify', {
        screen: 'ModifyBooking',
        params: { reservation, refetchReservation },
      }),
    addReview: (rating: number) =>
      navigation.navigate('SpotReview', {
        screen: 'Review',
        params: { rating, reservation, src: CreatedFromReview.GuestbookingApp },
      }),
    addCalendarEvent: () => {
      // The check narrows the record to the Visit that visitCalendarEvent takes; any other record
      // is passed over silently. The promise isn't awaited.
      if (isVisit(reservation)) void addEventToDeviceCalendar(visitCalendarEvent(reservation));
    },
    openChat: () =>
      navigation.navigate('SingleChat', {
        spot_id: spot?.id,
        chat_member_id: spot?.host?.id,
        opened_from: 'GuestReservationScreen',
        chatType: With.Spot,
      }),
    openDirections: () => {
      if (spot) openDirectionToSpot(spot);
    },
    openHostProfile: () => {
      // push puts a new profile screen on the stack even if one is already there, where navigate
      // could return to the old one.
      if (spot?.host) navigation.push('UserProfile', { user: spot.host });
    },
    openCancel: () => navigation.navigate('CancelReservation', { reservation }),
    openCancelPolicy: () => {
      openOutside(MODIFY_POLICY_URL);
    },
    openSupport: () =>
      navigation.navigate('CareRequest', {
        createdFrom: 'guest_reservation_screen',
        reservationId: reservation.id,
        spotId: spot?.id,
      }),
    openRoamcard: () =>
      navigation.navigate('Roamcard', {
        createdFrom: CreatedFrom.AppVisit,
        source: CreatedFromMembership.AppVisit,
      }),
    openReport: () => {
      if (!spot) return;
      // Handed over as onSuccess, so it runs after the report and not when the form opens. goBack
      // comes first, then the move to Search.
      const openExploreSpots = () => {
        navigation.goBack();
        navigation.navigate('Search');
      };
      navigation.navigate('Modals', {
        screen: 'Report',
        params: { spot, type: 'spot', onSuccess: openExploreSpots },
      });
    },
  };
};
