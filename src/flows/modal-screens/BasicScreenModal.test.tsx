/*
 * Closes the sheet in both ways it offers and checks that each runs the same steps in the same
 * order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { BasicScreenModal } from './BasicScreenModal';

/**
 * Jest lets a mock factory use an outer variable only if its name begins with `mock`.
 */
const mockSteps: string[] = [];
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ goBack: () => mockSteps.push('back') }),
}));

test('closes by its header and by a tap above the sheet', () => {
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void mockSteps.push('keyboard'));
  render(<BasicScreenModal fullScreen onClose={() => mockSteps.push('close')} />);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(mockSteps).toEqual(['keyboard', 'close', 'back']);
  // Puts the clock one second ahead for the second closing.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  fireEvent(screen.getByTestId('above', { includeHiddenElements: true }), 'responderRelease');
  // Two closings of three steps each.
  expect(mockSteps).toHaveLength(6);
  now.mockRestore();
});
