/*
 * Checks what a picker shows and reports by pressing its options as a user would. The single
 * picker gets a fixed value, while the multiple one runs inside a small owner that stores each
 * change, because its later steps build on the earlier ones.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Multiselect } from './Multiselect';
import { PickerSelect } from './PickerSelect';

/**
 * Shared by the tests. One of them counts the calls, so an earlier test that reports a change
 * would raise the count unless mocks are cleared in between.
 */
const onChange = jest.fn();
const choose = (name: string) => fireEvent.press(screen.getByRole('option', { name }));

const HOURS = [
  { label: '1 hour', value: 1 },
  { label: '2 hours', value: 2 },
];

// In turn: the item's own label, a label that replaces it, a value outside the list shown as it
// is, and the placeholder for null.
test.each([
  [{ value: 2 }, '2 hours'],
  [{ value: 2, label: 'Two' }, 'Two'],
  [{ value: 3 }, '3'],
  [{ value: null, placeholder: 'Not selected' }, 'Not selected'],
])('a picker with %j shows "%s"', (props, text) => {
  render(<PickerSelect items={HOURS} onChange={onChange} {...props} />);
  expect(screen.getByText(text)).toBeTruthy();
});

test('the placeholder clears the value, and a disabled picker does nothing', () => {
  const props = { items: HOURS, value: 2, onChange, placeholder: 'Not selected' };
  const { rerender } = render(<PickerSelect {...props} />);
  choose('Not selected');
  expect(onChange).toHaveBeenCalledWith(null);
  rerender(<PickerSelect {...props} disabled />);
  choose('1 hour');
  // Still the one call from before the picker was disabled.
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('several values are chosen, written in and removed, each once', () => {
  const Fence = () => {
    // Starts from null, so the first choice also covers an owner without a list.
    const [value, setValue] = useState<string[] | null>(null);
    const change = (next: string[]) => {
      onChange(next);
      setValue(next);
    };
    const items = [
      { label: 'Wood', value: 'wood' },
      { label: 'Wire', value: 'wire' },
    ];
    return (
      <Multiselect
        items={items}
        value={value}
        onChange={change}
        withOther
        inputProps={{ placeholder: 'Type something' }}
      />
    );
  };
  render(<Fence />);
  choose('Wire');
  // A chosen value leaves the options.
  expect(screen.getAllByRole('option').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Wood',
    'Other',
  ]);

  choose('Other');
  fireEvent.changeText(screen.getByPlaceholderText('Type something'), 'Bamb');
  // Nobody has to press the tick.
  expect(onChange).toHaveBeenLastCalledWith(['wire', 'Bamb']);
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(onChange).toHaveBeenLastCalledWith(['wire']);
  choose('Other');
  // The cancelled text must not come back.
  expect(screen.getByPlaceholderText('Type something').props.value).toBe('');
  fireEvent.changeText(screen.getByPlaceholderText('Type something'), 'Hedge');
  fireEvent.press(screen.getByRole('button', { name: 'Add' }));
  expect(onChange).toHaveBeenLastCalledWith(['wire', 'Hedge']);
  fireEvent.press(screen.getByRole('button', { name: 'Wire' }));
  // Removing a listed value leaves the typed one in place.
  expect(onChange).toHaveBeenLastCalledWith(['Hedge']);
});
