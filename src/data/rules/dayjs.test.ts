import { dayjs } from './dayjs';

// Imports nothing else: in the app a module may run before any other that could prepare the library.
test('the date library has its plugins from the start', () => {
  expect(dayjs.utc('2024-03-01T23:00').format('Do, H:mm')).toBe('1st, 23:00');
  const now = dayjs();
  expect(now.isBetween(now.subtract(1, 'minute'), now.add(1, 'minute'))).toBe(true);
  const days = [now, now.add(1, 'day'), now.subtract(1, 'day')];
  expect(days.map((day) => [day.isToday(), day.isTomorrow(), day.isYesterday()])).toEqual([
    [true, false, false],
    [false, true, false],
    [false, false, true],
  ]);
});

test('a date that is missing shows nothing', () => {
  expect(dayjs(null).format('MMMM D, YYYY')).toBe('');
});
