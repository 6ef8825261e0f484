/*
 * Checks the clock text around midnight and noon, and past 24, where it is am again.
 */
import { timeListFormatter } from './timeListFormatter';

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
