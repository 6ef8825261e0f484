/*
 * Drives the whole app against an in-memory server and checks what a change does to the visit and
 * its payments. `openChange` sets up visit 201, opens its page and then the form; the tests choose
 * options, wait for the total and press "Save". They alter the server's records directly to play
 * what happens elsewhere, and use `mishaps` to make a request fail or to act while it is under
 * way. The `payments` list shows the result: one entry for each charge, negative for a refund.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { dayjs } from '@/data/rules/dayjs';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { payments } from '@/platform/payments';
import { clockOf, startOfSlot } from '../../../../server/bookings/slots';
import { find, RefusedError } from '../../../../server/refusal';
import { GUEST, open, openApp, shown } from '../../../../tests/app';

/**
 * In milliseconds, as `Date.now()` counts.
 */
const HOUR = 3_600_000;

type Server = Awaited<ReturnType<typeof openApp>>;

/**
 * Passes nothing but the id, as a link would, so the loader has to fetch the visit itself.
 */
const openForm = () =>
  open('ReservationModify', { screen: 'ModifyBooking', params: { reservation: { id: '201' } } });

/** Opens an hour's visit of one dog, for which the guest has paid 12 dollars, and the page that changes it. */
const openChange = async (arrange: (server: Server) => unknown = () => undefined) => {
  const server = await openApp(GUEST);
  const { marketplace, requests } = server;
  // Credits and blocked times would alter the totals and the options, so the tests start with none
  // and add what they need.
  marketplace.creditGrants.length = 0;
  marketplace.blocks.length = 0;
  const visit = find(marketplace.reservations, '201');
  // At ten in the morning, by the spot's clock.
  Object.assign(visit, { quantity: 1, totalDue: 12, payments: [12] });
  // Runs after the defaults, so that a test can overrule them, and before the pages open, so that
  // they read the arranged records from the start.
  await arrange(server);
  open('GuestReservation', { reservation: { id: visit.id } });
  openForm();
  await screen.findByLabelText('Total');
  // `sent` filters the live list of requests at each call, so it also counts those made after this
  // return.
  return { ...server, visit, sent: (name: string) => requests.filter((request) => request.name === name) };
};

/**
 * The button is there before it can be used, as it stays disabled during loading. A press at that
 * time would do nothing, hence the wait.
 */
const ready = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button).toBeEnabled());
  return button;
};

const choose = (field: string, option: string) =>
  fireEvent.press(within(screen.getByLabelText(field)).getByRole('option', { name: option }));

/**
 * Waiting for the total also waits for the preview, which answers some time after a choice.
 */
const total = (text: string) => waitFor(() => expect(screen.getByLabelText('Total')).toHaveTextContent(text));

/** Of the month calendar, whose arrows a phone's screen reader doesn't need. */
const turnTo = (month: string) =>
  fireEvent.press(screen.getByLabelText(month, { includeHiddenElements: true }));

/**
 * Compares the whole stack of pages, so it also fails when the change page, or the page that led
 * to it, is left behind.
 */
const isBackAtVisit = () => waitFor(() => expect(shown()).toEqual(['Guest', 'GuestReservation']));

// One dog costs 12 dollars and three cost 24, so 12 are still due and the payments end as 12 and
// 12.
test('two presses save a change once, for the difference shown', async () => {
  const { visit, sent } = await openChange();
  await ready('Save');
  choose('Dogs', '3 dogs');
  await total('$12');
  const save = await ready('Save');
  // Both presses share one `act`, so the page isn't rendered in between and the second press can't
  // be stopped by a disabled button.
  act(() => {
    fireEvent.press(save);
    fireEvent.press(save);
  });
  await isBackAtVisit();
  expect(sent('editReservation')).toHaveLength(1);
  expect(visit).toMatchObject({ quantity: 3, payments: [12, 12] });
});

test('a change never undoes another one that was made elsewhere meanwhile', async () => {
  const { visit } = await openChange();
  await ready('Save');
  // Plays a change from another device: two more dogs, already paid for, while the open page still
  // counts one.
  Object.assign(visit, { quantity: 3, totalDue: 24, payments: [12, 12] });
  // The page asks for one dog and two hours. Saving that would undo the two added dogs, so it must
  // be refused. In the second round the page knows of three dogs, and two hours cost 24 more than
  // the 24 paid.
  choose('Duration', '2 hours');
  await total('$0');
  fireEvent.press(await ready('Save'));
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('Please check your visit', expect.stringContaining('elsewhere')),
  );
  expect(visit).toMatchObject({ quantity: 3, length: 1, payments: [12, 12] });

  await ready('Save');
  choose('Duration', '2 hours');
  await total('$24');
  fireEvent.press(await ready('Save'));
  await isBackAtVisit();
  expect(visit).toMatchObject({ quantity: 3, length: 2, payments: [12, 12, 24] });
});

