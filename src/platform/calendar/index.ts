import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import type { AddCalendarEvent } from './types';

/** From iOS 17 on the dialog needs no access to the calendar, as on Android. */
const needsAccess = Platform.OS === 'ios' && parseInt(Platform.Version, 10) < 17;

export const addCalendarEvent: AddCalendarEvent = async (event) => {
  if (needsAccess && !(await requestCalendarPermissionsAsync()).granted)
    throw new Error('permissionNotGranted');
  // As dates, since the dialog reads no text but one in UTC with milliseconds.
  const [startDate, endDate] = [new Date(event.startDate), new Date(event.endDate)];
  await createEventInCalendarAsync({ ...event, startDate, endDate });
};
