/*
 * Tries a repeating block on 75 days in a row, across the change to summer time, and collects the
 * days on which it takes the hour from 10 to 11.
 */
import { blocks } from './calendarBlocks';

const ZONE = 'America/Los_Angeles';

/** From 10 to 11 in the morning. */
const block = { id: '1', spotId: '101', stops: null, weekDays: [] };
const MORNING = { starts: '2027-01-31T18:00:00Z', ends: '2027-01-31T19:00:00Z' };

// February and April have no 31st, so the monthly block skips them.
test.each([
  ['BIWEEKLY', ['2027-01-31', '2027-02-14', '2027-02-28', '2027-03-14', '2027-03-28', '2027-04-11']],
  ['MONTHLY', ['2027-01-31', '2027-03-31']],
])('a %s block comes back on the right days, at the same hour of the spot’s clock', (recurrentType, days) => {
  const blocked = Array.from({ length: 75 }, (_, index) => {
    // Days past 31 roll over into the next months, up to 15 April.
    const date = new Date(Date.UTC(2027, 0, 31 + index)).toISOString().slice(0, 10);
    // The clocks change on 14 March.
    const offset = date < '2027-03-14' ? '-08:00' : '-07:00';
    const isTaken = (from: string, to: string) =>
      blocks(
        { ...block, ...MORNING, recurrentType },
        ZONE,
        new Date(`${date}T${from}${offset}`),
        new Date(`${date}T${to}${offset}`),
      );
    // A block repeated in UTC would slip to 11 after the change, which shows here.
    expect(isTaken('09:00', '10:00') || isTaken('11:00', '12:00')).toBe(false);
    return isTaken('10:00', '11:00') ? [date] : [];
  });
  expect(blocked.flat()).toEqual(days);
});
