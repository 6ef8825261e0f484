/*
 * Maps a visit to the event that goes into the device's calendar, with start and end as ISO
 * strings in UTC and a link to the visit's page.
 */
import { baseUrl } from '@/data/client/environment';
import { getReservationEndTime } from '@/data/rules/bookings/visitTimes';
import { dayjs } from '@/data/rules/dayjs';
import type { CalendarEvent } from '@/platform/calendar/types';
import { os } from '@/platform/os';
import type { Visit } from '@/sections/booking/visit';

export const visitCalendarEvent = (reservation: Visit): CalendarEvent => {
  const { id, date, spot } = reservation;
  const url = `${baseUrl}/visit/${id}`;
  const host = spot?.host?.nameAndInitial;
  // A missing title or host gives a falsy entry, which the filter drops, so no empty lines reach
  // the notes.
  const notes = [spot?.title && `Spot: ${spot.title}`, host && `Host: ${host}`].filter(Boolean);
  return {
    title: spot?.title ?? '',
    startDate: dayjs(date).toISOString(),
    endDate: getReservationEndTime(reservation).toISOString(),
    url,
    // Android's calendar has no field for an address.
    notes: (os === 'android' ? [url, ...notes] : notes).join('\n'),
  };
};
