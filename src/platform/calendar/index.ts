import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import type { AddCalendarEvent } from './types';

/** From iOS 17 on the dialog needs no access to the calendar, as on Android. */
const needsAccess = Platform.OS === 'ios' && parseInt(Platform.Version, 10) < 17;

export const addCalendarEvent: AddCalendarEvent = async (event) => {
  if (needsAccess && !(await requestCalendarPermissionsAsync()).granted)
    throw new Error('permissionNotGranted');
  await createEventInCalendarAsync(event);
};
