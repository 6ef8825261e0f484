/*
 * Checks how a booking ends when the answer to `reserve` is late, lost or a refusal, using fake
 * time and a pretend server that has the visit after a set number of seconds. Each `openTab`
 * creates a submission with its own memory of phases, so tabs and reloads know of each other only
 * through the booking kept in `localStorage`. The tests advance the clock and compare what
 * `submit` settles with, what `tell` received and how often `reserve` ran.
 */
import { type BookedVisit, createBookingSubmission } from './bookingSubmission';
import { keepSentBooking } from './sentBooking';

const refusal = (message: string, path = ['reserve']) => ({ message, graphQLErrors: [{ message, path }] });
const TAKEN = refusal('Taken');
/**
 * A card error is passed on without looking for a visit, so its row in the table expects the
 * refusal even though the server has a visit from the start.
 */
const DECLINED = refusal('Your card was declined.');
/**
 * The path goes deeper than `reserve`: a detail of the answer failed, so the visit itself may well
 * have been made and is looked for.
 */
const FAULTY = refusal('No host', ['reserve', 'spot', 'host']);
const LOST = new TypeError('Network request failed');
const VISIT = { id: '7' };

const SECOND = 1000;
const NEVER = Infinity;

/** A server on which the visit is there after some seconds, and which can be reached after some. */
const openServer = ({ bookedAfter = NEVER, offlineFor = 0 } = {}) => {
  // `Date.now` is faked by the time a test calls this, so the seconds gone follow `pass` and not
  // real time.
  const start = Date.now();
  const secondsGone = () => (Date.now() - start) / SECOND;
  const tell = jest.fn();
  const findVisit = jest.fn(async (): Promise<BookedVisit | undefined> => {
    if (secondsGone() < offlineFor) throw LOST;
    return secondsGone() >= bookedAfter ? VISIT : undefined;
  });
  /** The app in a tab of its own, or after a reload. */
  const openTab = () => createBookingSubmission({ findVisit, tell });
  return { findVisit, tell, openTab };
};

const bookingOf = (userId = '1') => ({
  userId,
  spotId: '101',
  date: '2027-03-11',
  time: 10,
  name: 'Meadow',
  earlierVisitIds: [],
  sentAt: Date.now(),
});

/**
 * The async variant also lets pending promises run between timers; without that, the chained
 * lookups would not get on.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * SECOND);

beforeEach(() => {
  // A booking left over from another test would make the next `submit` clear it up and resolve to
  // nothing.
  localStorage.clear();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const NOT_BOOKED = expect.objectContaining({ message: expect.stringContaining('not charged') });

/** What `reserve` gives after some seconds. */
const failsAfter = (seconds: number, failure: unknown) => () =>
  new Promise<BookedVisit>((_, reject) => void setTimeout(() => reject(failure as Error), seconds * SECOND));
const lost = failsAfter(0, LOST);
/**
 * Fails only after 60 seconds, so rows that settle around 10 seconds show that the search starts
 * before the request itself gives up.
 */
const silence = failsAfter(60, LOST);
const refused = (failure: unknown) => failsAfter(0, failure);

