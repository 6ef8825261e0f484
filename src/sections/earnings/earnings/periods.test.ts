/*
 * Checks the arithmetic of the periods on fixed days. Functions that depend on the present get
 * `now` as an argument, so the results don't change with the day of the run.
 */
import { monthsSince, periodCaption, periodOf, yearsSince } from './periods';

// Each month is counted from `now` itself, not from the month before: from 31 March, February
// gives the 29th, yet January gives the 31st again.
test.each([
  ['2024-01-15', '2024-03-10', ['2024-03-10', '2024-02-10', '2024-01-10']],
  ['2024-03-01', '2024-03-31', ['2024-03-31']],
  ['2023-12-31', '2024-03-31', ['2024-03-31', '2024-02-29', '2024-01-31', '2023-12-31']],
])('an account of %s has on %s the months %j', (created, now, months) =>
  expect(monthsSince(created, now)).toEqual(months),
);

// Full years plus two: 2022-02-10 to 2024-03-01 holds two, so four days; 2022-06-10 to 2024-02-29
// holds one, so three.
test.each([
  ['2022-02-10', '2024-03-01', ['2024-03-01', '2023-03-01', '2022-03-01', '2021-03-01']],
  ['2022-06-10', '2024-02-29', ['2024-02-29', '2023-02-28', '2022-02-28']],
])('an account of %s has on %s the years %j', (created, now, years) =>
  expect(yearsSince(created, now)).toEqual(years),
);

// `as const` keeps the tab names literal, as EarningsTab demands.
test.each([
  ['Monthly', '2024-02-10', ['2024-02-01', '2024-02-29'], 'Net monthly earnings'],
  ['Monthly', '2024-03-31', ['2024-03-01', '2024-03-31'], 'Earnings month to date'],
  ['Monthly', '2023-03-10', ['2023-03-01', '2023-03-31'], 'Net monthly earnings'],
  ['Yearly', '2024-02-10', ['2024-01-01', '2024-12-31'], 'Earnings year to date'],
  ['Yearly', '2023-03-10', ['2023-01-01', '2023-12-31'], 'Net yearly earnings'],
  ['All time', '2023-03-10', [], 'All time net earnings'],
] as const)('%s of %s is %j: "%s"', (tab, day, period, caption) => {
  expect(periodOf(tab, day)).toEqual(period);
  expect(periodCaption(tab, day, '2024-03-10')).toBe(caption);
});
