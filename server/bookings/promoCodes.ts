/*
 * Decides whether a promo code counts for a guest at a spot. The text is matched against the
 * spot's own codes, then the booked visits show whether it was used and whether the guest is new.
 * A code that can't be used comes back with an error and an amount of 0 instead of being thrown,
 * so callers can still show a price.
 */
import type { Context } from '../context';
import type { Records } from '../records';
import { find } from '../refusal';
import type { SpotRecord } from '../spots/records';
import { clockOf } from './slots';
import { isBooked } from './states';

const codesOf = ({ discounts, promoDiscount }: SpotRecord) =>
  promoDiscount ? [...discounts, promoDiscount] : discounts;

/** The code's record, with an error when this guest can't use it at this spot. */
export const checkPromoCode = (
  { reservations, spots, now }: Records,
  spot: SpotRecord,
  text: string,
  userId?: string,
) => {
  const code = text.trim().toUpperCase();
  const discount = codesOf(spot).find((candidate) => candidate.code.toUpperCase() === code);
  // The id keeps refused texts apart in the client's cache.
  if (!discount)
    return { id: `unknown ${code}`, code, amount: 0, error: 'This promo code isn’t valid here.' };

  // A fully refunded visit doesn't count, so it neither uses up a one-off code nor ends a guest's
  // first time.
  const booked = reservations.filter((reservation) => isBooked(reservation) && !reservation.fullRefund);
  // Another host may have a code of the same text.
  const isUsed = booked.some(
    ({ discountCode, spotId }) =>
      discountCode === discount.code && codesOf(find(spots, spotId)).some(({ id }) => id === discount.id),
  );
  // Visits to any spot count here, not only to this one. Without a userId nothing matches, so a
  // signed-out viewer passes as a first-time guest.
  const isFirstVisit = !booked.some((reservation) => reservation.userId === userId);
  const error =
    (discount.expiredAt &&
      discount.expiredAt < clockOf(spot, now()).date &&
      'This promo code has expired.') ||
    (discount.oneOff && isUsed && 'This promo code has already been used.') ||
    (discount.onlyFirstTime && !isFirstVisit && 'This promo code is for first-time guests.') ||
    null;
  // Only the first failed check is reported, in the order expired, used, first visit.
  return { ...discount, amount: error ? 0 : discount.amount, error };
};

export const discount = (
  _: unknown,
  { spotId, discountCode }: { spotId: string; discountCode: string },
  { marketplace, viewer }: Context,
) => checkPromoCode(marketplace, find(marketplace.spots, spotId, 'Spot'), discountCode, viewer?.id);
