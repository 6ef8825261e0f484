/*
 * Renders the booking bar alone in a small navigator, with a test marketplace behind it, and
 * checks where its buttons lead. Routes that the bar opens aren't registered here, so they are
 * caught as unhandled actions and compared as plain data.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { find } from '../../../server/refusal';
import { firstPress, secondPress } from '../../../tests/doublePress';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { FooterRatingBook } from './FooterRatingBook';

const { Navigator, Screen } = createStackNavigator();

/** The bar under a screen of that spot. Gives the routes that it opens, with their parameters. */
const show = (id: string) => {
  // Returned while still empty and filled by later presses, so tests look at it again after each
  // step.
  const opened: unknown[] = [];
  render(
    <NavigationContainer onUnhandledAction={({ payload }) => opened.push(payload)}>
      <Navigator>
        <Screen name="SpotReviews">{() => <FooterRatingBook spot={{ id }} />}</Screen>
      </Navigator>
    </NavigationContainer>,
    { wrapper: WithClient },
  );
  return opened;
};

/** "Before you book" of a spot that the guest is new to and that nobody has visited for a while. */
const openWarning = async (phoneNumberVerified = false) => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  Object.assign(find(marketplace.people, '1'), { phoneNumberVerified });
  // Emptying the arrays in place keeps the same objects that the marketplace holds.
  marketplace.reservations.length = 0;
  marketplace.messages.length = 0;
  const opened = show('113');
  fireEvent.press(await screen.findByText('Book now'));
  await screen.findByText('Before you book');
  return opened;
};

test('a guest whom the host has blocked sees the price and can’t book', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  // Person 2 is the host of spot 101, and person 1 the guest who is signed in.
  find(marketplace.people, '2').blockedUserIds.push('1');
  show('101');
  expect(await screen.findByText('12 credits')).toBeOnTheScreen();
  expect(screen.queryByText('Book now')).toBeNull();
});

test('a warned guest goes on to the membership offer, however often they press', async () => {
  const opened = await openWarning();
  const goOn = screen.getByText('Continue to booking');
  firstPress(goOn);
  secondPress(goOn);
  // Nothing opens at the moment of the press: the way on waits until the sheet has gone. The list
  // checked next holds one route despite two presses.
  expect(opened).toEqual([]);
  await waitFor(() =>
    expect(opened).toMatchObject([
      { name: 'Roamcard', params: { spot: { id: '113' }, createdFrom: 'APP_SPOT', source: 'APP_CHECKOUT' } },
    ]),
  );
});

test('only a guest with a verified phone number gets to write to the host', async () => {
  const opened = await openWarning();
  fireEvent.press(screen.getByText('Message host'));
  fireEvent.press(await screen.findByText('Verify phone number'));
  expect(opened).toEqual([{ name: 'GuestProfile', params: { focusPhoneNumber: true } }]);
  // Takes the first bar away, so that the texts looked up next belong to the second one alone.
  screen.unmount();

  const openedVerified = await openWarning(true);
  fireEvent.press(screen.getByText('Message host'));
  await waitFor(() =>
    expect(openedVerified).toMatchObject([{ name: 'SingleChat', params: { spot_id: '113' } }]),
  );
});
