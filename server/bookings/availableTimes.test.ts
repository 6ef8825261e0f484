/*
 * Checks which start times, lengths and days a spot offers while the clock stands still at one
 * moment. Tests start from a calendar without reservations or blocks, add their own, and ask
 * through timesOf, which fills in spot 101 and one hour unless told otherwise. Blocks are written
 * in UTC, the expected hours by the spot's clock.
 */
import { find } from '../refusal';
import { Marketplace } from '../marketplace';
import { availableTimes } from './availableTimes';
import { reserve } from './reserve';

/** Wednesday noon at the spot 101 in Los Angeles, 2 pm at the spot 103 in Chicago. */
const NOW = '2027-03-10T20:00:00Z';
const ONE_BLOCK = { id: '1', spotId: '101', stops: null, weekDays: [], recurrentType: null };

const openCalendar = () => {
  const marketplace = new Marketplace(() => new Date(NOW));
  marketplace.reservations.length = 0;
  marketplace.blocks.length = 0;
  const context = { marketplace, viewer: find(marketplace.people, '1') };
  const timesOf = (request: Partial<Parameters<typeof availableTimes>[1]>) =>
    availableTimes(null, { spotId: '101', length: 1, ...request }, context);
  return { marketplace, context, timesOf };
};

/**
 * Both bounds stay, since a visit may end or begin right at the edge: 10.5 to 13.5 drops 11 to 13.
 */
const without = (times: number[], from: number, to: number) =>
  times.filter((time) => time <= from || time >= to);

test('leaves out what is booked, with half an hour around it, and what the host blocked', () => {
  const { marketplace, context, timesOf } = openCalendar();
  const date = '2027-03-11';
  const { times: all } = timesOf({ date });
  expect([all[0], all.at(-1)]).toEqual([6, 21]);

  const { id } = reserve(null, { spotId: '101', date, time: 12, length: 1 }, context);
  marketplace.blocks.push({ ...ONE_BLOCK, starts: '2027-03-11T23:00:00Z', ends: '2027-03-12T01:00:00Z' });
  const { times } = timesOf({ date });
  // An hour from 10.5 ends at 11.5, half an hour before the visit. The block from 15 to 17 has no
  // such margin, so 14 still fits.
  expect(times).toEqual(without(without(all, 10.5, 13.5), 14, 17));

  // A booked visit doesn't stand in its own way.
  const change = timesOf({ date, time: 12, reservationId: id });
  expect(change.times).toContain(12);
  // Three hours from 12 end at 15, just as the block begins.
  expect(change.lengths).toEqual([0.5, 1, 1.5, 2, 2.5, 3]);
});

test.each([
  ['101', 12],
  ['103', 18],
])(
  'offers today at spot %s what lies ahead on its own clock, with the notice it asks for',
  (spotId, first) => {
    const { timesOf } = openCalendar();
    expect(timesOf({ spotId, date: '2027-03-10' }).times[0]).toBe(first);
  },
);

test('a block repeats by the spot’s clock, also after the clocks change, until it stops', () => {
  const { marketplace, timesOf } = openCalendar();
  marketplace.blocks.push({
    ...ONE_BLOCK,
    starts: '2027-03-11T14:00:00Z', // 6 am to 8 pm
    ends: '2027-03-12T04:00:00Z',
    stops: '2027-03-21T06:59:59.999Z',
    recurrentType: 'WEEK_DAYS',
    weekDays: [4, 6],
  });
  const lengthOf = (date: string) => timesOf({ date }).times.length;
  // Summer time has begun by this Thursday. Repeated in UTC, the block would run from 7 to 21 and
  // leave 6 free.
  expect(timesOf({ date: '2027-03-18' }).times).toEqual([20, 20.5, 21]);
  // Friday isn't among the weekdays, Saturday is, and the last Thursday comes after the stop.
  expect([lengthOf('2027-03-19'), lengthOf('2027-03-20'), lengthOf('2027-03-25')]).toEqual([31, 3, 31]);
});

test('names the days that have nothing to offer', () => {
  const { marketplace, timesOf } = openCalendar();
  marketplace.blocks.push({ ...ONE_BLOCK, starts: '2027-03-13T08:00:00Z', ends: '2027-03-14T07:59:59Z' });
  expect(timesOf({ date: '2027-03-12', period: 'WEEKLY' }).unavailableDates).toEqual([
    '2027-03-06',
    '2027-03-07',
    '2027-03-08',
    '2027-03-09',
    '2027-03-13',
  ]);
});
