/*
 * Runs bookings through their whole life: reserving, paying, changing, cancelling, refunding and
 * inviting. Tests call the resolvers directly, or go through GraphQL where the query itself
 * matters. openBookings gives them a marketplace without reservations or blocks, a guest, the host
 * of spot 101, and a clock they can move on. The payments list is the main evidence: a positive
 * entry is a charge, a negative one money given back.
 */
import { graphql } from 'graphql';
import { membershipResolvers } from '../memberships/resolvers';
import { find } from '../refusal';
import { Marketplace } from '../marketplace';
import { schema } from '../schema';
import { cancelReservation, refundReservation } from './cancellations';
import { editReservation } from './changes';
import { creditsOf } from './credits';
import { sumOf } from './price';
import { discount } from './promoCodes';
import { reserve, type VisitInput } from './reserve';

/** Wednesday noon at the host's spot 101, which costs 12 dollars. */
const NOW = Date.parse('2027-03-10T20:00:00Z');
const HOUR = 3_600_000;
/**
 * Ten in the morning on the spot's clock, 22 hours after NOW. The clock values in the tests below
 * count from NOW, so this visit starts at 22 and ends at 23.
 */
const VISIT = { spotId: '101', date: '2027-03-11', time: 10, length: 1 };

const openBookings = () => {
  // The marketplace reads this object whenever it asks for the time, so a test moves the clock by
  // setting hours, also after it has booked.
  const clock = { hours: 0 };
  const marketplace = new Marketplace(() => new Date(NOW + clock.hours * HOUR));
  marketplace.reservations.length = 0;
  marketplace.blocks.length = 0;
  const as = (id: string) => ({ marketplace, viewer: find(marketplace.people, id) });
  return { marketplace, clock, guest: as('1'), host: as('2') };
};

test('of two bookings of one slot that arrive together one is made, and both sides see it', async () => {
  const { marketplace, guest, host } = openBookings();
  const ask = (source: string, contextValue = guest) => graphql({ schema, source, contextValue });
  const book = 'mutation { reserve(spotId: 101, date: "2027-03-11", time: 10, length: 1) { id } }';

  // Both requests are sent before either is answered. The second must find the slot taken instead
  // of booking it again.
  const answers = await Promise.all([ask(book), ask(book)]);
  expect(answers.map(({ errors }) => errors?.[0]?.message)).toEqual([
    undefined,
    'This time is no longer available. Please select another one.',
  ]);
  const id = marketplace.reservations[0]?.id;
  expect(marketplace.reservations).toHaveLength(1);
  expect((await ask('{ reservations(status: ["upcoming"]) { id } }')).data).toEqual({
    reservations: [{ id }],
  });
  // The host gets the same reservation from the other side, together with the guest who booked it.
  expect((await ask('{ reservations(asHost: true) { id user { id } } }', host)).data).toEqual({
    reservations: [{ id, user: { id: '1' } }],
  });
});

test.each<[string, Partial<VisitInput>, string]>([
  [
    'a spot that isn’t live',
    { spotId: '110' },
    'Spot is unavailable for booking. Please select another spot',
  ],
  ['too many dogs', { quantity: 9 }, 'This spot takes 1 to 8 dogs in a booking.'],
  ['a time at night', { time: 3 }, 'The spot is closed at that time.'],
  ['a time that is over', { date: '2027-03-10' }, 'The host needs more notice for a visit at that time.'],
  ['a day that isn’t one', { date: '2027-02-31' }, '2027-02-31 is not a date.'],
  ['a code that has run out', { discountCode: 'spring10' }, 'This promo code has expired.'],
])('refuses %s', (_, input, message) => {
  const { marketplace, guest } = openBookings();
  expect(() => reserve(null, { ...VISIT, ...input }, guest)).toThrow(message);
  // A refusal has to come before anything is saved, otherwise a failed booking would hold the
  // slot.
  expect(marketplace.reservations).toHaveLength(0);
});

test('a promo code that has run out takes nothing off, so that no checkout says it was applied', () => {
  const { guest } = openBookings();
  const code = { spotId: VISIT.spotId, discountCode: 'spring10' };
  expect(discount(null, code, guest)).toMatchObject({ amount: 0, error: 'This promo code has expired.' });
});

