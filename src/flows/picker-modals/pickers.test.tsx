/*
 * Checks when and in what order the picker sheets report back. Callbacks write to one shared log,
 * and `finishDelays` runs the closing to its end, so each test can compare the whole sequence.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { finishDelays } from '@/ui/sheet/afterDelay';
import { AvailabilityWindowModal } from './AvailabilityWindowModal';
import { PickerDogsModal } from './PickerDogsModal';

const press = (text: string) => fireEvent.press(screen.getByText(text));

const events: string[] = [];
const onModalHide = () => events.push('hidden');

// Empties the array in place, as the callbacks hold on to this very one.
beforeEach(() => events.splice(0));

test('a pick is handed over once the sheet has gone', () => {
  const dogs = [
    { id: '1', name: 'Biscuit', breeds: ['Beagle', 'Collie'] },
    { id: '2', name: 'Maple' },
  ];
  render(
    <PickerDogsModal
      dogs={dogs}
      onPress={({ name }) => events.push(String(name))}
      onModalHide={onModalHide}
    />,
  );
  press('Beagle, Collie');
  // The tap alone must hand over nothing yet.
  expect(events).toEqual([]);
  act(finishDelays);
  expect(events).toEqual(['hidden', 'Biscuit']);
});

// Both rows mark "Indefinitely" first; only the button makes it count, while closing logs nothing
// but the hiding.
test.each([
  ['Apply changes', ['hidden', 'null']],
  ['Close', ['hidden']],
])('a booking window counts when applied: %s', (button, expected) => {
  render(
    <AvailabilityWindowModal
      type="guest"
      selected="30"
      onApplyPress={(value) => events.push(String(value))}
      onModalHide={onModalHide}
    />,
  );
  // The string "30" has to mark the option whose value is a number.
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('30 days');
  press('Indefinitely');
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Indefinitely');
  fireEvent.press(screen.getByRole('button', { name: button }));
  act(finishDelays);
  expect(events).toEqual(expected);
});