// The pair of numbers is a window in seconds: with [59, 71] the booking must still be open after
// 59 seconds and be settled 12 seconds later.
test.each([
  ['lost, and the server books 9 seconds later', lost, { bookedAfter: 9 }, [9, 11], VISIT],
  ['lost, and the network is away for minutes', lost, { bookedAfter: 0, offlineFor: 200 }, [199, 211], VISIT],
  ['lost, and nothing comes', lost, {}, [59, 71], NOT_BOOKED],
  ['silence, and the visit is there', silence, { bookedAfter: 5 }, [9, 11], VISIT],
  ['silence, and nothing comes', silence, {}, [119, 131], NOT_BOOKED],
  ['a late refusal', failsAfter(20, TAKEN), {}, [19, 21], TAKEN],
  ['faulty in its details', refused(FAULTY), { bookedAfter: 0 }, [0, 1], VISIT],
  ['a refusal', refused(TAKEN), {}, [0, 1], TAKEN],
  ['a refusal of what a device has sent twice', refused(TAKEN), { bookedAfter: 0 }, [0, 1], VISIT],
  ['a refusal, and then the network is away', refused(TAKEN), { offlineFor: 5 }, [0, 1], TAKEN],
  ['a declined card', refused(DECLINED), { bookedAfter: 0 }, [0, 1], DECLINED],
] as const)('the answer is %s', async (_, answer, server, [silentFor, settledAfter], outcome) => {
  const { openTab } = openServer(server);
  const reserve = jest.fn(answer);
  const settled = jest.fn();
  // One mock takes both success and failure, so the check below covers the outcome either way and
  // that it comes once.
  openTab().submit(bookingOf(), reserve).then(settled, settled);
  if (silentFor) await pass(silentFor);
  expect(settled).not.toHaveBeenCalled();
  await pass(settledAfter - silentFor);
  expect(settled.mock.calls).toEqual([[outcome]]);
  expect(reserve).toHaveBeenCalledTimes(1);
});

test('while one booking is unclear, nothing else of that guest is sent', async () => {
  const { openTab, tell } = openServer({ bookedAfter: 30 });
  const [first, second] = [openTab(), openTab()];
  const reserve = jest.fn().mockResolvedValue({ id: '8' });
  const unclear = first.submit(bookingOf(), lost);
  await pass(5);
  expect(first.phaseOf('1')).toBe('unclear');
  expect(await first.submit(bookingOf(), reserve)).toBeUndefined();
  // Not awaited, because the second tab has no phase for this guest: it finds the kept booking in
  // storage and searches on its own until the visit appears at 30 seconds.
  const elsewhere = second.submit(bookingOf(), reserve);
  expect(await first.submit(bookingOf('2'), reserve)).toEqual({ id: '8' });

  await pass(40);
  expect(await unclear).toBe(VISIT);
  expect(await elsewhere).toBeUndefined();
  // The single call is that of guest 2; both attempts of guest 1 were dropped unsent.
  expect(reserve).toHaveBeenCalledTimes(1);
  // The first tab's caller gets the visit itself. The second tab would tell the guest only if it
  // were the one to remove the kept booking.
  expect(tell).not.toHaveBeenCalled();

  expect(await first.submit(bookingOf(), reserve)).toEqual({ id: '8' });
});

test.each([
  ['is there', { bookedAfter: 3 }, 10, VISIT],
  ['never comes', {}, 75, undefined],
])('after a reload the guest is told when the visit %s', async (_, server, seconds, visit) => {
  const { openTab, tell, findVisit } = openServer(server);
  openTab()
    .submit(bookingOf(), silence)
    .catch(() => undefined);
  // Leaves time for the booking to be written to storage, the one thing the reloaded app can go
  // by.
  await pass(1);

  const reloaded = openTab();
  // Nothing is kept for guest 2, so there is nothing to clear up and the result is false.
  expect(await reloaded.clearUp('2')).toBe(false);
  const cleared = reloaded.clearUp('1');
  await pass(seconds);
  expect(await cleared).toBe(true);
  expect(tell.mock.calls).toEqual([[expect.objectContaining({ name: 'Meadow' }), visit]]);
  expect(findVisit).toHaveBeenCalledWith(expect.objectContaining({ earlierVisitIds: [] }));
  expect(await reloaded.clearUp('1')).toBe(false);
});

test('a kept booking whose text was cut off keeps nobody from booking', async () => {
  const { openTab } = openServer({ bookedAfter: 0 });
  await keepSentBooking(bookingOf());
  // The visit is there from the start, so a readable entry would be cleared up and `submit` would
  // resolve to nothing. Getting id 8 shows that the damaged one was passed over.
  localStorage.setItem('sentBooking:1', localStorage.getItem('sentBooking:1')!.slice(0, -4));
  const reserve = jest.fn().mockResolvedValue({ id: '8' });
  expect(await openTab().submit(bookingOf(), reserve)).toEqual({ id: '8' });
});
