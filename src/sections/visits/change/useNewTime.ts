/*
 * Holds the day, start and length that a guest picks for a booked visit and asks which ones its
 * spot has free. A choice changes the query's variables, and each new answer is folded back into
 * the state during rendering: the lengths on offer, the days known to be full and the free starts.
 * The answer can also move the choice itself to a day and start that are free. With
 * `onlyExtendLength` only the lengths follow the answer.
 */
import { useState } from 'react';
import type { ReservationModifyParams } from '@/app/routes/reservationModify';
import type { Day } from '@/data/rules/days';
import { useAvailableTime } from '@/sections/booking/documents';

type Options = Pick<
  ReservationModifyParams['ModifyBookingTime'],
  'spotId' | 'reservationId' | 'selectedOptions' | 'onlyExtendLength'
>;

/** The time that a guest chooses for a booked visit, and what its spot has free then. */
export const useNewTime = ({ spotId, reservationId, selectedOptions, onlyExtendLength }: Options) => {
  const [chosen, setChosen] = useState(selectedOptions);
  const [starts, setStarts] = useState<readonly number[]>([selectedOptions.startTime]);
  const [lengths, setLengths] = useState<readonly number[]>([selectedOptions.length]);
  // Days on which a visit of that length finds no place; a shorter one may.
  const [full, setFull] = useState<{ length: number; days: readonly Day[] }>();

  const { startDate, startTime, length } = chosen;
  const { availableTimes, loading, error, refetch } = useAvailableTime(
    { spotId, date: startDate, time: startTime, length, reservationId, checkout: true },
    false,
  );

  const [followed, setFollowed] = useState(availableTimes);
  // `followed` lets each answer in once; without it, setting state during rendering would never
  // settle.
  if (availableTimes && availableTimes !== followed) {
    const { times, unavailableDates } = availableTimes;
    setFollowed(availableTimes);
    if (availableTimes.lengths?.length) setLengths(availableTimes.lengths);
    if (!onlyExtendLength) {
      // Full days add up over answers for one length, and start afresh for another.
      const known = full?.length === length ? full.days : [];
      setFull({ length, days: [...new Set([...known, ...(unavailableDates ?? [])])] });
    }
    // With 900 chosen and [1000, 1100] free, 1000 becomes the choice; a start still on offer
    // stays.
    if (!onlyExtendLength && times?.length) {
      setStarts(times);
      setChosen({
        length,
        startDate: availableTimes.startDate ?? startDate,
        startTime: times.includes(startTime) ? startTime : times[0]!,
      });
    }
  }

  const fullDays = full?.days ?? [];
  return {
    chosen,
    choose: (change: Partial<typeof chosen>) => setChosen({ ...chosen, ...change }),
    starts,
    lengths,
    fullDays,
    isFull: fullDays.includes(startDate),
    loading,
    error,
    refetch,
  };
};
