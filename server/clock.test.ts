/*
 * Sends GraphQL requests to a marketplace whose time the tests move by hand, to check what the
 * passing of days brings: spots that open again, requests for visits that are answered or run out,
 * and monthly payouts. Each test opens its own marketplace, sets clock.days and asks again. Some
 * also read or rewrite the records directly, to prepare a case or to see what a request left
 * behind.
 */
import { graphql } from 'graphql';
import { find } from './refusal';
import { Marketplace } from './marketplace';
import { schema } from './schema';
import { DAY } from './time';

/**
 * The days in the tests count from here: 2.4 days later it is 05:36 UTC on March 13, and 2.5 days
 * later 08:00.
 */
const START = Date.parse('2027-03-10T20:00:00Z');

const open = () => {
  const clock = { days: 0 };
  // The marketplace calls this function whenever it needs the time, so a changed clock.days counts
  // at once, without a new marketplace.
  const marketplace = new Marketplace(() => new Date(START + clock.days * DAY));
  const ask = async (viewerId: string, source: string) => {
    // The viewer is looked up for each request, so one test can ask as guest and as host in turn.
    const contextValue = { marketplace, viewer: find(marketplace.people, viewerId) };
    return (await graphql({ schema, source, contextValue })).data as Record<string, unknown>;
  };
  return { clock, marketplace, ask };
};

test('a spot that is turned off until a day is live again from that day, by its own clock', async () => {
  const { clock, ask } = open();
  await ask('2', 'mutation { turnOffSpot(id: 101, turnBackOnAt: "2027-03-13") { id } }');
  const isLive = async () => (await ask('1', '{ spot(id: 101) { live } }')).spot;
  // Still the evening before, on the spot's clock.
  clock.days = 2.4;
  expect(await isLive()).toEqual({ live: false });
  // The spot's midnight has to fall after 05:36 and no later than 08:00 UTC for both expectations
  // to hold.
  clock.days = 2.5;
  expect(await isLive()).toEqual({ live: true });
});

test('a host who is asked for a visit soon says yes; one who never answered loses it, and the guest is paid back', async () => {
  const { clock, marketplace, ask } = open();
  await ask('1', 'mutation { reserve(spotId: 102, date: "2027-03-12", time: 10, length: 1) { id } }');
  // A new reservation is expected at the end of the list.
  const visit = marketplace.reservations.at(-1)!;
  expect(visit.status).toBe('waiting');
  // About 86 seconds later, which has to be past the visit's answeredAt.
  clock.days = 0.001;
  expect(await ask('1', `{ reservation(code: "${visit.id}") { status } }`)).toEqual({
    reservation: { status: 'confirmed' },
  });
  clock.days = 6;
  expect(await ask('1', '{ reservation(code: "204") { status fullRefund } }')).toEqual({
    reservation: { status: 'cancelled_by_timeout', fullRefund: true },
  });
  // The payment stays and the refund is added as its negative, so that the two sum to zero.
  expect(find(marketplace.reservations, '204').payments).toEqual([15, -15]);
});

test('payouts never change; what is refunded later lowers the next one', async () => {
  const { clock, marketplace, ask } = open();
  const payouts = async () => {
    const { me } = await ask('2', '{ me { payouts { collection { success payout } } } }');
    return (me as { payouts: { collection: object[] } }).payouts.collection;
  };
  const visit = find(marketplace.reservations, '221');
  // 12 dollars less the fees bring 9.24; the other visit as much for each hour.
  Object.assign(visit, { date: '2027-02-20T18:00:00Z', length: 1, quantity: 1 });
  const next = { ...visit, id: 'next', date: '2027-03-20T18:00:00Z', length: 3 };
  // Only these two visits are left, and no payouts, so nothing else enters the sums.
  marketplace.reservations.splice(0, Infinity, visit, next);
  marketplace.payouts.length = 0;

  const first = { success: true, payout: 9.24 };
  expect(await payouts()).toEqual([first]);
  await ask('2', 'mutation { refundReservation(id: 221) { id } }');
  expect(await payouts()).toEqual([first]);
  // It is April 1, eight hours after the payday at noon UTC, so the transfer is still under way
  // and success is null. Three hours bring 27.72; less the 9.24 that was paid for the refunded
  // visit, 18.48 remain.
  clock.days = 22;
  expect(await payouts()).toEqual([{ success: null, payout: 18.48 }, first]);
});
