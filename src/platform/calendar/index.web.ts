import { icsFile } from './icsFile';
import type { AddCalendarEvent } from './types';

/** Offers the event as a file that calendar apps open. */
export const addCalendarEvent: AddCalendarEvent = async (event) => {
  const link = document.createElement('a');
  link.href = `data:text/calendar;charset=utf-8,${encodeURIComponent(icsFile(event))}`;
  link.download = 'visit.ics';
  link.click();
};
