/*
 * Prices a visit and books it. A quote gathers the spot, extras, promo code, plan and credits into
 * one price, and booking calls that same quote, so both follow the same rules. Booking then runs
 * its checks, and only when all have passed does it store the visit and drop the saved checkout.
 */
import { type Context, signedIn } from '../context';
import { find, RefusedError } from '../refusal';
import type { SpotRecord } from '../spots/records';
import { checkedDay } from '../time';
import { payingCard } from './cards';
import { creditsOf, planOf } from './credits';
import { removeIntent } from './intents';
import { newReservation } from './newReservation';
import { priceOf } from './price';
import { checkPromoCode } from './promoCodes';
import { type Slot, startOfSlot, whyNotFree } from './slots';

/** Here every host says yes after so long. */
const HOSTS_ANSWER = 30_000;

/**
 * Nearly everything is optional because a quote is wanted before the guest has chosen it all;
 * slotFrom insists on the slot when it comes to booking.
 */
export interface VisitInput {
  spotId: string;
  pmId?: string | null;
  date?: string | null;
  /**
   * Hours on the spot's clock, with fractions: 17.5 is half past five in the afternoon.
   */
  time?: number | null;
  length?: number | null;
  quantity?: number | null;
  note?: string | null;
  discountCode?: string | null;
  createdFrom?: string | null;
  extraIds?: string[] | null;
}

const slotFrom = ({ date, time, length }: VisitInput): Slot => {
  // Time is compared with null because 0 is midnight and a valid start; a length of 0 is none.
  if (!date || time == null || !length) {
    throw new RefusedError('Please choose a date, a start time and a length.');
  }
  return { date: checkedDay(date), time, length };
};

/**
 * The result is the refusal's text, or undefined when the number is fine, so it can stand in a
 * chain of || with the other checks.
 */
export const whyTooManyDogs = ({ maximumDogsAllowed }: SpotRecord, quantity: number) =>
  quantity >= 1 && quantity <= maximumDogsAllowed
    ? undefined
    : `This spot takes 1 to ${maximumDogsAllowed} dogs in a booking.`;

/** The spot's extras as a visit keeps them, whatever becomes of the spot's own. */
export const bookExtras = ({ marketplace }: Context, { extras }: SpotRecord, ids?: string[] | null) =>
  extras
    .filter(({ id }) => ids?.includes(id))
    .map((extra) => ({ ...extra, id: marketplace.newId(), fromId: extra.id }));

/** What the visit would cost the viewer. */
export const quote = (context: Context, input: VisitInput) => {
  const { marketplace } = context;
  const { id: userId } = signedIn(context);
  const spot = find(marketplace.spots, input.spotId, 'Spot');
  const quantity = input.quantity ?? 1;
  const extras = bookExtras(context, spot, input.extraIds);
  // A code of blanks counts as no code and gives no error.
  const code = input.discountCode?.trim()
    ? checkPromoCode(marketplace, spot, input.discountCode, userId)
    : undefined;
  const roamcardType = planOf(marketplace, userId);
  // A refused code takes nothing off here, so the guest still gets a price, with the error beside
  // it in the result. Without a length the price is for one hour.
  const price = priceOf(
    { price: spot.price, quantity, length: input.length ?? 1, extras },
    {
      code: code && !code.error ? code.amount : 0,
      plan: roamcardType,
      hostOffersMembers: spot.offerRoamcard,
      ...creditsOf(marketplace, userId),
    },
  );
  return { spot, quantity, extras, code, roamcardType, price };
};

/** Nothing in here waits, so of two requests for one slot the second finds it taken. */
export const reserve = (_: unknown, input: VisitInput, context: Context) => {
  const { marketplace } = context;
  const viewer = signedIn(context);
  // This comes before the quote, so the length is known to be set and the default of one hour
  // never prices a booking.
  const slot = slotFrom(input);
  const { spot, quantity, extras, code, roamcardType, price } = quote(context, input);
  const host = find(marketplace.people, spot.hostId, 'Host');
  const refusal =
    (!spot.live && 'Spot is unavailable for booking. Please select another spot') ||
    (host.blockedUserIds.includes(viewer.id) && 'You can’t book this spot.') ||
    whyTooManyDogs(spot, quantity) ||
    whyNotFree(marketplace, spot, slot) ||
    // Without the code the visit would cost more than the guest was shown.
    code?.error;
  // The first check that fails gives the message. Nothing has been stored yet, so the saved
  // checkout is still there for another try.
  if (refusal) throw new RefusedError(refusal);
  // The result isn't used; the call matters because an error from it ends the booking before the
  // visit is stored.
  payingCard(viewer, input.pmId);

  // With instant booking the visit is confirmed at once and answeredAt stays null. Otherwise it
  // waits, and answeredAt lies 30 seconds ahead.
  const reservation = newReservation({
    id: marketplace.newId(),
    spotId: spot.id,
    userId: viewer.id,
    date: startOfSlot(spot, slot).toISOString(),
    length: slot.length,
    quantity,
    status: spot.instantBook ? 'confirmed' : 'waiting',
    answeredAt: spot.instantBook ? null : new Date(marketplace.now().getTime() + HOSTS_ANSWER).toISOString(),
    note: input.note || null,
    extras,
    discountCode: code?.code ?? null,
    roamcardType,
    createdFrom: input.createdFrom ?? null,
    createdAt: marketplace.now().toISOString(),
    ...price,
  });
  marketplace.reservations.push(reservation);
  removeIntent(context, spot.id);
  return reservation;
};