test('an extra that the host takes away before "Save" is named, and the visit stays as it was', async () => {
  const { marketplace, visit } = await openChange();
  const spot = find(marketplace.spots, '101');
  const [extra] = spot.extras;
  await ready('Save');
  fireEvent.press(screen.getByText('Extras'));
  fireEvent.press(screen.getByRole('checkbox', { name: extra!.title }));
  await total(`$${extra!.price}`);
  choose('Dogs', '3 dogs');
  await total(`$${extra!.price + 12}`);
  // Removed only after the total with the extra was shown, so that the save is what finds it
  // missing. Afterwards the total falls back to the 12 dollars for the two added dogs, and the
  // next save goes through without the extra.
  spot.extras = [];
  fireEvent.press(await ready('Save'));
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(expect.any(String), expect.stringContaining(extra!.title)),
  );
  expect(visit.payments).toEqual([12]);
  await total('$12');
  fireEvent.press(await ready('Save'));
  await isBackAtVisit();
  expect(visit).toMatchObject({ quantity: 3, payments: [12, 12], extras: [] });
});

test('after a failed preview nothing is saved at a price that the page never showed', async () => {
  const { marketplace, visit } = await openChange();
  await ready('Save');
  // Makes the preview for the next choice fail, which leaves the page without a price for 30
  // minutes.
  marketplace.mishaps.set('tryReserve', 'failure');
  choose('Duration', '30 minutes');
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  // The first press only brings up the price of $-3 and an alert; nothing is paid back yet. The
  // second press accepts what is now shown, and the refund of 3 joins the payments.
  fireEvent.press(await ready('Save'));
  await total('$-3');
  expect(showAlert).toHaveBeenLastCalledWith(
    'Please check the total',
    expect.stringContaining('get back $3'),
  );
  expect(visit.payments).toEqual([12]);

  fireEvent.press(await ready('Save'));
  await isBackAtVisit();
  expect(visit.payments).toEqual([12, -3]);
});

test('a visit that the host cancels meanwhile shows so, after a refusal and when the app comes back', async () => {
  // The spy has to be in place before the app opens, or the listeners added at the start would be
  // missing from its calls.
  const changesOfApp = jest.spyOn(AppState, 'addEventListener');
  const { visit } = await openChange();
  await ready('Save');
  visit.status = 'cancelled_by_host';
  choose('Dogs', '3 dogs');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', 'This visit cannot be modified.'));
  act(() => navigationRef.goBack());
  expect(await screen.findByText(/canceled by host/i)).toBeVisible();

  visit.status = 'confirmed';
  // Calls each recorded listener as if the app came back to the front. The status was set back
  // just before, so the notice can only vanish if the visit is read again.
  act(() => changesOfApp.mock.calls.forEach(([, listen]) => listen('active')));
  await waitFor(() => expect(screen.queryByText(/canceled by host/i)).toBeNull());
});

test('a guest without a card pays by the sheet, and changes nothing when they close it', async () => {
  const { visit } = await openChange(({ marketplace }) =>
    Object.assign(marketplace.people[0]!, { cards: [] }),
  );
  await ready('Save');
  choose('Dogs', '2 dogs');
  await total('$6');
  // Holds for one call: the sheet is closed without paying. The next press meets the usual mock,
  // and the single added payment of 6 shows that the first attempt charged nothing.
  jest.mocked(payments.presentCardSheet).mockImplementationOnce(async ({ buttonLabel }) => {
    expect(buttonLabel).toBe('Pay $6');
    return false;
  });
  fireEvent.press(await ready('Continue to payment'));
  await waitFor(() => expect(payments.presentCardSheet).toHaveBeenCalled());
  fireEvent.press(await ready('Continue to payment'));
  await isBackAtVisit();
  expect(visit).toMatchObject({ quantity: 2, payments: [12, 6] });
});

test('nobody changes a visit again before they know what became of the last change', async () => {
  const { marketplace, visit } = await openChange();
  // Runs while the save is still waiting for its answer: the guest leaves, opens the form again
  // and finds the notice. Only then does the server refuse, after which the form can be used
  // again.
  marketplace.mishaps.set('editReservation', async () => {
    act(() => navigationRef.goBack());
    openForm();
    await screen.findByText(/whether your last change was saved/);
    throw new RefusedError('This time is no longer available.');
  });
  fireEvent.press(await ready('Save'));
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('Your visit was not changed', expect.any(String)),
  );
  await ready('Save');
  expect(visit.payments).toEqual([12]);
});

