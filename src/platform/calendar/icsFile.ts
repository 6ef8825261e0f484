/*
 * Turns a calendar event into iCalendar text: dates become compact UTC stamps, free text is
 * escaped, and lines are joined with CRLF.
 */
import type { CalendarEvent } from './types';

/**
 * Line breaks come second; the other way round, the backslash of each new \n would be doubled.
 */
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');
/**
 * 2026-03-08T18:30:00.000Z becomes 20260308T183000Z. An invalid date makes toISOString throw.
 */
const instant = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '');

/** The event as an iCalendar file. */
export const icsFile = ({ title, startDate, endDate, notes, url }: CalendarEvent) => {
  const start = instant(new Date(startDate));
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Fennock//Visits//EN',
    'BEGIN:VEVENT',
    `UID:${start}-${encodeURIComponent(title)}`,
    `DTSTAMP:${instant(new Date())}`,
    `DTSTART:${start}`,
    `DTEND:${instant(new Date(endDate))}`,
    `SUMMARY:${escaped(title)}`,
    ...(notes ? [`DESCRIPTION:${escaped(notes)}`] : []),
    ...(url ? [`URL:${url}`] : []),
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');
};
