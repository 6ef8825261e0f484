import { type Dayjs, dayjs } from '@/data/rules/dayjs';

/** The device's own value with the same date and clock, which is what a picker shows. */
export const onDeviceClock = (value: Dayjs) =>
  dayjs(new Date(value.year(), value.month(), value.date(), value.hour(), value.minute(), value.second()));

/** Where a picker starts. The end of a whole day, stored as 23:59:59, opens it at 12:00 AM of that day. */
export const firstPick = (time: Dayjs) => {
  const fromEnd = Math.abs(time.diff(time.hour(23).minute(59).second(59).millisecond(0)));
  return fromEnd < 1000 ? time.hour(0).minute(0).second(59) : time;
};
