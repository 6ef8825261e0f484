import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { CheckBox } from './CheckBox';
import { DashedText } from './DashedText';
import { DateField } from './DateField';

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

test.each([
  [100, 21],
  [12, 3],
])('a line %i wide has %i dashes', (width, dashes) => {
  render(
    <DashedText>
      <Text>Woof</Text>
    </DashedText>,
  );
  fireEvent(screen.getByText('Woof'), 'layout', { nativeEvent: { layout: { width } } });
  const boxAndLine = 2;
  expect(screen.UNSAFE_getAllByType(View)).toHaveLength(boxAndLine + dashes);
});
