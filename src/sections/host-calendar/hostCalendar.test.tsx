/*
 * Runs the host calendar inside the app against a simulated marketplace. The tests open the
 * calendar or its block form, press what a host would press, and compare the screen, the requests
 * or the marketplace's blocks with what should have come of it. Mishaps set on an operation and
 * connections cut with `cutOff` make requests fail or lose their answers, which shows how the
 * calendar copes when it can't tell what was saved. Dates are counted from today, so the tests
 * don't depend on when they run.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { refetch } from '@/data/client/refetch';
import { dayjs } from '@/data/rules/dayjs';
import { addMonths, startOfMonth, today } from '@/data/rules/days';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { finishDelays } from '@/ui/sheet/afterDelay';
import { GUEST, HOST, open, openApp, shown } from '../../../tests/app';
import { cutOff } from '../../../tests/marketplace';
import { setEndDate } from './calendarView';

const SPOT = { id: '101', timezone: 'America/Los_Angeles' };

/**
 * With an empty list the calendar isn't told of any spot and has to look them up itself.
 */
const openCalendar = (spots: readonly { id: string }[] = [SPOT]) =>
  open('Host', { screen: 'HostCalendar', params: { screen: 'HostCalendar', params: { spots } } });

/** On the last day of a month the list has one row until its end is reached. */
const reachEnd = () => act(() => setEndDate(addMonths(today(), 1)));

/**
 * Rows count from 0. The press is retried until the row is there, as pressing a missing one
 * throws.
 */
const addBlock = (row: number) => waitFor(() => fireEvent.press(screen.getAllByText('Add block')[row]!));

test('without a published spot the calendar is empty, and asks and tells nobody', async () => {
  const { requests } = await openApp(GUEST);
  // Drops the requests made while the app started, so only those that follow are judged.
  requests.length = 0;
  openCalendar([]);
  await screen.findByText('No events');
  expect(requests.map(({ name }) => name)).not.toContain('getSpotBlocks');
  expect(requests.map(({ variables }) => variables.name)).not.toContain('host_calendar_view');
});

test('a block is made once although its answer gets lost, and the host hears of the visits within', async () => {
  const { marketplace } = await openApp(HOST);
  // The reservations can't be read until `connect` is called, so the calendar has to show its
  // failure first and recover by the retry.
  const connect = cutOff('SpotReservations');
  openCalendar();
  await screen.findByText('The calendar couldn’t be loaded.');
  connect();
  fireEvent.press(screen.getByText('Try again'));
  reachEnd();

  const before = marketplace.blocks.length;
  // That of tomorrow, when two guests come.
  await addBlock(1);
  // The block is stored but the answer never arrives. The change has to be settled by finding the
  // new block among those of the spot; sending it again would leave two, which the length below
  // rules out.
  marketplace.mishaps.set('createBlock', 'lost answer');
  fireEvent.press(await screen.findByText('Add to calendar'));
  await waitFor(() => expect(shown()).toEqual(['Host', 'HostCalendar', 'HostCalendar']));
  expect(marketplace.blocks).toHaveLength(before + 1);
  expect(showAlert).not.toHaveBeenCalled();
  await screen.findByText('All day');
  await waitFor(() => {
    // Runs within the retry, since the delay before the sheet may not have begun at the first
    // attempt.
    act(finishDelays);
    expect(screen.getByText('Heads up')).toBeOnTheScreen();
  });
});

test('a host who blocks time hears nothing of cancelled visits in it', async () => {
  const { marketplace, requests } = await openApp(HOST);
  // No visit still stands, so whatever the new block covers, there is nobody to tell the host
  // about.
  marketplace.reservations.forEach((visit) => Object.assign(visit, { status: 'cancelled_by_guest' }));
  openCalendar();
  reachEnd();
  await addBlock(1);
  fireEvent.press(await screen.findByText('Add to calendar'));
  await waitFor(() => expect(requests.map(({ name }) => name)).toContain('reservationsInRange'));
  // That something is missing proves little until it had its chance: the answer gets 50 ms to be
  // handled, and the delays are finished before the screen is searched.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  act(finishDelays);
  expect(screen.queryByText('Heads up')).toBeNull();
});

