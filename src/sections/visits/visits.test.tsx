/*
 * Runs the app as a guest against a simulated marketplace and checks the visit list, cancelling
 * and declining. The tests cut connections or bend single operations through mishaps, then compare
 * what the screen shows, which pages are open and what the marketplace holds. Looking at both
 * sides matters where an answer is lost: the work was done although the app got no word of it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { cutOff } from '../../../tests/marketplace';
import { GUEST, open, openApp, shown } from '../../../tests/app';

test('the list of visits says when it failed, loads again, and is narrowed by a filter', async () => {
  const { requests } = await openApp(GUEST);
  // Cut off before the list opens, so its first request already fails; calling connect lets the
  // retry through.
  const connect = cutOff('ReservationList');
  open('GuestTabs', { screen: 'Visits' });
  await screen.findByText('Your visits couldn’t be loaded.');
  connect();
  fireEvent.press(screen.getByText('Try again'));
  await screen.findAllByText('Write review');

  fireEvent.press(screen.getByRole('button', { name: 'Filters' }));
  // Its words count as well as the box.
  fireEvent.press(await screen.findByText('Declined'));
  fireEvent.press(screen.getByRole('button', { name: 'Show' }));
  await screen.findByText('Showing only declined, cancelled');
  await waitFor(() => expect(screen.queryByText('Write review')).toBeNull());
  // The single choice "Declined" stands for two statuses in the request. at(-1) takes the latest
  // one, since the earlier loads are recorded too.
  expect(requests.filter(({ name }) => name === 'ReservationList').at(-1)?.variables).toMatchObject({
    status: ['declined', 'cancelled'],
    limit: 10,
    from: null,
    to: null,
  });
});

test('in a high window the next visits come by themselves until they fill it', async () => {
  const { requests } = await openApp(GUEST);
  open('GuestTabs', { screen: 'Visits' });
  await screen.findAllByText('Write review');
  // Looked up anew on each call, because a render replaces the props and an old object would keep
  // the old data.
  const list = () => screen.UNSAFE_getAllByType(FlatList).at(-1)!.props;
  // At a content height of 1000 a second page is fetched, 10 visits becoming 20; at 2000 the
  // window is filled and the count of requests stays at two.
  await act(async () => list().onContentSizeChange(390, 1000));
  await waitFor(() => expect(list().data).toHaveLength(20));
  await act(async () => list().onContentSizeChange(390, 2000));
  expect(requests.filter(({ name }) => name === 'ReservationList')).toHaveLength(2);
});

test('a visit whose cancellation was done although its answer got lost counts as cancelled', async () => {
  const { marketplace } = await openApp(GUEST);
  const visit = marketplace.reservations.find(
    ({ userId, status, date }) => userId === '1' && status === 'confirmed' && new Date(date) > new Date(),
  )!;
  open('GuestReservation', { reservation: { id: visit.id } });
  open('CancelReservation', { reservation: { id: visit.id } });
  // First a plain failure: the status stays confirmed, an alert comes, and the button can be
  // pressed again.
  marketplace.mishaps.set('cancelReservation', 'failure');
  const cancel = await screen.findByRole('button', { name: 'Cancel visit' });
  await waitFor(() => expect(cancel).toBeEnabled());
  fireEvent.press(cancel);
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String)));
  expect(visit.status).toBe('confirmed');

  await waitFor(() => expect(cancel).toBeEnabled());
  // The connection drops at once and the work is done a second later, so the visit is still
  // confirmed when the answer is lost and the app has to keep checking until the change shows.
  marketplace.mishaps.set('cancelReservation', (work, hangUp) => {
    setTimeout(work, 1000);
    hangUp();
  });
  fireEvent.press(cancel);
  await screen.findByText(/We are checking whether the cancellation went through/);
  await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestReservation']));
  expect(visit.status).toBe('cancelled_by_guest');
  // The one call is from the first attempt; the lost answer brings no alert.
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(await screen.findAllByText(/canceled/i)).not.toHaveLength(0);
});

test('an invitation can be tried again, and is declined though the answer got lost, after which the visit can’t be read', async () => {
  const { marketplace } = await openApp(GUEST);
  // The visit has to be somebody else's, as the guest is invited to it here and doesn't own it.
  const visit = marketplace.reservations.find(
    ({ userId, status, date }) => userId !== '1' && status === 'confirmed' && new Date(date) > new Date(),
  )!;
  const connect = cutOff('reservation');
  open('ReservationInvitation', { code: visit.id, guest_secret: visit.guestSecret });
  await screen.findByText('This invitation couldn’t be loaded.');
  connect();
  fireEvent.press(screen.getByText('Try again'));
  const decline = await screen.findByRole('button', { name: "No, I'm not going" });
  marketplace.mishaps.set('declineInvite', 'lost answer');
  fireEvent.press(decline);
  await waitFor(() => expect(shown()).not.toContain('ReservationInvitation'));
  // The decline took effect in the marketplace although its answer was lost, and the app closed
  // the invitation without an alert.
  expect(visit.invitedIds).toEqual([]);
  expect(showAlert).not.toHaveBeenCalled();
});

test('a visit that is cancelled after a link has led away leaves no page to cancel it again', async () => {
  const { marketplace } = await openApp(GUEST);
  open('GuestReservation', { reservation: { id: '201' } });
  open('CancelReservation', { reservation: { id: '201' } });
  const cancel = await screen.findByRole('button', { name: 'Cancel visit' });
  await waitFor(() => expect(cancel).toBeEnabled());
  // Another page opens while the request is under way, before the cancellation is done.
  marketplace.mishaps.set('cancelReservation', (work) => {
    open('Guest', { screen: 'GuestProfile' });
    return work();
  });
  fireEvent.press(cancel);
  await screen.findByText('Changes saved');
  expect(shown()).toEqual(['Guest', 'GuestProfile']);
  // Going back lands on the visit and not on the cancel page, so that page has left the stack
  // although it wasn't the one on top when the cancellation finished.
  act(() => navigationRef.goBack());
  expect(shown()).toEqual(['Guest', 'GuestReservation']);
});
