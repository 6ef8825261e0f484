/*
 * Builds the handlers that leave the confirmation page. Each names a target screen, and leaveTo
 * does the rest: it logs the step, clears the way back and opens the target in guest mode.
 */
import type { BookingParams } from '@/app/routes/booking';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { With } from '@/data/schema/enumerations';
import { getDrawerCurrentStack, openInMode, resetDrawerToGuestWithNavParams } from '@/flows/navigation/modes';
import { unmountStack } from '@/flows/navigation/stacks';
import type { Target } from '@/flows/navigation/types';

const SCREEN = 'BookingConfirmedScreen';

/** The screens to which a guest goes from a finished booking. None leads back to it. */
export const useWaysOn = ({ route, navigation }: GuestScreenProps<'BookingConfirm', BookingParams>) => {
  const { spot, reservation } = route.params;

  const leaveTo = (target: Target) => {
    crashlyticsLog(`open screen ${target.screen} from new confirmed book`);
    // From the host's stack the drawer is reset to the guest's side with the target, and that is
    // all. Otherwise the booking stack is unmounted first and the target opened after it.
    if (getDrawerCurrentStack(navigation) === 'Host') {
      resetDrawerToGuestWithNavParams(target);
      return;
    }
    unmountStack(navigation, 'Booking');
    openInMode('Guest', target);
  };

  return {
    openVisit: () => leaveTo({ screen: 'GuestReservation', params: { reservation, open_from: SCREEN } }),
    openChat: () =>
      leaveTo({
        screen: 'SingleChat',
        params: {
          spot_id: spot.id,
          chat_member_id: spot.host?.id,
          opened_from: SCREEN,
          chatType: With.Spot,
        },
      }),
    // Starts from the same spot with as many dogs as this visit has: a reservation for 2 opens the
    // calendar with 2.
    bookAgain: () =>
      leaveTo({
        screen: 'SpotCalendar',
        params: { spot, createdFrom: CreatedFrom.AppThank, dogsCount: reservation.quantity },
      }),
    openSearch: () => leaveTo({ screen: 'Search' }),
    openVisits: () => leaveTo({ screen: 'GuestTabs', params: { screen: 'Visits' } }),
  };
};