test('a block that is saved after a link has led away leaves no form to save it again', async () => {
  const { marketplace } = await openApp(HOST);
  openCalendar();
  await addBlock(0);
  // Given as a function, the mishap navigates away while the request is under way and only then
  // lets it do its work, so the saving ends behind another screen.
  marketplace.mishaps.set('createBlock', (work) => {
    open('Host', { screen: 'Reservations' });
    return work();
  });
  fireEvent.press(await screen.findByText('Add to calendar'));
  await screen.findByText('Changes saved');
  expect(shown()).toContain('Reservations');
  // Going back shows what lies beneath. A form still on the stack would appear here in place of
  // the calendar.
  act(() => navigationRef.goBack());
  expect(shown()).toEqual(['Host', 'HostCalendar', 'HostCalendar']);
});

test('what was saved shows when the spots come late and the blocks can’t be read again', async () => {
  const { marketplace } = await openApp(GUEST);
  // The spot changes hands while the app is open, and the user is read again so that the app
  // learns of it.
  marketplace.spots.find(({ id }) => id === SPOT.id)!.hostId = '1';
  await act(() => refetch(['GetUser']));
  // Empties the marketplace's own list in place and keeps the visits, which are put back once the
  // first block is gone.
  const visits = marketplace.reservations.splice(0);
  const connect = cutOff('hostSpots');
  openCalendar([]);
  await screen.findByText('Your spots couldn’t be loaded.');
  connect();
  fireEvent.press(screen.getByText('Try again'));

  const block = async (day: number) => {
    await addBlock(day);
    fireEvent.press(await screen.findByText('Add to calendar'));
    await screen.findByText('All day');
  };
  await screen.findAllByText('Add block');
  reachEnd();
  // This connection isn't restored, so the blocks can't be read again: what shows after saving and
  // deleting has to come from the answers to those changes.
  cutOff('getSpotBlocks');
  await block(1);
  fireEvent.press(screen.getByText('All day'));
  fireEvent.press(await screen.findByText('Delete blocked time'));
  await screen.findByText('Yes, delete it');
  fireEvent.press(screen.getByText('Yes, delete it'));
  await waitFor(() => expect(shown().at(-1)).toBe('HostCalendar'));
  await waitFor(() => expect(screen.queryByText('All day')).toBeNull());

  // The list begins with that day now. Guests book there before it is blocked again.
  marketplace.reservations.push(...visits);
  await block(0);
  await waitFor(() => {
    act(finishDelays);
    expect(screen.getByText('Heads up')).toBeOnTheScreen();
  });
});

test('opened without the spots it tells whose it is, and keeps its place for one in another zone', async () => {
  await openApp(HOST);
  openCalendar([]);
  fireEvent.press(await screen.findByRole('tab', { name: 'Month' }));
  const monthOf = (count: number) => dayjs(addMonths(startOfMonth(today()), count));
  fireEvent.press(screen.getByText(monthOf(0).format('MMMM YYYY')));
  fireEvent.press(await screen.findByText(monthOf(2).format('MMMM')));

  fireEvent.press(await screen.findByRole('button', { name: 'Spot: Lake Travis cove with a dock' }));
  fireEvent.press(await screen.findByText('Hilltop meadow with a Sound view'));
  await screen.findByRole('button', { name: 'Spot: Hilltop meadow with a Sound view' });
  expect(screen.getByRole('tab', { name: 'Month' })).toBeSelected();
  // Both the month view and the month two ahead have to survive the switch of spot.
  expect(screen.getByText(monthOf(2).format('MMMM YYYY'))).toBeOnTheScreen();
});

