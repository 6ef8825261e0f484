import { fromWallClock, toWallClock } from '../../src/data/rules/timeZone';
import type { Records } from '../records';
import type { SpotRecord } from '../spots/records';
import { DAY, dayOf, HOUR } from '../time';
import { blocks } from './calendarBlocks';
import { endOf, isBooked, startOf } from './states';

/** The hours of the day in which visits take place, at every spot. */
export const OPENS = 6;
export const CLOSES = 22;
/** Dogs of two bookings never meet. */
const PAUSE_BETWEEN_VISITS = HOUR / 2;

/** A visit's time as bookings speak of it: the day and the hour of the spot's clock, and a length in hours. */
export interface Slot {
  date: string;
  time: number;
  length: number;
}

const zoneOf = ({ timezone }: SpotRecord) => timezone ?? 'UTC';

/** The day and the hour that the spot's clock shows at that instant. */
export const clockOf = (spot: SpotRecord, instant: Date) => {
  const wallClock = toWallClock(instant, zoneOf(spot));
  return { date: dayOf(wallClock), time: (wallClock.getTime() % DAY) / HOUR };
};

export const startOfSlot = (spot: SpotRecord, { date, time }: Slot) =>
  fromWallClock(new Date(Date.parse(date) + time * HOUR), zoneOf(spot));

export const halfHours = (from: number, to: number) =>
  Array.from({ length: Math.max(0, (to - from) * 2 + 1) }, (_, index) => from + index / 2);

export const lengthsOf = ({ minimumLength, maximumLength }: SpotRecord) =>
  halfHours(minimumLength || 0.5, maximumLength || CLOSES - OPENS);

const isTaken = (
  { reservations, blocks: allBlocks }: Records,
  spot: SpotRecord,
  start: Date,
  end: Date,
  moved?: string,
) =>
  reservations.some(
    (reservation) =>
      reservation.spotId === spot.id &&
      reservation.id !== moved &&
      isBooked(reservation) &&
      startOf(reservation).getTime() < end.getTime() + PAUSE_BETWEEN_VISITS &&
      endOf(reservation).getTime() > start.getTime() - PAUSE_BETWEEN_VISITS,
  ) || allBlocks.some((block) => block.spotId === spot.id && blocks(block, zoneOf(spot), start, end));

const isOpen = ({ time, length }: Slot) => halfHours(OPENS, CLOSES - length).includes(time);

/** Why nobody can visit the spot then; nothing when it is free. `moved` is the booked visit that would go there. */
export const whyNotFree = (marketplace: Records, spot: SpotRecord, slot: Slot, moved?: string | null) => {
  if (!lengthsOf(spot).includes(slot.length)) return 'This spot doesn’t offer visits of that length.';

  const now = marketplace.now();
  const start = startOfSlot(spot, slot);
  const visit = marketplace.reservations.find(({ id }) => id === moved);
  const keepsStart = visit?.date === start.toISOString();
  // A visit at night can be made longer all the same.
  if (!isOpen(slot) && !(keepsStart && !isOpen({ ...slot, length: visit.length }))) {
    return 'The spot is closed at that time.';
  }
  // A visit that keeps its start may change at short notice, and while it is under way.
  if (!keepsStart) {
    if (start.getTime() < now.getTime() + spot.reservationDelayTime * HOUR) {
      return 'The host needs more notice for a visit at that time.';
    }
    const daysAhead = (Date.parse(slot.date) - Date.parse(clockOf(spot, now).date)) / DAY;
    if (spot.availabilityWindow && daysAhead > spot.availabilityWindow) {
      return 'The host doesn’t take bookings that far ahead.';
    }
  }
  const end = new Date(start.getTime() + slot.length * HOUR);
  if (isTaken(marketplace, spot, start, end, visit?.id)) {
    return 'This time is no longer available. Please select another one.';
  }
  return undefined;
};
