/*
 * Checks the order in which a page's title is sought: given titles first, then the spot's, then
 * words made of the route's name.
 */
import { documentTitle } from './documentTitle';

test.each([
  [{ name: 'SpotCalendar', params: { pageTitle: 'Book your visit' } }, {}, 'Book your visit'],
  [{ name: 'AllAmenities' }, { title: 'Amenities' }, 'Amenities'],
  [{ name: 'SpotDetailsScreen', params: { spot: { title: 'Hilltop meadow' } } }, {}, 'Hilltop meadow'],
  [{ name: 'SpotDetailsScreen', params: { spot: { id: '101' } } }, { title: '' }, 'Spot details'],
  [{ name: 'ReservationsList' }, {}, 'Reservations'],
])('the page of %j with %j is called "%s"', (route, options, title) => {
  // The type demands a key, which the rows leave out.
  expect(documentTitle(options, { key: '', ...route })).toBe(`${title} | Fennock`);
});
