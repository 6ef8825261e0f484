/*
 * Covers rounding, comparing and labelling clock times, and the lists built from those labels.
 * Hours may run past 24 in the labels, where 24.5 is half past midnight again. The rounding and
 * comparison tests use values zoned to Los Angeles, whose own clock has to count rather than the
 * device's.
 */
import {
  convertFormat24to12,
  fillAvailableTime,
  fillAvailableTimeLength,
  roundEndTime,
  startTimeBeforeEnd,
  timeListFormatter,
  visitLengthTextFormat,
} from './timesOfDay';
import { inZone } from './zonedDate';

const at = (text: string) => inZone(text, 'America/Los_Angeles');

// The added minute leaves the seconds alone, so 23:59:59 ends as 00:00:59 on the next day.
test.each([
  ['10:29:00', '10:30:00'],
  ['23:59:59', '00:00:59'],
  ['10:30:00', '10:30:00'],
  ['10:15:00', '10:15:00'],
])('the end %s becomes %s', (end, rounded) => {
  // The device is set apart from the zone of `at`, so a result read on the device's clock would
  // show.
  setTimeZone('Asia/Kolkata');
  expect(roundEndTime(at(`2024-03-05 ${end}`)).format('HH:mm:ss')).toBe(rounded);
  expect(roundEndTime(`2024-03-05T${end}`).toTimeString()).toContain(rounded);
});

test.each([
  ['23:00', '00:00', true],
  ['00:00', '09:00', true],
  ['09:30', '10:00', true],
  ['00:00', '00:00', false],
  ['10:00', '09:30', false],
  ['10:00', '10:00', false],
])('%s before %s: %s', (start, end, before) => {
  // The start lies a day after the end, which proves that dates play no part.
  expect(startTimeBeforeEnd(at(`2024-03-06 ${start}`), at(`2024-03-05 ${end}`))).toBe(before);
  expect(startTimeBeforeEnd(null, at(`2024-03-05 ${end}`))).toBe(false);
});

test.each([
  [0, '12:00 am', '12 am'],
  [9.5, '9:30 am', '9 am'],
  [12.5, '12:30 pm', '12 pm'],
  [13, '1:00 pm', '1 pm'],
  [24.5, '12:30 am', '12 am'],
])('%d is %s', (hour, time, withoutMinutes) => {
  expect(convertFormat24to12(hour)).toBe(time);
  expect(convertFormat24to12(hour, false)).toBe(withoutMinutes);
});

test.each([
  [0, '12am'],
  [0.5, '12.30am'],
  [7, '7am'],
  [11.5, '11.30am'],
  [12, '12pm'],
  [12.5, '12.30pm'],
  [13, '1pm'],
  [20.5, '8.30pm'],
  [23.5, '11.30pm'],
  [24, '12am'],
  [25.5, '1.30am'],
])('%s is %s', (hour, text) => expect(timeListFormatter(hour)).toBe(text));

test('start times go to 11 pm, lengths to the longest of the app unless the spot has its own', () => {
  // Half hours from 0 to 23, both ends included: 23 * 2 + 1 = 47.
  expect(fillAvailableTime()).toHaveLength(47);
  expect(fillAvailableTime().at(-1)).toEqual({ value: 23, label: '11:00 pm' });
  expect(fillAvailableTimeLength()).toHaveLength(16);
  // A `max` of 0 falls back to the app's longest, while a `min` of 0 is kept, as a default
  // replaces only undefined.
  expect(
    fillAvailableTimeLength(0, 0)
      .map(({ value }) => value)
      .slice(-2),
  ).toEqual([7.5, 8]);
  expect(fillAvailableTimeLength(1, 2).map(({ label }) => label)).toEqual(['1 hour', '1.5 hours', '2 hours']);
  expect([0, 0.5].map(visitLengthTextFormat)).toEqual(['No limit', '30 minutes']);
});
