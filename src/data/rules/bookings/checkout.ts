import { requestError } from '@/data/client/errors';
import { fromWallClock, type Zone } from '../timeZone';
import { inZone, wallClockOf } from '../zonedDate';

/** Whether a booking failed at the card payment. Refusals of a membership speak of a "roamcard". */
export const isStripeError = (error: unknown): boolean => {
  const { message = '', graphQLErrors } = requestError(error);
  const speaksOfCard = message.toLowerCase().replaceAll('roamcard', '').includes('card');
  return speaksOfCard || Boolean(graphQLErrors?.[0]?.extensions?.stripe);
};

export const promoCodeStatus = (
  result: { error?: string | null } | null | undefined,
  code: string | null | undefined,
): 'error' | 'success' | null => {
  if (!result || !code) return null;
  return result.error ? 'error' : 'success';
};

/** When a visit begins that is booked for an hour of a day, as the spot's clock has them. */
export const startOfVisit = (date: string, startHour: number, zone: Zone): Date =>
  fromWallClock(wallClockOf(inZone(date, zone)).add(startHour, 'hour').toDate(), zone);

/** Whether the visit starts within two hours of now, before or after. One at midnight gives no warning. */
export const warnAboutBooking = (
  date: string | null | undefined,
  startHour: number | null | undefined,
  zone: Zone,
  now = Date.now(),
): boolean => {
  if (!date || !startHour) return false;
  const start = startOfVisit(date, startHour, zone);
  return Math.trunc(Math.abs(now - start.getTime()) / 60_000) <= 120;
};

/** A visit's date and times on one line: "Sun March 10, 9:30 am - 11 am". */
export const formattedAvailableDate = (visit: {
  startDate?: string | null;
  startTime?: number | null;
  length?: number | null;
  tz?: Zone;
}): string | undefined => {
  if (!visit.startDate) return undefined;
  const midnight = wallClockOf(inZone(visit.startDate, visit.tz)).startOf('day');
  const start = midnight.add(visit.startTime ?? 0, 'hour');
  const end = start.add(visit.length ?? 0, 'hour');
  const [startHour, endHour] = [start, end].map((time) => (time.minute() ? 'h:mm a' : 'h a'));
  return `${start.format(`ddd MMMM D, ${startHour}`)} - ${end.format(endHour)}`;
};

export const userFillPayment = (
  user?: { cards?: { default?: boolean | null }[] | null } | null,
): boolean | undefined => user?.cards?.some((card) => card.default);

export const filterParamsToIntent = (filter: {
  startDate?: string | null;
  startTime?: number | null;
  length?: number | null;
}) => (filter.startDate ? { date: filter.startDate, time: filter.startTime, length: filter.length } : null);
