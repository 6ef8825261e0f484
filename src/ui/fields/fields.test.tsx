/*
 * Renders the fields and checks what a user would notice: border colours, the way of the return
 * key, the cursor in a masked number, and what check boxes and date fields report or allow. The
 * platform's text input helpers are mocks here, so cursor places are fed in and read back as
 * numbers.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Palette } from '@/palette';
import { textInputExtras } from '@/platform/text-input';
import { CheckBox } from './CheckBox';
import { DateField } from './DateField';
import { Field, type FieldProps } from './Field';

// An explicit `editable: undefined` has to count as editable, like leaving it out. The last two
// rows check which state wins: a warning over disabled, a missed value over success.
test.each<[FieldProps, keyof typeof Palette]>([
  [{}, 'fogGray'],
  [{ value: 'Rex' }, 'softGray'],
  [{ editable: false }, 'softGray'],
  [{ editable: undefined }, 'fogGray'],
  [{ editable: false, status: 'warning' }, 'alertWarning500'],
  [{ status: 'success', missedValue: true }, 'alertError500'],
])('a field with %j has a border in %s', (props, color) => {
  render(<Field {...props} testID="field" />);
  expect(StyleSheet.flatten(screen.getByTestId('field').props.style).borderColor).toBe(Palette[color]);
});

test('the return key goes on to the next field and leaves the keyboard up', () => {
  const focus = jest.fn();
  const onSubmitEditing = jest.fn();
  render(<Field testID="first" nextField={{ current: { focus } }} onSubmitEditing={onSubmitEditing} />);
  const first = screen.getByTestId('first');
  fireEvent(first, 'submitEditing');
  expect(focus).toHaveBeenCalled();
  // With a next field the caller's own handler is passed over.
  expect(onSubmitEditing).not.toHaveBeenCalled();
  expect(first.props.blurOnSubmit).toBe(false);
});

test('a digit typed in the middle of a masked number keeps the cursor behind it', () => {
  const Phone = () => {
    const [digits, setDigits] = useState('2133734253');
    return <Field mask="([000]) [000]-[0000]" testID="phone" value={digits} onChangeText={setDigits} />;
  };
  render(<Phone />);
  const phone = screen.getByTestId('phone');
  // The 9 was typed behind "(213", so the cursor now stands at 5. The mock must be set before the
  // change event, which reads it.
  jest.mocked(textInputExtras.cursorAfter).mockReturnValueOnce(5);
  fireEvent(phone, 'change', {});
  // Same order as on a device: `change` stores the cursor, then `changeText` uses it. The first 5
  // signs, "(2139", hold 4 digits, and the fourth digit of the new text ends at 7.
  fireEvent.changeText(phone, '(2139) 373-4253');
  expect(phone.props.value).toBe('(213) 937-34253');
  expect(textInputExtras.placeCursor).toHaveBeenLastCalledWith(expect.anything(), 7);
});

test('a check box reports the opposite of its state, and nothing when disabled', () => {
  const onChecked = jest.fn();
  render(<CheckBox checked onChecked={onChecked} />);
  fireEvent.press(screen.getByRole('checkbox', { checked: true }));
  expect(onChecked.mock.calls).toEqual([[false]]);
  screen.rerender(<CheckBox checked disabled onChecked={onChecked} />);
  fireEvent.press(screen.getByRole('checkbox', { disabled: true }));
  expect(onChecked).toHaveBeenCalledTimes(1);
});

test('a date field without anything to do is disabled', () => {
  render(<DateField />);
  expect(screen.getByRole('button', { name: 'Any date' })).toBeDisabled();
});
