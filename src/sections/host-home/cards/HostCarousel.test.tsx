/*
 * Tests the cards of the host's carousel, partly in the whole app and partly with the carousel or
 * a single card rendered alone. The tests change the data of a simulated marketplace directly and
 * then check what the screen shows, or press a card and check what changed in that data. Two of
 * them run on fake timers, because a visit ends by the clock and not by a press.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { FastStore } from '@/data/client/fastStore';
import { refetch } from '@/data/client/refetch';
import type { ActiveReservation } from '@/data/operations/bookings/hostReservations';
import { showAlert } from '@/platform/alert';
import { GuestCarousel } from '@/sections/home/carousel/GuestCarousel';
import { openApp } from '../../../../tests/app';
import { firstPress, secondPress } from '../../../../tests/doublePress';
import { cutOff, openMarketplace, WithClient } from '../../../../tests/marketplace';
import { comesEarly, rest } from '../../../../tests/platform/early-presses';
import { CurrentVisitCard } from './CurrentVisitCard';
import { HostCarousel } from './HostCarousel';

const NEW_HOST = 'june.calloway@fennock.example';

test('a host confirms that a spot takes guests, and sends a card away for good', async () => {
  const { marketplace } = await openApp(NEW_HOST);
  await screen.findByText('Get more visibility');
  const june = marketplace.people.find(({ email }) => email === NEW_HOST)!;
  // A function, so that each call reads the marketplace as it is at that moment.
  const warned = () =>
    marketplace.spots.filter(({ hostId, inactiveWarning }) => hostId === june.id && inactiveWarning);
  const [first, ...others] = warned();

  // The first confirmation is made to fail. The host must then see an error, the spot must keep
  // its warning and no thanks may appear. The mishap isn't removed here, yet the next press is
  // expected to succeed.
  marketplace.mishaps.set('updateSpot', 'failure');
  fireEvent.press(await screen.findByText('Yes, it’s available'));
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String)));
  expect(warned()).toContain(first);
  expect(screen.queryByText('Thank you!')).toBeNull();
  fireEvent.press(screen.getByText('Yes, it’s available'));
  await screen.findByText('Your availability is confirmed.');
  // Only the first spot has lost its warning; one confirmation must not clear the others.
  expect(warned()).toEqual(others);

  // With the rest done too, the cards that can be sent away come first.
  Object.assign(june, { phoneNumber: '12065550199', hostRulesAccepted: true });
  // Clears the remaining warnings and gives each spot ten photos. Their ids are built from the
  // spot's id and a counter, so no two are alike.
  for (const spot of marketplace.spots) {
    spot.inactiveWarning = false;
    spot.photos = Array.from({ length: 10 }, (_, id) => ({ ...spot.photos[0]!, id: `${spot.id}-${id}` }));
  }
  // The objects were changed behind the app's back, so the screen follows only once these queries
  // have been fetched again.
  await act(() => refetch(['hostSpots', 'GetUser']));
  await screen.findByText('Set up your calendar');
  // Finds the button by the label that HostCard builds from its title.
  const cross = (card: string) => screen.getByRole('button', { name: `Close "${card}"` });
  firstPress(cross('Optimize your spot settings'));
  // It lands on the card that came in the place of the first one.
  secondPress(cross('Set up your calendar'));
  // The second press of a double press must not send away a card that has only just moved under
  // the finger.
  expect(screen.getByText('Set up your calendar')).toBeOnTheScreen();
  fireEvent.press(cross('Set up your calendar'));
  expect(screen.queryByText('Set up your calendar')).toBeNull();
  // The dismissal is stored, not just kept in the state of the screen.
  expect(FastStore.getBoolean('calendar_banner')).toBe(true);
});

test('a visit that ends makes room for the next card', async () => {
  // Comes before the render, so that the timers started by the cards are fake ones too.
  jest.useFakeTimers();
  await openMarketplace('host@fennock.example');
  render(
    <NavigationContainer>
      <HostCarousel show isHostDashboard />
    </NavigationContainer>,
    { wrapper: WithClient },
  );
  rest();
  expect(await screen.findAllByText('Visiting now')).toHaveLength(2);
  // They have pushed down what lies below.
  expect(comesEarly()).toBe(true);
  cutOff('hostActiveReservation');
  // Moves the clock three hours, or 10,800,000 ms, ahead in one go. Inside act, React applies the
  // resulting updates before the next line looks at the screen.
  act(() => jest.advanceTimersByTime(3 * 3_600_000));
  expect(screen.getByText('Get more visibility')).toBeOnTheScreen();
  jest.useRealTimers();
});

// Both carousels go through the same steps, as each has a card that shows the phone number.
test.each([
  ['guest', <GuestCarousel key="guest" />],
  ['host', <HostCarousel key="host" show isHostDashboard />],
])('a %s reads their phone number, not a new one that is still unconfirmed', async (who, carousel) => {
  const { marketplace } = await openMarketplace(`${who}@fennock.example`);
  // The two numbers differ only in their last digit, so the check at the end tells which of them
  // was read.
  const numbers = { phoneNumber: '12065550101', unconfirmedPhoneNumber: '12065550102' };
  // Given to all people, so it doesn't matter which of them is signed in.
  for (const person of marketplace.people) Object.assign(person, numbers, { phoneNumberVerified: false });
  // Its card comes first then.
  marketplace.spots.length = 0;
  marketplace.reservations.length = 0;
  render(<NavigationContainer>{carousel}</NavigationContainer>, { wrapper: WithClient });
  expect(await screen.findByText('+1 206 555 0101')).toBeOnTheScreen();
});

test('a visit shows until it ends, by the clock of its spot', () => {
  // The visit starts at 23:30 UTC and lasts half an hour, so at 23:50 ten minutes are left. It
  // ends at midnight UTC, which is 6 p.m. in Chicago, six hours behind in early March.
  jest.useFakeTimers({ now: new Date('2027-03-10T23:50:00Z') });
  const reservation = {
    id: '1',
    date: '2027-03-10T23:30:00Z',
    length: 0.5,
    quantity: 2,
    status: 'confirmed',
    user: { nameAndInitial: 'Gina P.' },
    spot: { title: 'Meadow', timezone: 'America/Chicago' },
  } as unknown as ActiveReservation;
  // One mock serves for all the callbacks, since the test looks only at what is drawn.
  const press = jest.fn();
  render(
    <CurrentVisitCard
      reservation={reservation}
      onPress={press}
      openProfile={press}
      openChat={press}
      openInfo={press}
      onEnd={press}
    />,
  );
  expect(screen.getByText('until 6:00 p.m.')).toBeOnTheScreen();
  expect(screen.getByText('2 dogs')).toBeOnTheScreen();
  // Eleven minutes lead to one minute past the end, when the card must be gone.
  act(() => jest.advanceTimersByTime(11 * 60_000));
  expect(screen.queryByText('Visiting now')).toBeNull();
  jest.useRealTimers();
});
