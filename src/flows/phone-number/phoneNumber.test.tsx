/*
 * Tests phone numbers from the digits up: first the reading of typed text, then the list of
 * countries, then the field and the prompt as rendered. The field is given a mock `onChange` that
 * never passes a value back, so each event there starts from the same props. The prompt keeps its
 * own draft, so its steps build on each other and their order matters.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { getCountries, getExampleNumber } from 'libphonenumber-js/min';
import examples from 'libphonenumber-js/mobile/examples';
import { PhoneNumberInput } from './PhoneNumberInput';
import { PhoneNumberPrompt } from './PhoneNumberPrompt';
import { nationalDigits } from './typedNumbers';
import { useCountryCodes } from './useCountryCodes';

// The first two rows lose a prefix that only dials, whereas the Italian zero belongs to the number
// and stays. In the last row eleven digits are too long for an American number, so they are cut to
// the ten that its mask holds.
test.each([
  ['US', '12133734253', '2133734253'],
  ['DE', '01701234567', '1701234567'],
  ['IT', '0612345678', '0612345678'],
  // One more than its mask has.
  ['AT', '6641234567', '6641234567'],
  ['US', '21337342539', '2133734253'],
] as const)('in %s %s is the number %s', (country, typed, number) => {
  expect(nationalDigits(country, typed)).toBe(number);
});

test("every country's number can be typed digit by digit", () => {
  // Each digit is added to the previous result, as in a field that shows what was read so far, so
  // a digit dropped halfway spoils the end. A country without an example number compares two empty
  // strings and passes.
  const misread = getCountries().filter((country) => {
    const number = getExampleNumber(country, examples)?.nationalNumber ?? '';
    return number.split('').reduce((typed, digit) => nationalDigits(country, typed + digit), '') !== number;
  });
  // Compared as a list, so that a failure names the countries.
  expect(misread).toEqual([]);
});

test('the countries stand in character order, each with its flag and calling code', () => {
  const { result } = renderHook(() => useCountryCodes());
  expect(result.current[0]?.label).toBe('🇦🇫 Afghanistan +93');
  expect(result.current.find(({ value }) => value === 'US')).toEqual({
    label: '🇺🇸 United States +1',
    inputLabel: '🇺🇸',
    value: 'US',
    countryNameEn: 'United States',
  });
  // A field the country doesn't have keeps its placeholder, so {area} stays while {countryCode}
  // becomes AF.
  const { result: short } = renderHook(() => useCountryCodes({ labelFormat: '{countryCode} {area}' }));
  expect(short.current[0]?.label).toBe('AF {area}');
});

test('another country keeps the digits', () => {
  const onChange = jest.fn();
  // No country is given, so the flag and the +1 come from the default.
  render(<PhoneNumberInput value={{ number: '7400123456' }} onChange={onChange} />);
  expect(screen.getByText('🇺🇸')).toBeTruthy();
  expect(screen.getByText('+1')).toBeTruthy();
  fireEvent.press(screen.getByRole('option', { name: '🇬🇧 United Kingdom +44' }));
  expect(onChange).toHaveBeenCalledWith({ countryCode: 'GB', number: '7400123456' });
});

test('a pasted number with a calling code brings its country along', () => {
  const onChange = jest.fn();
  render(<PhoneNumberInput onChange={onChange} />);
  fireEvent.changeText(screen.getByLabelText('Phone number'), '+44 7400 123456');
  expect(onChange).toHaveBeenLastCalledWith({ countryCode: 'GB', number: '7400123456' });
  // The GB reported before was never passed back, so the field still stands at US. "+2" is no
  // valid number with a calling code, which leaves its digit to the current country.
  fireEvent.changeText(screen.getByLabelText('Phone number'), '+2');
  expect(onChange).toHaveBeenLastCalledWith({ countryCode: 'US', number: '2' });
});

test('the prompt hands over valid numbers only, until the guest declines', () => {
  const onSavePress = jest.fn();
  const { rerender } = render(<PhoneNumberPrompt onSavePress={onSavePress} showInput />);
  const field = screen.getByLabelText('Phone number');
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));

  // The message is mounted already but hidden, and text queries pass over hidden elements.
  expect(screen.queryByText('Field is required')).toBeNull();
  save();
  expect(screen.getByText('Field is required')).toBeTruthy();
  fireEvent.changeText(field, '213');
  expect(screen.queryByText('Phone number is invalid')).toBeNull();
  // The keyboard's submit key has to judge the number just as the button does.
  fireEvent(field, 'submitEditing');
  expect(screen.getByText('Phone number is invalid')).toBeTruthy();
  expect(onSavePress).not.toHaveBeenCalled();
  fireEvent.changeText(field, '(213) 373-4253');
  save();
  expect(onSavePress).toHaveBeenCalledWith({ countryCode: 'US', number: '2133734253' });

  fireEvent.press(screen.getByRole('button', { name: 'Not right now' }));
  // The guest has declined by now, so even `saved` must not bring the note up.
  rerender(<PhoneNumberPrompt onSavePress={onSavePress} showInput saved />);
  expect(screen.getByText(/Enjoy your visit!/)).toBeTruthy();
});
