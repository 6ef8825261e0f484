/*
 * Reads the visit a link points to and hands it to VisitLink along with the people who take part,
 * whoever booked first and then the guests. Opening replaces this route instead of adding one, so
 * going back doesn't land on the loader again. Anyone else gets the "not found" page.
 */
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useGetReservation } from '@/data/operations/bookings/guestReservations';
import { NotFound } from '@/ui/feedback/NotFound';
import { VisitLink } from './VisitLink';

/** Opens a visit for those who take part in it. */
export const GuestReservationLoader = ({ route, navigation }: GuestScreenProps<'GuestReservationLoader'>) => {
  const { id } = route.params.reservation;
  const { reservation, ...request } = useGetReservation(id);
  return (
    <VisitLink
      id={id}
      request={request}
      failureText="This visit couldn’t be loaded."
      people={[reservation?.user, ...(reservation?.guests ?? [])]}
      onOpen={() => navigation.replace('GuestReservation', route.params)}
    >
      <NotFound title="Go home" onButtonPress={() => navigation.navigate('Guest', { screen: 'GuestTabs' })} />
    </VisitLink>
  );
};
