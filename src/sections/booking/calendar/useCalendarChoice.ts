import { useEffect, useState } from 'react';
import type { GuestParams } from '@/app/routes/guest';
import { useOnReturn } from '@/data/device/useOnReturn';
import { useGetUser } from '@/data/operations/people/currentUser';
import type { Spot } from '@/data/operations/records';
import { type Day, latest, today } from '@/data/rules/days';
import { store } from '@/platform/store';
import type { CalendarTab } from './days/periods';
import { firstDogsCount, firstLength } from './firstChoice';
import type { DayType } from './times/dayTimes';

interface Choice {
  tab: CalendarTab;
  /** Until the guest sets them, these follow from what is known of the guest and the spot. */
  day?: Day;
  dogsCount?: number;
  length?: number;
  dayType?: DayType;
}

/** The last checkout's number of dogs, for a guest of whom no booking tells it. */
const useStoredDogsCount = (untilRead?: number | null) => {
  const [count, setCount] = useState(untilRead);
  useEffect(() => {
    void store.getItem('savedDogsCount').then(
      (text) => setCount(Number(text)),
      () => setCount(0),
    );
  }, []);
  return count;
};

/** What times the calendar looks for. */
export const useCalendarChoice = (
  { availableTime, dogsCount: givenDogsCount }: GuestParams['SpotCalendar'],
  { minimumLength, maximumDogsAllowed, timezone }: Spot,
) => {
  const { user } = useGetUser();
  const [choice, setChoice] = useState<Choice>({ day: availableTime?.startDate, tab: 'week' });
  const storedDogsCount = useStoredDogsCount(user?.lastDogsCount);

  useOnReturn();
  // The guest may be where the day has begun already, or not yet.
  const spotToday = today(timezone);
  const {
    day = spotToday,
    length = firstLength(availableTime?.length, minimumLength),
    dogsCount = firstDogsCount(givenDogsCount, user?.lastDogsCount, maximumDogsAllowed, storedDogsCount),
  } = choice;
  // Other times come with each change, and the part of the day is chosen among them.
  const change = (changes: Partial<Choice>) =>
    setChoice((current) => ({ ...current, dayType: undefined, ...changes }));

  // One that was chosen may be past by now.
  return { ...choice, day: latest(day, spotToday), today: spotToday, length, dogsCount, change };
};
