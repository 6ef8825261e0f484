/*
 * Checks the calendar entry made from a visit: its title, its times, its link and its notes.
 */
import { addCalendarEvent } from '@/platform/calendar';
import { addEventToCalendar } from './hostCalendarEvent';

// No earlier visit adds `first time`, and a single dog takes the singular.
test.each([
  [0, 2, 'Gina P. first time - 2 dogs'],
  [3, 1, 'Gina P. - 1 dog'],
])('a guest who came %i times before, with %i dogs, is in the host’s calendar', (before, quantity, title) => {
  addEventToCalendar({
    id: '7',
    date: '2024-03-10T12:00:00Z',
    length: 0.5,
    quantity,
    previuosVisitsFromGuest: before,
    user: { nameAndInitial: 'Gina P.' },
  });
  // Half an hour from 12:00 ends at 12:30. The `s` flag lets `.*` run across the lines of the
  // rules.
  expect(addCalendarEvent).toHaveBeenCalledWith({
    title,
    startDate: '2024-03-10T12:00:00.000Z',
    endDate: '2024-03-10T12:30:00.000Z',
    url: expect.stringMatching(/\/host_account\/reservations\/7$/),
    notes: expect.stringMatching(
      /^Guest: Gina P\.\nDogs: \d\nHost safety rules:\n- Never .*access your spot\.$/s,
    ),
  });
});
