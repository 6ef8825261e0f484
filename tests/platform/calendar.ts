/*
 * Adds no event, but resolves at once and records what was asked.
 */
import type { AddCalendarEvent } from '@/platform/calendar/types';

export const addCalendarEvent: AddCalendarEvent = jest.fn(async () => undefined);
