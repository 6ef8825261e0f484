/*
 * Checks how many dashes `DashedText` draws for a measured width.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { DashedText } from './DashedText';

// One dash per full 5 and one more: 12 gives 2 + 1, 100 gives 20 + 1.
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
