import {
  convertFormat24to12,
  fillAvailableTime,
  fillAvailableTimeLength,
  formatLargeNumber,
  isValidEmail,
  visitLengthTextFormat,
} from './formats';

test.each([
  [0, '12:00 am', '12 am'],
  [9.5, '9:30 am', '9 am'],
  [12.5, '12:30 pm', '12 pm'],
  [13, '1:00 pm', '1 pm'],
])('%d is %s', (hour, time, withoutMinutes) => {
  expect(convertFormat24to12(hour)).toBe(time);
  expect(convertFormat24to12(hour, false)).toBe(withoutMinutes);
});

test('large counts are grouped', () => {
  expect(formatLargeNumber(1000)).toBe('1000');
  // The separator is that of the device's language.
  expect(formatLargeNumber(1001)).toMatch(/^1\D001$/);
});

test('start times go to 11 pm, lengths to the longest of the app unless the spot has its own', () => {
  expect(fillAvailableTime()).toHaveLength(47);
  expect(fillAvailableTime().at(-1)).toEqual({ value: 23, label: '11:00 pm' });
  expect(fillAvailableTimeLength()).toHaveLength(16);
  expect(
    fillAvailableTimeLength(0, 0)
      .map(({ value }) => value)
      .slice(-2),
  ).toEqual([7.5, 8]);
  expect(fillAvailableTimeLength(1, 2).map(({ label }) => label)).toEqual(['1 hour', '1.5 hours', '2 hours']);
  expect([0, 0.5].map(visitLengthTextFormat)).toEqual(['No limit', '30 minutes']);
});

test.each([
  ['First.Last@my-dogs.example', true],
  ['"first last"@dogs.example', true],
  ['dog@[127.0.0.1]', true],
  ['dog@dogs.e', false],
  ['first..last@dogs.example', false],
  ['dog@example', false],
  ['dog@dogs.example ', false],
  ['dog@cat@dogs.example', false],
  ['', false],
])('"%s" is an e-mail address: %s', (text, valid) => {
  expect(isValidEmail(text)).toBe(valid);
});
