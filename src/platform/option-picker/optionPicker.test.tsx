/*
 * Follows the iOS picker through one closing and reopening.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { OptionPicker } from './index.ios';

test('a press that comes while the wheel slides away doesn’t count, and a later one opens it again', async () => {
  render(<OptionPicker items={[{ label: 'Daily', value: 1 }]} value={1} onChoose={() => undefined} />);
  const press = () => fireEvent.press(screen.getByRole('combobox'));
  press();
  fireEvent.press(screen.getByText('Done'));
  // The wheel is still sliding, so the button is disabled and this press reaches no handler.
  press();
  expect(screen.queryByText('Done')).toBeNull();
  // The slide takes 500 ms, within the 1000 ms that waitFor allows by default.
  await waitFor(() => expect(screen.getByRole('combobox')).toBeEnabled());
  press();
  expect(screen.getByText('Done')).toBeOnTheScreen();
});
