import { requestError } from '@/data/client/errors';
import { CANCEL_HOURS } from '../constants';
import { type Dayjs, dayjs } from '../dayjs';
import { type Day, unitDateAndTime } from '../days';
import type { Zone } from '../timeZone';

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

/** Whether the visit starts too soon to be cancelled, or has just begun. One at midnight gives no warning. */
export const warnAboutBooking = (
  date: Day | null | undefined,
  startHour: number | null | undefined,
  zone: Zone,
  now = Date.now(),
): boolean => {
  if (!date || !startHour) return false;
  const start = unitDateAndTime(date, startHour * 60, zone);
  return Math.trunc(Math.abs(now - start.getTime()) / 60_000) <= CANCEL_HOURS * 60;
};

/** A visit's date and times on one line: "Sun March 10, 9:30 am - 11 am". */
export const formattedAvailableDate = (visit: {
  startDate?: Day | null;
  startTime?: number | null;
  length?: number | null;
}): string | undefined => {
  if (!visit.startDate) return undefined;
  const start = dayjs.utc(visit.startDate).add(visit.startTime ?? 0, 'hour');
  const end = start.add(visit.length ?? 0, 'hour');
  const hour = (time: Dayjs) => time.format(time.minute() ? 'h:mm a' : 'h a');
  return `${start.format('ddd MMMM D')}, ${hour(start)} - ${hour(end)}`;
};

export const userFillPayment = (
  user?: { cards?: { default?: boolean | null }[] | null } | null,
): boolean | undefined => user?.cards?.some((card) => card.default);

export const filterParamsToIntent = (filter: {
  startDate?: Day | null;
  startTime?: number | null;
  length?: number | null;
}) => (filter.startDate ? { date: filter.startDate, time: filter.startTime, length: filter.length } : null);
