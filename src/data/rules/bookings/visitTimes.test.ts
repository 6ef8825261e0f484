/*
 * Checks that a visit's dates and hours are read on its spot's wall clock, with the device set to
 * a zone that already has the next date. The words for near days depend on the frozen clock as
 * well as on the zone. The last table checks where the zone comes from: the spot first, then the
 * argument, then the device.
 */
import {
  reservationDateFormatted,
  reservationDateObject,
  reservationEndTime,
  reservationTimeFormatted,
  reservationTZFormatted,
} from './visitTimes';

const visit = (date: string, timezone = 'America/Los_Angeles') => ({ date, length: 1.5, spot: { timezone } });

// A device three hours ahead of the spots, an hour into March 6, while the spots still have March 5.
beforeEach(() => {
  setTimeZone('America/New_York');
  jest.useFakeTimers({ now: new Date('2024-03-06T06:00:00Z') });
});

test.each([
  ['2024-03-05T07:00:00Z', 'Yesterday', 'March 4', 'Yesterday', '11:00 pm - 12:30 am', 'PST'],
  ['2024-03-05T17:00:00Z', 'Today', 'March 5', 'Today', '9:00 am - 10:30 am', 'PST'],
  ['2024-03-06T20:00:00Z', 'Tomorrow', 'March 6', 'Tomorrow', '12:00 pm - 1:30 pm', 'PST'],
  ['2024-03-08T07:59:00Z', 'Thursday', 'March 7', 'Mar 7', '11:59 pm - 1:29 am', 'PST'],
  ['2024-03-11T16:05:00Z', 'Monday', 'March 11', 'Mar 11', '9:05 am - 10:35 am', 'PDT'],
])('a visit at %s is %s, %s', (date, prefix, monthAndDay, short, hours, zone) => {
  const reservation = visit(date);
  // 07:59 UTC on March 8 is still 23:59 on March 7 in Los Angeles, so the visit falls on Thursday,
  // two days after the spot's today.
  expect(reservationDateObject(reservation)).toEqual({ prefix, date: monthAndDay });
  expect(reservationDateFormatted(reservation)).toBe(`${prefix}, ${monthAndDay}`);
  expect(reservationDateFormatted(reservation, true)).toBe(short);
  expect(reservationTimeFormatted(reservation)).toBe(hours);
  expect(reservationTZFormatted(reservation)).toBe(zone);
});

test.each([
  ['Europe/Berlin', { timezone: 'America/New_York' }, 'Asia/Kolkata', '03:30 -04:00'],
  ['Europe/Berlin', { timezone: null }, 'Asia/Kolkata', '13:00 +05:30'],
  ['Asia/Kolkata', null, undefined, '13:00 +05:30'],
  ['America/Los_Angeles', undefined, undefined, '23:30 -08:00'],
])('on a device in %s a visit at %j, else in %s, ends at %s', (device, spot, zone, end) => {
  setTimeZone(device);
  const visit = { date: '2024-03-10T06:00:00Z', length: 1.5, spot };
  // The visit ends at 07:30 UTC. New York moves its clocks forward at 07:00 UTC that day, in the
  // middle of the visit, so the end reads 03:30 and not 02:30.
  expect(reservationEndTime(visit, zone).format('HH:mm Z')).toBe(end);
});
