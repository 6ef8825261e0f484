/*
 * Fills the empty records with visits, calendar blocks and credits for trying the program out.
 * Days are counted from today on each spot's clock, so the data keeps its mix of past, current and
 * coming visits whenever it is loaded. Every visit goes through one helper, which prices it with
 * the same priceOf as a real booking and appends it. Spots must be loaded before, as the helper
 * looks them up.
 */
import type { Records } from '../records';
import { find } from '../refusal';
import { DAY, dayOf, HOUR } from '../time';
import { newReservation } from './newReservation';
import { priceOf } from './price';
import type { ReservationRecord } from './records';
import { clockOf, startOfSlot } from './slots';

/** A visit on a day counted from today, at an hour of the spot's clock. */
type Outline = Partial<ReservationRecord> &
  Pick<ReservationRecord, 'userId' | 'spotId'> & { day: number; hour: number; extraIds?: string[] };

const REFUNDED = { fullRefund: true };
/**
 * Replaces the default of newReservation, which would record totalDue as charged.
 */
const UNPAID = { payments: [] };

/** Guest 1 and host 2, of the spots 101 to 103, are the accounts to sign in with. */
const VISITS: Outline[] = [
  { day: 1, hour: 10, userId: '1', spotId: '101', quantity: 2, note: 'Both are shy at first.' },
  { day: 3, hour: 17.5, userId: '1', spotId: '107', length: 1.5 },
  {
    day: 9,
    hour: 9,
    userId: '1',
    spotId: '103',
    length: 2,
    guestIds: ['17'],
    extraIds: ['803'],
    discountCode: 'SPLASH4',
  },
  { day: 5, hour: 14, userId: '1', spotId: '102', status: 'waiting' },
  { day: 6, hour: 8, userId: '1', spotId: '112', status: 'requires_payment_confirmation', ...UNPAID },
  {
    day: 4,
    hour: 11,
    userId: '1',
    spotId: '101',
    status: 'cancelled_by_guest',
    note: 'We will bring a long line.',
    ...REFUNDED,
  },
  { day: -6, hour: 15, userId: '1', spotId: '103', status: 'cancelled_by_host', ...REFUNDED },
  { day: -20, hour: 12, userId: '1', spotId: '109', status: 'cancelled_by_admin', ...REFUNDED },
  { day: -33, hour: 12, userId: '1', spotId: '102', status: 'cancelled_by_timeout', ...REFUNDED },
  { day: -40, hour: 8, userId: '1', spotId: '105', status: 'failed', ...UNPAID },
  { day: 1, hour: 13, userId: '10', spotId: '101', length: 0.5 },
  { day: 2, hour: 9, userId: '11', spotId: '101', quantity: 3, roamcardType: 'bronze_new' },
  { day: 2, hour: 16, userId: '12', spotId: '102', length: 2, note: 'We may be five minutes late.' },
  { day: 7, hour: 10, userId: '14', spotId: '103', quantity: 3 },
  { day: 8, hour: 18, userId: '13', spotId: '101', status: 'cancelled_by_guest', ...REFUNDED },
];

/** Enough of the past for lists to have several pages. */
const PAST_VISITS = Array.from({ length: 26 }, (_, index): Outline => ({
  day: -2 - 3 * index,
  hour: 8 + (index % 10),
  userId: index % 3 ? '1' : String(10 + (index % 8)),
  spotId: ['101', '102', '103', '101', '107'][index % 5] ?? '101',
  length: [1, 0.5, 2, 1.5][index % 4],
  quantity: 1 + (index % 3),
}));

