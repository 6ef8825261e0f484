/*
 * Works a guest's credits out anew at each call, by replaying the visits against what the
 * memberships granted; the remainders live only in copies made here.
 */
import { sumOf } from '../bookings/price';
import type { Records } from '../records';
import { membershipsOf } from './billing';

/** What is left of a guest's membership credits. A visit takes those that run out first; a refunded one none. */
export const membershipCredits = (marketplace: Records, userId: string) => {
  const all = membershipsOf(marketplace, userId)
    .flatMap(({ credits }) => credits)
    .map((credits) => ({ ...credits, left: credits.amount }))
    .sort((one, other) => one.expiresAt.localeCompare(other.expiresAt));
  const visits = marketplace.reservations
    .filter((reservation) => reservation.userId === userId && !reservation.fullRefund)
    .sort((one, other) => one.createdAt.localeCompare(other.createdAt));
  for (const { createdAt, roamcardCreditsDue } of visits) {
    let due = roamcardCreditsDue;
    // With 10 due and 4 left in the earliest grant, the visit takes these 4 and then 6 from the
    // next.
    for (const credits of all.filter(({ expiresAt }) => expiresAt > createdAt)) {
      const taken = Math.min(due, credits.left);
      credits.left -= taken;
      due -= taken;
    }
  }
  // Expired grants drop out only now, because earlier visits had to use them up first.
  const now = marketplace.now().toISOString();
  return sumOf(all.filter(({ expiresAt }) => expiresAt > now).map(({ left }) => left));
};