test('a visit can’t be cancelled on the page that led to its change until that has an answer, nor after a success', async () => {
  const { marketplace, visit } = await openChange();
  act(() => navigationRef.goBack());
  // Reaches the form by way of the cancel page, so that this page lies beneath it during the save.
  const change = async (dogs: string, due: string) => {
    open('CancelReservation', { reservation: { id: visit.id } });
    fireEvent.press(await ready('Reschedule visit'));
    await ready('Save');
    choose('Dogs', dogs);
    await total(due);
  };
  await change('3 dogs', '$12');
  // Looks at the cancel page before the server does its work, then lets the change succeed through
  // `work`.
  marketplace.mishaps.set('editReservation', async (work) => {
    act(() => navigationRef.goBack());
    await screen.findByText(/whether your last change was saved/);
    expect(screen.getByRole('button', { name: 'Cancel visit' })).toBeDisabled();
    return work();
  });
  fireEvent.press(await ready('Save'));
  await isBackAtVisit();
  // The step from three dogs to four costs 6 more, measured against the visit as just changed.
  await change('4 dogs', '$6');
  fireEvent.press(await ready('Save'));
  await isBackAtVisit();
  expect(visit).toMatchObject({ quantity: 4, status: 'confirmed' });
});

test('a guest whose session has ended pays nothing, and hears of it from the sign-in alone', async () => {
  const { session, visit } = await openChange();
  await ready('Save');
  choose('Dogs', '3 dogs');
  await total('$12');
  const save = await ready('Save');
  // Ends the session after the price was shown, so the save itself is what runs into it. The
  // button becoming enabled again shows that the attempt is over before the missing alert is
  // checked.
  session.email = undefined;
  fireEvent.press(save);
  await waitFor(() => expect(shown()).toEqual(['SignIn']));
  await waitFor(() => expect(save).toBeEnabled());
  expect(showAlert).not.toHaveBeenCalled();
  expect(visit.payments).toEqual([12]);
});

test('an hour before the start a visit can only grow', async () => {
  await openChange(({ marketplace }) => {
    const visit = find(marketplace.reservations, '203');
    // Rounds up to the next half hour and adds one: at 10:10 the start is 11:30, at 10:30 it is
    // 11:30 too. It is thus at least an hour away, and less than an hour and a half.
    const start = Math.ceil(Date.now() / (HOUR / 2)) * (HOUR / 2) + HOUR;
    Object.assign(find(marketplace.reservations, '201'), {
      spotId: visit.spotId,
      extras: visit.extras,
      length: 1,
      date: new Date(start).toISOString(),
    });
  });
  await ready('Save');
  // The visit lasts an hour, so 30 minutes would shorten it and is not offered. The booked extra
  // can't be unticked either, and a press on it gives the reason.
  expect(screen.queryByRole('option', { name: '30 minutes' })).toBeNull();
  expect(screen.getByRole('button', { name: / - / })).toBeDisabled();
  fireEvent.press(screen.getByText('Extras'));
  expect(screen.getByRole('checkbox', { name: 'Paddle board' })).toBeDisabled();
  fireEvent.press(screen.getByText('Paddle board'));
  expect(await screen.findByText('This field is no longer editable.')).toBeOnTheScreen();
});

test('another day offers its own start times, and a full one none', async () => {
  // A month ahead, so that all its days lie in the future whatever day the tests run on.
  const month = dayjs().add(1, 'month').startOf('month');
  const {
    marketplace: { spots },
    visit,
  } = await openChange(({ marketplace }) => {
    const spot = Object.assign(find(marketplace.spots, '101'), { availabilityWindow: 0 });
    // Days beyond the month's end run on into the next: `at(32, 0)` falls early in the month
    // after. The third block, up to day 90, therefore covers the 16th of that next month.
    const at = (day: number, time: number) =>
      startOfSlot(spot, { date: month.date(day).format('YYYY-MM-DD'), time, length: 1 }).toISOString();
    find(marketplace.reservations, '201').date = at(15, 10);
    const block = { spotId: '101', stops: null, weekDays: [], recurrentType: null };
    marketplace.blocks.push(
      { ...block, id: '1', starts: at(16, 8), ends: at(16, 12) },
      { ...block, id: '2', starts: at(18, 0), ends: at(19, 0) },
      { ...block, id: '3', starts: at(32, 0), ends: at(90, 0) },
    );
  });
  await ready('Save');
  fireEvent.press(screen.getByRole('button', { name: / - / }));
  await ready('Apply');

  // The 16th of the later month is full and leaves nothing to apply.
  turnTo('Next month');
  fireEvent.press(screen.getByText('16'));
  await screen.findByText('No options available');
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();

  turnTo('Previous month');
  // The 18th is blocked all day, so the press is ignored and the page still shows the full day
  // chosen before.
  fireEvent.press(screen.getByText('18'));
  expect(screen.getByText('No options available')).toBeTruthy();
  // On this 16th only 8 to 12 is blocked. The visit's own start at 10 is taken, and the choice
  // moves to 6:00, the time the saved visit has in the end.
  fireEvent.press(screen.getByText('16'));
  await screen.findByText('6:00 am');
  fireEvent.press(await ready('Apply'));
  fireEvent.press(await ready('Save'));
  await isBackAtVisit();
  expect(clockOf(find(spots, '101'), new Date(visit.date))).toEqual({
    date: month.date(16).format('YYYY-MM-DD'),
    time: 6,
  });
});
