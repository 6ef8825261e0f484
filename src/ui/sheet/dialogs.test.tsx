/*
 * Checks the dialogs built on the common sheet by pressing what a user would press: questions must
 * ignore every press while their action is under way, and the option sheet must hand over the last
 * choice or nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { OptionWheel } from '@/platform/option-wheel';
import { ConfirmSheet } from './ConfirmSheet';
import { OptionWheelSheet } from './OptionWheelSheet';
import { WarningModal } from './WarningModal';

/**
 * One mock serves as confirm, cancel and close, so a single check at the end covers all three.
 */
const press = jest.fn();
const underWay = { present: true, loading: true, onClose: press };

test.each([
  <ConfirmSheet key="sheet" {...underWay} confirmTitle="Delete it" onConfirm={press} />,
  <WarningModal
    key="card"
    {...underWay}
    text=""
    buttonTitle="Delete it"
    secondaryButtonTitle="Cancel"
    onSumbit={press}
  />,
])('what was confirmed can neither be confirmed again nor called off while it is under way', (question) => {
  render(question);
  fireEvent.press(screen.getByText('Delete it'));
  fireEvent.press(screen.getByText('Cancel'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(press).not.toHaveBeenCalled();
});

// Turning to 0 and then 1 hands over only 'husky', the last position. Without a turn there is no
// index, so `onChoose` isn't called, although the wheel stands at the first option.
test.each([
  [[], []],
  [[0, 1], ['husky']],
])('a wheel turned to %j hands over %j with "Done"', (turns, chosen) => {
  const onChoose = jest.fn();
  const items = [
    { label: 'Corgi', value: 'corgi' },
    { label: 'Husky', value: 'husky' },
  ];
  render(<OptionWheelSheet present onClose={jest.fn()} items={items} onChoose={onChoose} />);
  for (const index of turns) fireEvent(screen.UNSAFE_getByType(OptionWheel), 'turn', index);
  fireEvent.press(screen.getByText('Done'));
  // Flattening keeps the number of calls visible: a second call would add another value.
  expect(onChoose.mock.calls.flat()).toEqual(chosen);
});
