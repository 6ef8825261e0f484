/*
 * Answers what a guest can still choose at a spot: start times, lengths, numbers of dogs, and the
 * days around that are full. Everything rests on isFree, which tries one slot against the spot's
 * state and whyNotFree. Times and full days use one length, while lengths are tried against the
 * chosen time or, without one, against the whole day.
 */
import type { Context } from '../context';
import { find } from '../refusal';
import { checkedDay, DAY, dayOf } from '../time';
import { clockOf, CLOSES, halfHours, lengthsOf, OPENS, type Slot, whyNotFree } from './slots';

interface TimesRequest {
  spotId: string;
  date?: string | null;
  time?: number | null;
  length?: number | null;
  reservationId?: string | null;
  period?: string | null;
}

/** The days of every week that could hold the date, or those of its month. */
const daysAround = (date: string, period?: string | null) => {
  const day = new Date(date);
  // Six days either way cover a week whichever weekday it starts on. Day 0 of the next month is
  // the last day of this one.
  const [first, last] =
    period === 'WEEKLY'
      ? [day.getTime() - 6 * DAY, day.getTime() + 6 * DAY]
      : [
          Date.UTC(day.getUTCFullYear(), day.getUTCMonth(), 1),
          Date.UTC(day.getUTCFullYear(), day.getUTCMonth() + 1, 0),
        ];
  return Array.from({ length: (last - first) / DAY + 1 }, (_, index) => dayOf(new Date(first + index * DAY)));
};

/** What a spot has free on a day. A `time` or `length` of 0 means that none is chosen yet. */
export const availableTimes = (_: unknown, request: TimesRequest, { marketplace }: Context) => {
  const { spotId, reservationId, period } = request;
  const spot = find(marketplace.spots, spotId, 'Spot');
  const startDate = request.date ? checkedDay(request.date) : clockOf(spot, marketplace.now()).date;
  // A missing length or 0 becomes the spot's minimum, but at least an hour: a minimum of 0.5 gives
  // 1, a minimum of 2 gives 2.
  const length = request.length || Math.max(1, spot.minimumLength);
  // The reservation being changed is passed along so that its own slot counts as free.
  const isFree = (slot: Slot) => spot.live && !whyNotFree(marketplace, spot, slot, reservationId);
  const timesAll = halfHours(OPENS, CLOSES - length);
  const times = timesAll.filter((time) => isFree({ date: startDate, time, length }));
  const starts = request.time ? [request.time] : halfHours(OPENS, CLOSES);
  // The start time is the one asked for if it is free, else the first free one, and undefined on a
  // full day.
  return {
    spotId,
    startDate,
    startTime: times.find((time) => time === request.time) ?? times[0],
    times,
    timesAll,
    length,
    lengths: lengthsOf(spot).filter((hours) =>
      starts.some((time) => isFree({ date: startDate, time, length: hours })),
    ),
    quantities: Array.from({ length: spot.maximumDogsAllowed }, (_dog, index) => index + 1),
    unavailableDates: daysAround(startDate, period).filter(
      (date) => !timesAll.some((time) => isFree({ date, time, length })),
    ),
  };
};