test('asks a guest without a default card for one', () => {
  const { marketplace, guest } = openBookings();
  guest.viewer.cards = [];
  // The first membership is handed to this guest, so that the change of plan gets as far as asking
  // for a card.
  const { id } = Object.assign(marketplace.memberships[0]!, { userId: guest.viewer.id });
  const { updateMembership } = membershipResolvers.Mutation;
  for (const pay of [
    () => reserve(null, VISIT, guest),
    () => updateMembership(null, { id, roamcardType: 'gold_new' }, guest),
  ]) {
    // What counts is the stripe flag and not the wording: it marks the error as one that a payment
    // card can solve.
    expect(pay).toThrow(expect.objectContaining({ extensions: { stripe: true } }));
  }
});

test('a visit is paid with credits and card, and given back once however often it is cancelled', () => {
  const { marketplace, guest, host } = openBookings();
  const visit = reserve(null, { ...VISIT, quantity: 2 }, guest);
  // The guest's 10 in credits go first, and the card pays the 8 that are left.
  expect(visit).toMatchObject({ creditsDue: 10, totalDue: 8, payments: [8] });
  expect(creditsOf(marketplace, '1').credits).toBe(0);

  cancelReservation(null, { code: visit.id }, guest);
  cancelReservation(null, { code: visit.id }, guest);
  // The visit is cancelled already, so the host's call returns it as it is: the status still names
  // the guest, and no second refund is added.
  cancelReservation(null, { id: visit.id, details: 'Rain' }, host);
  expect(visit).toMatchObject({ status: 'cancelled_by_guest', fullRefund: true, payments: [8, -8] });
  // The credits return without an entry of their own, because the balance leaves out what refunded
  // visits took.
  expect(creditsOf(marketplace, '1').credits).toBe(10);
});

test('a guest can’t cancel shortly before the visit; the host can refund it after', () => {
  const { clock, guest, host } = openBookings();
  const visit = reserve(null, VISIT, guest);
  // An hour and a half before the start, which is less than the 2 hours of notice.
  clock.hours = 20.5;
  expect(() => cancelReservation(null, { code: visit.id }, guest)).toThrow('until 2 hours before it starts');
  // Twelve minutes after the end. A change would be allowed until 23.5, so the refusal below comes
  // from the refund and not from the hour.
  clock.hours = 23.2;
  refundReservation(null, { id: visit.id }, host);
  // The second call finds the visit refunded and adds no payment.
  refundReservation(null, { id: visit.id }, host);
  expect(() => editReservation(null, { id: visit.id, length: 0.5 }, guest)).toThrow('cannot be modified');
  // A refund after the visit leaves the status alone, unlike a cancellation. The price of 12 less
  // 10 in credits makes the 2 that go back.
  expect(visit).toMatchObject({ status: 'confirmed', fullRefund: true, payments: [2, -2] });
});

test('a code for one use pays for one visit, also while the host hasn’t answered', () => {
  const { marketplace, guest } = openBookings();
  const code = { id: '1', code: 'ONCE', amount: 5, expiredAt: null, oneOff: true, onlyFirstTime: false };
  // The code is stored in capitals and typed in small letters below, so it also has to match
  // regardless of case.
  find(marketplace.spots, '102').discounts.push(code);
  find(marketplace.spots, '105').discounts.push({ ...code, id: '2' });
  const book = (spotId: string, date: string) =>
    reserve(null, { ...VISIT, spotId, date, discountCode: 'once' }, guest);

  expect(book('102', '2027-03-12')).toMatchObject({ status: 'waiting', discountDue: 5 });
  // The first visit is still waiting for its host, and already counts as the one use.
  expect(() => book('102', '2027-03-13')).toThrow('already been used');
  // Another host's code of the same text.
  expect(book('105', '2027-03-13')).toMatchObject({ discountDue: 5 });
});

test('a change charges or gives back the difference, once', () => {
  const { clock, guest } = openBookings();
  const visit = reserve(null, { ...VISIT, extraIds: ['801'] }, guest);
  const change = (input: Omit<Parameters<typeof editReservation>[1], 'id'>) =>
    editReservation(null, { id: visit.id, ...input }, guest);
  // 12 for the hour and 3 for the extra, less 10 in credits.
  expect(visit.payments).toEqual([5]);

  change({ length: 2, quantity: 2, newExtraIds: ['802'] });
  // The same again, as after a lost answer.
  change({ length: 2, quantity: 2, newExtraIds: ['802'] });
  // This drops the length to an hour and removes both extras, but keeps the two dogs. The new
  // total is 8, and 33.5 was paid, so 25.5 goes back.
  change({ time: 14, length: 1, existedExtraIds: [] });
  expect(visit).toMatchObject({ date: '2027-03-11T22:00:00.000Z', extras: [], payments: [5, 28.5, -25.5] });
  // The rule that each change has to keep: charges less refunds equal what the visit costs now.
  expect(sumOf(visit.payments)).toBe(visit.totalDue);

  // One in the afternoon, an hour before the visit that now starts at 2 pm. Moving it is too late,
  // but making it longer is not: the total goes from 8 to 17, hence the charge of 9.
  clock.hours = 25;
  expect(() => change({ time: 16 })).toThrow('up to 2 hours before it starts');
  change({ length: 1.5 });
  expect(visit.payments.at(-1)).toBe(9);
});

