/*
 * Works out a host's figures from the reservations on each call: total earnings, those of a period
 * and a payout for each past month. All of them start from earnedVisits, which keeps the paid
 * visits to the host's spots that have begun; earnings adds them up and payouts groups them by
 * month. The host's bank account and identity check are answered here as well.
 */
import { randomUUID } from 'node:crypto';
import { earningsOf, sumOf } from '../bookings/price';
import type { ReservationRecord } from '../bookings/records';
import { clockOf } from '../bookings/slots';
import { isPaidVisit, startOf } from '../bookings/states';
import { pageOf } from '../page';
import type { PersonRecord } from '../people/records';
import { find } from '../refusal';
import type { Context } from '../schema';
import { signedIn } from '../viewer';

/** What each visit to the host's spots brought, with the day on the spot's calendar. */
const earnedVisits = ({ id: hostId }: PersonRecord, { marketplace }: Context) => {
  const spotOf = ({ spotId }: ReservationRecord) => find(marketplace.spots, spotId);
  return marketplace.reservations
    .filter(
      (reservation) =>
        spotOf(reservation).hostId === hostId &&
        isPaidVisit(reservation) &&
        startOf(reservation) <= marketplace.now(),
    )
    .map((reservation) => ({
      date: clockOf(spotOf(reservation), startOf(reservation)).date,
      amount: earningsOf(reservation).netToHost,
    }));
};

/**
 * Both days count as part of the period, and a missing one leaves that side open. They are
 * compared as text, which follows the calendar only if they are written year first like the
 * visits' dates.
 */
interface Period {
  from?: string | null;
  to?: string | null;
  /** Payments for memberships of a single spot, which nobody holds any more. */
  fromMembers?: boolean | null;
}

const earnings = (person: PersonRecord, { from, to, fromMembers }: Period, context: Context) =>
  fromMembers
    ? 0
    : sumOf(
        earnedVisits(person, context)
          .filter(({ date }) => (!from || date >= from) && (!to || date <= to))
          .map(({ amount }) => amount),
      );

/** One payout for each past month, on the first day of the next; the bank takes a few days. */
const payouts = (person: PersonRecord, _: unknown, context: Context) => {
  const today = context.marketplace.now().toISOString().slice(0, 10);
  const months = new Map<string, number[]>();
  for (const { date, amount } of earnedVisits(person, context)) {
    const month = date.slice(0, 7);
    months.set(month, [...(months.get(month) ?? []), amount]);
  }
  const thisMonth = today.slice(0, 7);
  // The current month is held back and shows only in monthToDateEarnings. Months such as 2024-03
  // sort by time as text, here with the latest first.
  const paid = [...months]
    .filter(([month]) => month < thisMonth)
    .sort(([one], [other]) => other.localeCompare(one))
    .map(([month, amounts]) => {
      // Noon on the first, moved on by a month: 2024-12 gives 1 January 2025, as setUTCMonth
      // carries over into the next year.
      const payday = new Date(`${month}-01T12:00Z`);
      payday.setUTCMonth(payday.getUTCMonth() + 1);
      // The payout for March is pending, with success null, up to and including 4 April; from 5
      // April it is true. Payouts of earlier months have a payday outside this month, so they are
      // never pending.
      const isPending = payday.toISOString().startsWith(thisMonth) && today < `${thisMonth}-05`;
      return {
        id: `${person.id}-${month}`,
        createdAt: payday.toISOString(),
        success: isPending ? null : true,
        payout: sumOf(amounts),
      };
    });
  const { collection, metadata } = pageOf(paid, { limit: 100 });
  return {
    collection,
    metadata: {
      ...metadata,
      totalEarnings: earnings(person, {}, context),
      monthToDateEarnings: sumOf(months.get(thisMonth) ?? []),
    },
  };
};

/** A host's own figures. */
export const businessFields = {
  earnings,
  payouts,
  totalEarnings: (person: PersonRecord, _: unknown, context: Context) => earnings(person, {}, context),
  membershipTotalEarnings: () => 0,
  payoutAccounts: ({ payoutAccountId }: PersonRecord) =>
    payoutAccountId
      ? [{ id: payoutAccountId, bankName: 'Puget Sound Bank', last4: '6789', currency: 'usd' }]
      : [],
};

/** Each answer begins a new check: its secret opens the identity sheet once. */
export const hostVerification = (_: unknown, __: unknown, context: Context) => ({
  sessionId: `vs_${randomUUID()}`,
  ephemeralSecret: `ek_${randomUUID()}`,
  status: signedIn(context).stripeVerified ? 'VERIFIED' : 'REQUIRES_INPUT',
});
