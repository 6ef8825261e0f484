import type { GuestParams } from '@/app/routes/guest';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { queryVisitBefore } from '@/data/operations/bookings/guestReservations';
import { useGetUser } from '@/data/operations/people/currentUser';
import type { AvailableTime, Spot } from '@/data/operations/records';
import { queryMembership } from '@/data/operations/spots/spots';
import { dayjs } from '@/data/rules/dayjs';
import { openLoginWithPostActions } from '@/flows/sign-in/postActions';

/** The calendar also stands on the screen that a link opens. */
export interface CalendarScreenProps {
  route: { params: GuestParams['SpotCalendar'] };
  navigation: Pick<
    GuestScreenProps<'SpotCalendar'>['navigation'],
    'getParent' | 'getState' | 'goBack' | 'navigate' | 'push'
  >;
}

/** What becomes of the chosen time: the opener gets it back, or it is booked, by a signed-out guest after a sign-in. */
export const useBookTime = ({ route, navigation }: CalendarScreenProps, spot: Spot, dogsCount: number) => {
  const { user } = useGetUser();
  const { createdFrom, onTimePress } = route.params;

  const bookingParams = (availableTime: AvailableTime): GuestParams['Booking'] => ({
    screen: 'SpotBooking',
    params: { details: { spot, createdFrom }, dogsCount, availableTime },
  });

  const signIn = (availableTime: AvailableTime) => {
    let isGuestKnown = false;
    openLoginWithPostActions(navigation, {
      createdFrom,
      onSignIn: async () => {
        // What the server says to this guest. Without its answers the guest chooses the time again.
        await queryMembership(spot.id);
        const now = dayjs();
        await queryVisitBefore(spot.id, now.subtract(90, 'day').toISOString(), now.toISOString());
        isGuestKnown = true;
      },
      onNavigationReady: () => {
        if (isGuestKnown) navigation.navigate('Booking', bookingParams(availableTime));
      },
    });
  };

  return (availableTime: AvailableTime) => {
    if (onTimePress) {
      onTimePress(availableTime, dogsCount);
      navigation.goBack();
    } else if (user?.id) navigation.navigate('Booking', bookingParams(availableTime));
    else signIn(availableTime);
  };
};