// Taking a day out sends an update for the part before it and a create for the copy after it, at
// the same time. Each is refused in turn, so whichever half went through has to be undone.
test.each(['updateBlock', 'createBlock'])(
  'a day is taken out of a series as a whole: not at all when "%s" is refused',
  async (operation) => {
    const { marketplace } = await openApp(HOST);
    const series = marketplace.blocks.find(({ spotId }) => spotId === SPOT.id)!;
    // Begun a week earlier, the series has a day before the one taken out. Without that,
    // `withoutDay` would only move the start, and no copy would be created.
    const weekBefore = (time: string) => dayjs(time).subtract(1, 'week').toISOString();
    Object.assign(series, { starts: weekBefore(series.starts), ends: weekBefore(series.ends) });
    // A deep copy, so that changes to the marketplace's blocks can't reach what they are compared
    // with.
    const before = structuredClone(marketplace.blocks);
    openCalendar();
    reachEnd();
    fireEvent.press(await screen.findByText('Blocked'));
    fireEvent.press(await screen.findByText('Delete blocked time'));

    marketplace.mishaps.set(operation, 'failure');
    await screen.findByText('Delete block');
    fireEvent.press(screen.getByText('Delete block'));
    await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
    // Can be compared right after the alert, because `split` puts the halves back before it passes
    // the error on.
    expect(marketplace.blocks).toEqual(before);

    // Now the change does go through, and its lost answer is made up for by reading the blocks:
    // the copy adds one block, and no second alert appears.
    marketplace.mishaps.set(operation, 'lost answer');
    fireEvent.press(screen.getByText('Delete block'));
    await waitFor(() => expect(marketplace.blocks).toHaveLength(before.length + 1));
    await waitFor(() => expect(shown()).toEqual(['Host', 'HostCalendar', 'HostCalendar']));
    expect(showAlert).toHaveBeenCalledTimes(1);
  },
);

test.each(['Delete recurring block', 'Delete block on this day'])(
  '"%s" leaves nothing of a series that another device has removed',
  async (choice) => {
    const { marketplace } = await openApp(HOST);
    const series = marketplace.blocks.find(({ spotId }) => spotId === SPOT.id)!;
    const weekBefore = (time: string) => dayjs(time).subtract(1, 'week').toISOString();
    Object.assign(series, { starts: weekBefore(series.starts), ends: weekBefore(series.ends) });
    openCalendar();
    reachEnd();
    fireEvent.press(await screen.findByText('Blocked'));
    fireEvent.press(await screen.findByText('Delete blocked time'));
    fireEvent.press(await screen.findByRole('radio', { name: choice }));
    // Removed while the dialog is open, so the app asks to change a block that is no longer there.
    marketplace.blocks.splice(marketplace.blocks.indexOf(series), 1);
    const others = [...marketplace.blocks];
    fireEvent.press(screen.getByText('Delete block'));
    await waitFor(() => expect(shown()).toEqual(['Host', 'HostCalendar', 'HostCalendar']));
    await waitFor(() => expect(screen.queryByText('Blocked')).toBeNull());
    // For a single day the copy may have been created before the update found no block, so this
    // also proves that the copy was taken back.
    expect(marketplace.blocks).toEqual(others);
    expect(showAlert).not.toHaveBeenCalled();
  },
);

test('a block on custom days takes the week day of the chosen start, not of the day that was tapped', async () => {
  const { marketplace } = await openApp(HOST);
  // Falls on the 2nd to the 8th of next month: when the 1st is a Wednesday, so is the 8th, and its
  // week begins on Sunday the 5th. The Monday after it is thus in the same month.
  const sunday = dayjs().add(1, 'month').startOf('month').add(1, 'week').startOf('week');
  const monday = sunday.add(1, 'day');
  const day = sunday.format('YYYY-MM-DD');
  open('Host', {
    screen: 'HostCalendar',
    params: { screen: 'CalendarAddBlockController', params: { spot: SPOT, day } },
  });
  fireEvent.press(await screen.findByRole('button', { name: `From: ${sunday.format('MMM DD, YYYY')}` }));
  fireEvent.press(await screen.findByRole('button', { name: new RegExp(monday.format('dddd D MMMM')) }));

  const repeat = screen.getByRole('combobox', { name: 'Repeat this block?' });
  fireEvent.press(within(repeat).getByLabelText('Custom days'));
  act(finishDelays);
  fireEvent(await screen.findByRole('switch', { name: 'Fridays' }), 'valueChange', true);
  fireEvent.press(screen.getByText('Done'));
  fireEvent.press(screen.getByText('Add to calendar'));
  // 1 comes from the Monday chosen as start and 5 from the switch for Fridays. A 0 would be left
  // over from the Sunday that was tapped.
  await waitFor(() => expect(marketplace.blocks.at(-1)!.weekDays).toEqual([1, 5]));
});
