/*
 * Reads a reservation by the id in the route and hands the request to VisitLink, together with the
 * spot's host and the step that opens the reservation. The children are a NotFound with a way out
 * that suits the user: a host goes back, anyone else goes to the guest's home.
 */
import type { HostReservationsParams } from '@/app/routes/hostReservations';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { useHostReservation } from '@/data/operations/bookings/hostReservations';
import { useGetUser } from '@/data/operations/people/currentUser';
import { isHost } from '@/data/rules/formats';
import { VisitLink } from '@/sections/visits/page/VisitLink';
import { NotFound } from '@/ui/feedback/NotFound';

type Props = HostScreenProps<'HostReservationLoader', HostReservationsParams>;

/** Opens a reservation for the spot's own host. */
export const HostReservationLoader = ({ route, navigation }: Props) => {
  const { id } = route.params.reservation;
  const { user } = useGetUser();
  const { reservation, ...request } = useHostReservation({ code: id });
  // `replace` takes this screen off the stack, so going back from the reservation doesn't lead
  // here again.
  return (
    <VisitLink
      id={id}
      request={request}
      failureText="This reservation couldn’t be loaded."
      people={[reservation?.spot?.host]}
      onOpen={() => navigation.replace('Reservation', route.params)}
    >
      {isHost(user) ? (
        <NotFound title="Go back" onButtonPress={() => navigation.goBack()} />
      ) : (
        <NotFound
          title="Go home"
          onButtonPress={() => navigation.navigate('Guest', { screen: 'GuestTabs' })}
        />
      )}
    </VisitLink>
  );
};
