export interface CalendarEvent {
  title: string;
  /** ISO 8601 texts. */
  startDate: string;
  endDate: string;
  notes?: string;
  url?: string;
}

/**
 * Opens the device's dialog for a new calendar event. Resolves when it has closed, saved or not; fails with
 * the message "permissionNotGranted" when the person refuses access to the calendar.
 */
export type AddCalendarEvent = (event: CalendarEvent) => Promise<void>;