export const sampleBookings = ({ reservations, blocks, creditGrants, spots, now }: Records) => {
  const add = ({ day, hour, extraIds, ...outline }: Outline) => {
    // Ids follow the number of visits stored so far: 201 for the first in an empty list, then 202.
    // They stay unique only while visits are added and none is removed.
    const id = String(201 + reservations.length);
    const spot = find(spots, outline.spotId);
    // The spot's date is read as midnight UTC, so adding whole days lands on the right date even
    // where the clocks change in between. Only startOfSlot turns it into the real instant.
    const today = Date.parse(clockOf(spot, now()).date);
    const { length = 1, quantity = 1, roamcardType = null, discountCode } = outline;
    const extras = spot.extras
      .filter((extra) => extraIds?.includes(extra.id))
      .map((extra) => ({ ...extra, id: `${id}-${extra.id}`, fromId: extra.id }));
    const date = startOfSlot(spot, { date: dayOf(new Date(today + day * DAY)), time: hour, length });
    const price = priceOf(
      { price: spot.price, quantity, length, extras },
      {
        code: spot.discounts.find(({ code }) => code === discountCode)?.amount ?? 0,
        plan: roamcardType,
        hostOffersMembers: spot.offerRoamcard,
        membershipCredits: 0,
        credits: 0,
      },
    );
    // The outline comes last and overrides what was worked out, including date, status and
    // payments. A refunded visit of 20 dollars gets the payments 20 and -20. Its creation is set
    // two days before the visit or before now, whichever is earlier: a visit 20 days ago was made
    // 22 days ago, a coming one two days ago.
    reservations.push(
      newReservation({
        id,
        date: date.toISOString(),
        length,
        quantity,
        extras,
        createdAt: new Date(Math.min(now().getTime(), date.getTime()) - 2 * DAY).toISOString(),
        ...price,
        ...(outline.fullRefund && { payments: [price.totalDue, -price.totalDue] }),
        ...outline,
      }),
    );
  };

  // The order fixes the ids: from an empty list these 15 get 201 to 215 and the past ones 216 to
  // 241, so an entry put in between shifts all that follow.
  VISITS.forEach(add);
  // These lie three days apart, from 2 to 77 days ago, and 17 of the 26 belong to guest 1.
  PAST_VISITS.forEach(add);
  // Elsewhere others have been, so that spots have reviews.
  for (const spot of spots.filter(({ publishedAt, hostId }) => publishedAt && hostId !== '2')) {
    const number = Number(spot.id);
    // The id decides how many visits a spot gets, from none to four. An id of 104 gives four, 12,
    // 21, 30 and 39 days ago, by the guests 10 to 13; an id that ends in 0 or 5 gives none.
    for (let visit = 0; visit < number % 5; visit += 1) {
      add({
        day: -12 - 9 * visit,
        hour: 9 + visit,
        userId: String(10 + ((number + visit) % 8)),
        spotId: spot.id,
      });
    }
  }

  // One visit is under way and one begins soon, whatever the time.
  const halfHour = Math.floor(now().getTime() / (HOUR / 2)) * (HOUR / 2);
  // Starts are counted from the last full half hour. At 14:50 that is 14:30, so the first visit
  // runs from 14:00 to 16:00, the second from 13:30 to 15:30, and the third begins at 16:00.
  for (const [spotId, userId, hoursFromNow] of [
    ['102', '1', -0.5],
    ['103', '15', -1],
    ['109', '1', 1.5],
  ] as const) {
    // Day and hour are only there because an outline needs them; the date given here replaces the
    // one made from them.
    add({
      day: 0,
      hour: 0,
      userId,
      spotId,
      length: 2,
      date: new Date(halfHour + hoursFromNow * HOUR).toISOString(),
    });
  }

  // One to review at length: the guest has praised all other spots before.
  add({ day: -3, hour: 11, userId: '1', spotId: '119' });

  // Gives the instant of an hour on the spot's clock, so many days from today. Only the start is
  // wanted, hence the length of 0; a time of 23.75 is a quarter to midnight.
  const at = (spotId: string, day: number, time: number) => {
    const spot = find(spots, spotId);
    const date = dayOf(new Date(Date.parse(clockOf(spot, now()).date) + day * DAY));
    return startOfSlot(spot, { date, time, length: 0 }).toISOString();
  };
  // Spread before a block's own recurrentType and weekDays, since after them these empty values
  // would win. The third block keeps them all.
  const repeats = { stops: null, weekDays: [], recurrentType: null };
  blocks.push(
    {
      id: '1',
      spotId: '101',
      starts: at('101', 4, 12),
      ends: at('101', 4, 14),
      ...repeats,
      recurrentType: 'WEEKLY',
    },
    {
      id: '2',
      spotId: '102',
      starts: at('102', -7, 6),
      ends: at('102', -7, 9),
      ...repeats,
      recurrentType: 'WEEK_DAYS',
      weekDays: [1, 3],
    },
    { id: '3', spotId: '103', starts: at('103', 12, 0), ends: at('103', 12, 23.75), ...repeats },
  );
  creditGrants.push({ userId: '1', amount: 10 });
};
