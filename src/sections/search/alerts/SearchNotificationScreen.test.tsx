/*
 * Drives the alert form through the opened app and checks both what the guest sees and which
 * updateSpotAlert request goes out. openAlerts brings up the app and the form with a position and
 * a search distance; the small helpers then act on the screen by its labels. A successful save
 * leaves the screen, so the tests wait for SearchNotification to vanish from shown() before they
 * read that request or open the form again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { open, openApp, shown } from '../../../../tests/app';
import { answerPlaces, choosePlace } from '../../../../tests/places';

const POSITION = { latitude: 47.6, longitude: -122.3, latitudeDelta: 0.5, longitudeDelta: 0.5 };

const openAlerts = async () => {
  const server = await openApp('guest@fennock.example');
  const openScreen = async () => {
    // The form rounds the distance up, because the server takes whole miles: 0.5 becomes the
    // radius 1 expected of a first alert.
    open('SearchNotification', { userPosition: POSITION, searchFilter: { distance: 0.5 } });
    await screen.findByText('Notify me about new spots');
  };
  await openScreen();
  return {
    ...server,
    openScreen,
    // One test may save several times, so the latest request counts. It is undefined as long as
    // none was sent.
    sent: () => server.requests.findLast(({ name }) => name === 'updateSpotAlert'),
  };
};

const flip = (name: string) => {
  const control = screen.getByRole('switch', { name });
  // The control is looked up anew on each call, so the value that is turned round is the one on
  // the screen now.
  fireEvent(control, 'valueChange', !control.props.value);
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const place = () => screen.getByPlaceholderText('Current location');

test('a first alert around the search is saved once, and is there the next time', async () => {
  const { marketplace, requests, sent, openScreen } = await openAlerts();
  flip('Notify me about new spots');
  press('Current location');
  await waitFor(() => expect(place().props.value).toMatch(/Seattle/));
  const { value: from } = place().props;
  press('Save alert');
  // The second press comes before the screen has gone; the count of requests below shows that it
  // sends nothing.
  press('Save alert');
  await waitFor(() => expect(shown()).not.toContain('SearchNotification'));
  expect(sent()!.variables).toMatchObject({
    active: true,
    radius: 1,
    from,
    latitude: 47.6,
    longitude: -122.3,
  });
  expect(requests.filter(({ name }) => name === 'updateSpotAlert')).toHaveLength(1);

  // The server keeps its point for a place that stays, or is put back.
  for (const typed of [from, 'Austin']) {
    await openScreen();
    expect(place().props.value).toBe(from);
    fireEvent.changeText(place(), typed);
    // In the second round "Austin" has overwritten the saved place, and the button puts the saved
    // name back.
    if (typed !== from) press('Current location');
    await waitFor(() => expect(place().props.value).toBe(from));
    press('Save alert');
    await waitFor(() => expect(shown()).not.toContain('SearchNotification'));
    expect(sent()!.variables.from).toBe(from);
    // For a saved place the form holds a name but no coordinates, so they go out as undefined. A
    // null would be a different message: it is what the form sends when alerts are turned off.
    expect(sent()!.variables.latitude).toBeUndefined();
  }

  await openScreen();
  flip('Notify me about new spots');
  press('Save alert');
  await waitFor(() => expect(shown()).not.toContain('SearchNotification'));
  expect(marketplace.people[0]!.spotAlert).toMatchObject({ active: false, from, latitude: 47.6 });
});

test('an alert moves to a place that was chosen, never to one that was only typed', async () => {
  const { marketplace, sent } = await openAlerts();
  answerPlaces(marketplace);
  flip('Notify me about new spots');
  // Typing alone sets no point, so the text differs from the place the form last accepted and the
  // save stops before any request.
  fireEvent.changeText(place(), 'Austin');
  press('Save alert');
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(
      'Error',
      'The address could not be looked up. Please choose it again.',
    ),
  );
  expect(sent()).toBeUndefined();

  await choosePlace('Current location', 'austin', /^Austin/);
  // From the choice until its coordinates arrive the form counts as saving, so the button has to
  // become enabled before it is pressed.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save alert' })).toBeEnabled());
  press('Save alert');
  await waitFor(() => expect(shown()).not.toContain('SearchNotification'));
  expect(sent()!.variables).toMatchObject({
    from: expect.stringMatching(/^Austin/),
    latitude: 30.2672,
    longitude: -97.7431,
  });
});

test('alerts are turned off without a place; a failure leaves the form as it was', async () => {
  const { marketplace, sent } = await openAlerts();
  flip('Notify me about new spots');
  press('Current location');
  await waitFor(() => expect(place().props.value).toMatch(/Seattle/));
  // Set after the address has arrived, so that only the save meets the failure.
  marketplace.mishaps.set('updateSpotAlert', 'failure');
  press('Save alert');
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('Error', 'Something went wrong. Please try again later'),
  );
  expect(place().props.value).toMatch(/Seattle/);

  flip('Notify me about new spots');
  press('Save alert');
  await waitFor(() => expect(shown()).not.toContain('SearchNotification'));
  const { active, from, latitude, longitude } = sent()!.variables;
  // An inactive alert sends no name, and without a name both coordinates are null rather than left
  // out.
  expect([active, from, latitude, longitude]).toEqual([false, undefined, null, null]);
});

test('a link brings no position, of which only the button for it tells', async () => {
  await openApp('guest@fennock.example');
  open('SearchNotificationLoader', {});
  await screen.findByText('Notify me about new spots');
  flip('Notify me about new spots');
  // The address is looked up as soon as the form mounts, but a failure there is only remembered as
  // undefined. Nothing is told until the button asks for the place.
  expect(showAlert).not.toHaveBeenCalled();
  press('Current location');
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
});