test('credits that came after the booking pay for what is added, and give no money back', () => {
  const { marketplace, guest } = openBookings();
  marketplace.creditGrants.length = 0;
  const visit = reserve(null, VISIT, guest);
  marketplace.creditGrants.push({ userId: '1', amount: 10 });
  // A change that costs nothing must not swap the 12 paid by card for the new credits.
  editReservation(null, { id: visit.id, note: 'We bring a ball.' }, guest);
  expect(visit).toMatchObject({ payments: [12], creditsDue: 0 });
  editReservation(null, { id: visit.id, length: 2 }, guest);
  // Two hours cost 24. With 12 paid, 12 are added: 10 come from the credits and 2 from the card.
  expect(visit).toMatchObject({ payments: [12, 2], creditsDue: 10 });
});

test.each([
  ['cancelled', 'cancelled_by_guest', 0],
  ['over for more than half an hour', 'confirmed', 23.6],
])('a visit that is %s has no price for a change, and takes none', async (_, status, hours) => {
  const { marketplace, clock, guest } = openBookings();
  // The status is set by hand, without a refund, so that the payments stay at 2 and any further
  // entry would show.
  const visit = Object.assign(reserve(null, VISIT, guest), { status });
  // The visit ends at 23 and takes changes until 23.5, so 23.6 is just too late.
  clock.hours = hours;
  for (const change of [
    `tryReserve(id: ${visit.id}, spotId: 101, length: 2) { totalDue }`,
    `editReservation(id: ${visit.id}, length: 2) { id }`,
  ]) {
    const { errors } = await graphql({ schema, source: `mutation { ${change} }`, contextValue: guest });
    expect(errors?.[0]?.message).toBe('This visit cannot be modified.');
  }
  expect(marketplace.reservations).toMatchObject([{ length: 1, payments: [2] }]);
});

test('a visit under way can be made longer, also at night, but not moved, shortened or left without an extra', () => {
  const { clock, guest } = openBookings();
  const visit = reserve(null, { ...VISIT, extraIds: ['801'] }, guest);
  const change = (input: Omit<Parameters<typeof editReservation>[1], 'id'>) =>
    editReservation(null, { id: visit.id, ...input }, guest);
  // Begun at 11 pm on the spot's clock.
  visit.date = '2027-03-11T07:00:00.000Z';
  // Half an hour into the visit. Two hours make it end at one in the morning, far outside the
  // opening hours.
  clock.hours = 11.5;
  expect(change({ length: 2 })).toMatchObject({ length: 2, date: visit.date });
  // The visit is now two hours long, so a length of 1 shortens it. An empty list of extras gives
  // up the one that was booked.
  for (const input of [{ time: 10 }, { length: 1 }, { existedExtraIds: [] }]) {
    expect(() => change(input)).toThrow('up to 2 hours before it starts');
  }
});

test('who opened the invitation with its secret may join, once; nobody else may', async () => {
  const { marketplace, guest } = openBookings();
  const { id, code, guestSecret } = reserve(null, VISIT, guest);
  const ask = async (source: string) => {
    // Each request has a context of its own, so what opening the invitation allows must be
    // remembered outside of it.
    const contextValue = { marketplace, viewer: find(marketplace.people, '17') };
    const { data, errors } = await graphql({ schema, source, contextValue });
    return errors?.[0]?.message ?? Object.values(data!)[0];
  };
  const accept = () => ask(`mutation { acceptInvite(id: ${id}) { guests { id } } }`);
  const open = (secret: string) => ask(`{ reservation(code: "${code}", guestSecret: "${secret}") { id } }`);

  // The calls run in this order: a wrong secret in between must not open the way for the second
  // attempt. The answer is the same each time and doesn't tell that the visit exists.
  expect([await accept(), await open('guessed'), await accept()]).toEqual(
    Array(3).fill('Reservation not found'),
  );
  expect(await open(guestSecret)).toEqual({ id });
  const joined = { guests: [{ id: '1' }, { id: '17' }] };
  // Accepting again gives the same two guests and doesn't list the new one twice.
  expect([await accept(), await accept()]).toEqual([joined, joined]);
});
