/*
 * Draws the picker twice with the same value but different onChange functions, while a mock of the
 * library's component records its props. Both drawings must hand over the very same callbacks, and
 * a choice must reach only the newer onChange.
 */
import type DateTimePicker from '@react-native-community/datetimepicker';
import { render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { DatePicker } from './index';

type Picker = ComponentProps<typeof DateTimePicker>;

const mockPicker = jest.fn<null, [Picker]>(() => null);
// Jest lifts this call above the declarations and lets its factory use outside variables only when
// their names begin with "mock". The arrow function reads mockPicker when it is drawn, by which
// time it is set.
jest.mock('@react-native-community/datetimepicker', () => (props: Picker) => mockPicker(props));

test('a page that draws itself again leaves Android’s open dialog as it is, and hears of the choice', () => {
  const value = new Date('2027-02-08T10:00:00Z');
  const choices = [jest.fn(), jest.fn()] as const;
  const { rerender } = render(<DatePicker mode="date" value={value} onChange={choices[0]} />);
  rerender(<DatePicker mode="date" value={value} onChange={choices[1]} />);

  // The library opens the dialog with each new value or function.
  const [first, second] = mockPicker.mock.calls.map(
    ([{ onValueChange, onDismiss, onNeutralButtonPress }]) => [
      onValueChange,
      onDismiss,
      onNeutralButtonPress,
    ],
  );
  second!.forEach((report, index) => expect(report).toBe(first![index]));
  mockPicker.mock.lastCall![0].onValueChange!({} as never, value);
  expect(choices.map(({ mock }) => mock.calls)).toEqual([[], [[value]]]);
});
