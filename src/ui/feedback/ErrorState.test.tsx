/*
 * Checks that a tap on the error message goes back once and also takes the message away.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ErrorState } from './ErrorState';

const mockGoBack = jest.fn();
// Jest lifts this call above the imports and allows outer variables in it if their names begin
// with "mock". `mockGoBack` is read when the hook runs, after it has been set.
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ goBack: mockGoBack }) }));

test('a tap on the message leaves the screen', () => {
  render(<ErrorState text="No such spot" />);
  expect(mockGoBack).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('No such spot'));
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('No such spot')).toBeNull();
});
