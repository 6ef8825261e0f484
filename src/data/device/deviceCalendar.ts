import { showAlert } from '@/platform/alert';
import { addCalendarEvent } from '@/platform/calendar';
import type { CalendarEvent } from '@/platform/calendar/types';
import { graphqlErrorString } from '../client/errors';
import { refusedAccessAlert } from './settings';

/** Opens the device's dialog for a new calendar event. What the person does there has no effect here. */
export const addEventToDeviceCalendar = async (event: CalendarEvent) => {
  try {
    await addCalendarEvent(event);
  } catch (error) {
    const reason = error instanceof Error ? graphqlErrorString(error) : JSON.stringify(error);
    if (reason === 'permissionNotGranted')
      refusedAccessAlert('Calendar unavailable', 'User denied access to calendar');
    else showAlert('Something went wrong', reason);
  }
};
