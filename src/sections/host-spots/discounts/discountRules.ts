import { type Dayjs, dayjs } from '@/data/rules/dayjs';
import { type Day, patternDate, toStartOfLocalDate } from '@/data/rules/days';
import type { Zone } from '@/data/rules/timeZone';
import { inZone } from '@/data/rules/zonedDate';

interface Expiring {
  /** "2027-03-10": the last day, as a calendar has it. */
  expiredAt?: string | null;
}

const dayOf = ({ expiredAt }: Expiring) => expiredAt?.slice(0, 10);

/** Without a last day a code goes on. */
export const isExpired = (discount: Expiring, now = dayjs()) => {
  const day = dayOf(discount);
  return !!day && day < patternDate(now);
};

export const expiryDay = (discount?: Expiring) => (discount && dayOf(discount)) ?? null;

/** The instant at which the day begins at the spot, but one of that day in UTC, since the server keeps that one. */
export const sentExpiry = (day: Day | null, zone: Zone) =>
  day && new Date(Math.max(toStartOfLocalDate(day, zone).getTime(), Date.parse(day))).toISOString();

/**
 * What makes a code expire at once. The server keeps the day that the instant has in UTC, which must lie before today,
 * for the host and at the spot.
 */
export const expiredNow = (zone: Zone, now = dayjs()) => {
  const todays = [patternDate(now), patternDate(inZone(now, zone))];
  let expiry: Dayjs = now.subtract(1, 'day');
  while (todays.some((today) => expiry.toISOString().slice(0, 10) >= today))
    expiry = expiry.subtract(1, 'day');
  return expiry.toISOString();
};
