/*
 * Runs the whole app against a test server and follows a host through turning a spot off, bringing
 * it back, opening it by link and finishing its checklist. openEditor signs in, opens a screen of
 * the editor and returns the server's handles with the spot's record. The tests then act through
 * the visible controls and compare both what is shown and what the server got or stored. Mishaps
 * set on the server make a call fail or lose its answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readHostSpot } from '@/data/operations/spots/hostSpots';
import { dayjs } from '@/data/rules/dayjs';
import { showAlert } from '@/platform/alert';
import { find } from '../../../../server/refusal';
import { modeStack, open, openApp, shown } from '../../../../tests/app';

/**
 * More than one button can bear a name, as screens beneath stay mounted and a sheet may repeat the
 * words of the row that opened it. The last match is taken as the one in front.
 */
const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);

const openEditor = async (screenName: string, more?: object) => {
  const server = await openApp('host@fennock.example');
  open('Host', {
    screen: 'SpotEdit',
    params: { screen: screenName, params: { spot: { id: '102' }, ...more } },
  });
  // This is the server's own record and not a copy, so a test can see what a request wrote and can
  // change the spot behind the app's back.
  return { ...server, spot: find(server.marketplace.spots, '102') };
};

const openDeactivation = async () => {
  press('More actions');
  fireEvent.press(await screen.findByText('Deactivate spot'));
  await screen.findByText('For how long do you want to turn off spot?');
};

const chooseDay = async () => {
  fireEvent.press(screen.getByText('MM / DD / YYYY'));
  fireEvent.press(screen.getByTestId(/rightArrow/, { includeHiddenElements: true }));
  // The 15th of next month exists in every month and lies ahead of today, one press of the arrow
  // away. From 31 January, adding a month gives the end of February, and date(15) then gives 15
  // February.
  const day = dayjs().add(1, 'month').date(15).format('YYYY-MM-DD');
  fireEvent.press(await screen.findByTestId(new RegExp(`day_${day}$`)));
  return day;
};

test('a spot is turned off until a day, and brought back', async () => {
  const { marketplace, requests, spot } = await openEditor('SpotEditDashboard');
  await screen.findByText('Active');
  await openDeactivation();
  press('Deactivate spot');
  expect(await screen.findByText('This field is required.')).toBeOnTheScreen();

  // A reason that was picked before counts no more.
  fireEvent.press(screen.getByRole('radio', { name: 'Turn off indefinitely' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Other' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Until a specific date' }));
  const day = await chooseDay();
  press('Deactivate spot');
  // The mishap has to be set before the confirm below, which is the press that sends the request.
  // It is spent by one call, so the second confirm goes through.
  marketplace.mishaps.set('turnOffSpot', 'failure');
  await screen.findByText('Confirm deactivation');
  press('Confirm deactivation');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('', expect.stringMatching(/^Something went/)));
  // The button must come back after the failure, or the host could not try again.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm deactivation' })).toBeEnabled());
  press('Confirm deactivation');
  expect(await screen.findByText(/^Inactive until/)).toBeOnTheScreen();
  expect(spot).toMatchObject({ live: false, turnBackOnAt: day });
  // The attempt that failed may be on record too, so the last request of this name is the one to
  // compare.
  const sent = requests.findLast(({ name }) => name === 'deactivateSpot');
  // toEqual overlooks keys that are undefined, but a reason left over from the earlier pick would
  // fail here.
  expect(sent?.variables).toEqual({ id: '102', turnBackOnAt: day });

  await waitFor(() => expect(shown().at(-1)).toBe('SpotEditDashboard'));
  // The answer to the update gets lost, and the host must still be told that the change is saved.
  marketplace.mishaps.set('updateSpot', 'lost answer');
  press('Reactivate spot');
  // The first press opens the sheet, and this one confirms in it.
  press('Reactivate spot');
  expect(await screen.findByText('Changes saved')).toBeOnTheScreen();
  expect(screen.getByText('Active')).toBeOnTheScreen();
});

test('a spot is turned off for good only with a reason', async () => {
  // With the banner asked for in the params, its absence at the end can be put down to the spot
  // being off.
  const { marketplace, requests } = await openEditor('SpotEditDashboard', { showLiveBanner: true });
  await screen.findByText('Active');
  await openDeactivation();
  // A day that was picked before counts no more.
  await chooseDay();
  fireEvent.press(screen.getByRole('radio', { name: 'Turn off indefinitely' }));
  press('Deactivate spot');
  expect(await screen.findByText('Please select a reason.')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('radio', { name: 'Not enough bookings' }));
  press('Deactivate spot');
  // It is off although nobody hears of it, and shows so.
  marketplace.mishaps.set('turnOffSpot', 'lost answer');
  await screen.findByText('Confirm deactivation');
  press('Confirm deactivation');
  expect(await screen.findByText('Inactive indefinitely', { includeHiddenElements: true })).toBeTruthy();
  // Hidden elements are searched as well; otherwise a banner behind something in front would go
  // unnoticed and the check would prove nothing.
  expect(screen.queryByText(/^Your spot is live/, { includeHiddenElements: true })).toBeNull();
  // The day is sent as null although one was picked, and the reason goes as its code with an empty
  // free text.
  expect(requests.findLast(({ name }) => name === 'deactivateSpot')?.variables).toEqual({
    id: '102',
    turnBackOnAt: null,
    turnOffReason: '',
    turnOffReasonPredefined: 'NOT_ENOUGH_BOOKINGS',
  });
});

test('a link opens the dashboard for the spot’s own host only', async () => {
  const { marketplace } = await openEditor('SpotEditDashboardLoader');
  await waitFor(() => expect(shown().at(-1)).toBe('SpotEditDashboard'));
  // The signed-in host has the id 2, so this finds a spot that belongs to somebody else.
  const other = marketplace.spots.find(({ hostId }) => hostId !== '2')!;
  const params = { screen: 'SpotEditDashboardLoader', params: { spot: { id: other.id } } };
  open('Host', { screen: 'SpotEdit', params });
  expect(await screen.findByText('Woof! Page not found')).toBeOnTheScreen();
  expect(screen.queryByText(other.title!)).toBeNull();
  // The host's own one stays beneath.
  expect(modeStack()).toEqual(['HostTabs', 'SpotEdit', 'SpotEdit']);
});

test('a checklist leads to its open step, and congratulates once that is done', async () => {
  const { spot } = await openEditor('SpotChecklist');
  expect(await screen.findByText('75%')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /^List your amenities/ })).toBeDisabled();
  press('Upload 10 or more photos');
  expect(await screen.findByText('6 photos added!')).toBeOnTheScreen();
  // Six photos and four copies make the ten that the step asks for. The copies get new ids so that
  // they are not taken for the photos already there.
  spot.photos.push(...spot.photos.slice(0, 4).map((photo) => ({ ...photo, id: `${photo.id}0` })));
  // The app knows nothing of a change made straight in the record until it reads the spot again,
  // and act lets React finish the updates before going back.
  await act(() => readHostSpot('102'));
  press('Back');

  expect(await screen.findByText('Congratulations!')).toBeOnTheScreen();
  expect(screen.getByText('100%', { includeHiddenElements: true })).toBeTruthy();
  press('Ok, close');
  await waitFor(() => expect(shown().at(-1)).not.toBe('SpotChecklist'));
});
