import { type GuestReservation, readVisit } from '@/data/operations/bookings/guestReservations';
import type { Known } from '@/data/operations/records';
import { unitDateAndTime } from '@/data/rules/days';
import type { Visit } from '@/sections/booking/visit';
import { offeredId } from './extras';
import type { VisitChange } from './useVisitChange';

type SentChange = VisitChange['change'];

/** Whether the server's record of a visit is what a change asked for. */
export const isAsAsked = (visit: Known<GuestReservation>, change: SentChange) => {
  const start = unitDateAndTime(change.date, change.time * 60, visit.spot?.timezone);
  const extras = visit.extras ?? [];
  return (
    Date.parse(visit.date ?? '') === start.getTime() &&
    visit.length === change.length &&
    visit.quantity === change.quantity &&
    (visit.note ?? '').trim() === change.note.trim() &&
    extras.length === change.existedExtraIds.length + change.newExtraIds.length &&
    extras.every(
      (extra) => change.existedExtraIds.includes(extra.id) || change.newExtraIds.includes(offeredId(extra)),
    )
  );
};

const bookingOf = ({ date, length, quantity, note, extras }: Known<GuestReservation>) =>
  [date, length, quantity, note, extras?.map(({ id }) => id).sort()].join();

/** Whether the visit was changed elsewhere since the page has shown it so. */
export const isOutdated = async (visit: Visit) => bookingOf(await readVisit(visit.id)) !== bookingOf(visit);

/** Whether the server has made that change. */
export const isChanged = async (change: SentChange) => isAsAsked(await readVisit(change.id), change);
