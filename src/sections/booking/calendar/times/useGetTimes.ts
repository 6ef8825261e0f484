import { useState } from 'react';
import type { GuestParams } from '@/app/routes/guest';
import { Recurrent } from '@/data/schema/enumerations';
import { useAvailableTime } from '../../documents';
import type { CalendarTab } from '../days/periods';
import { DAY_TYPES, timesByDayType, withUnavailableDays } from './dayTimes';

type Answer = ReturnType<typeof useAvailableTime>['availableTimes'];
type BookedVisit = GuestParams['SpotCalendar']['reservation'];

const NO_DAYS: readonly string[] = [];

/** The days that were ever found without times for this length, so that they stay struck out in other weeks too. */
const useUnavailableDays = (answer: Answer, length: number) => {
  const [seen, setSeen] = useState({ length, answer: undefined as Answer, days: NO_DAYS });
  if (seen.length !== length) setSeen({ length, answer: undefined, days: NO_DAYS });
  else if (answer && answer !== seen.answer)
    setSeen({ length, answer, days: withUnavailableDays(seen.days, answer) });
  return seen.days;
};

/** When a visit to the spot can start on that day, on the spot's own clock. */
export const useGetTimes = (
  length: number,
  quantity: number,
  spot: { id: string },
  date: string,
  tab: CalendarTab,
  reservation?: BookedVisit,
) => {
  const {
    availableTimes: answer,
    loading,
    error,
    refetch,
  } = useAvailableTime(
    {
      spotId: spot.id,
      date,
      length,
      time: reservation?.time ?? 0,
      reservationId: reservation?.id ?? null,
      checkout: false,
      period: tab === 'week' ? Recurrent.Weekly : Recurrent.Monthly,
      quantity,
    },
    false,
  );
  const unavailableDays = useUnavailableDays(answer, length);
  // The server may answer for another day.
  const isAnswered = answer?.startDate === date;
  const times = timesByDayType((isAnswered && answer.times) || []);
  return {
    times,
    isAnswered,
    loading,
    error,
    refetch,
    unavailableDays,
    disabledDayTypes: new Set(DAY_TYPES.filter((dayType) => !times[dayType].length)),
    lengths: answer?.lengths ?? [],
  };
};
