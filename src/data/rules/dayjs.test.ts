import { dayjs } from './dayjs';

// Imports nothing else: in the app a module may run before any other that could prepare the library.
test('the date library has its plugins from the start', () => {
  expect(dayjs.utc('2024-03-01T23:00').format('D, H:mm')).toBe('1, 23:00');
});

test('a date that is missing shows nothing', () => {
  expect(dayjs(null).format('MMMM D, YYYY')).toBe('');
});
