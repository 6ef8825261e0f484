/*
 * Sums up the availability in a filter as one line, where open now hides dates and times.
 */
import { dayjs } from '@/data/rules/dayjs';
import type { SearchFilter } from '../searchFilter';

/**
 * Keyed by the hour at which a part starts.
 */
const PARTS_OF_DAY: Record<number, string> = { 0: 'Before 12pm', 12: '12pm - 5pm', 17: 'After 5pm' };

const datesText = ([first, ...others]: NonNullable<SearchFilter['availableDates']> = []) => {
  if (!first) return 'Any date';
  return others.length ? 'Multiple dates ' : dayjs(first).format('MMM DD');
};

const timesText = (times: NonNullable<SearchFilter['availableTimes']> = []) => {
  const starts = times.map(([from]) => from);
  if (!starts.length || starts.length === 3) return 'Any time';
  // Two neighbours join: 0 and 12 read "Until 5pm", 12 and 17 "After 12pm". 0 and 17 leave a gap,
  // so they are listed.
  if (starts.length === 2 && starts.includes(12)) return starts.includes(0) ? 'Until 5pm' : 'After 12pm';
  return starts.map((start) => PARTS_OF_DAY[start]).join(', ');
};

/** When the guest wants to visit, in a line. */
export const availabilityText = ({ openNow, availableDates, availableTimes }: SearchFilter) =>
  openNow ? 'Open now' : `${datesText(availableDates)} • ${timesText(availableTimes)}`;
