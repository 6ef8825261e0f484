/*
 * Drives the provider through `showModal` alone, as a screen would, and looks at what is drawn.
 * The cases cover names without a sheet, a choice that waits for its sheet to hide, and the
 * replacing of one modal by another. The hiding runs on delays, so a test has to call
 * `finishHiding` before it looks at what follows a closing.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { finishDelays } from '@/ui/sheet/afterDelay';
import { ModalsName } from './ModalsName';
import { MultiModalProvider } from './MultiModalProvider';
import { type NamedModal, useShowModal } from './useShowModal';

let showModal: (modal: NamedModal) => void;

/**
 * Wrapped in `act`, so the new sheet is drawn before the next line looks for it.
 */
const open = (modal: NamedModal) => act(() => showModal(modal));
const finishHiding = () => act(finishDelays);

const spots = [
  { id: '1', title: 'Hilltop meadow' },
  { id: '2', title: 'Cedar yard' },
];
const about = (title: string) =>
  ({ name: ModalsName.TextButton, params: { title, text: `About ${title}` } }) as const;

beforeEach(() => {
  // The hook renders inside the provider and draws nothing itself, so whatever is on the screen
  // comes from a modal.
  ({ showModal } = renderHook(useShowModal, { wrapper: MultiModalProvider }).result.current);
});

test.each([ModalsName.DogsCount, ModalsName.AddEditExtras])('%i has nothing to show', (name) => {
  // The cast is needed because `name` is a union of two names here, while `NamedModal` wants one
  // per member.
  open({ name } as NamedModal);
  expect(screen.toJSON()).toBeNull();
});

test('a choice runs once the sheet has hidden, and may open the same modal again', () => {
  const onPress = jest.fn(() =>
    showModal({ name: ModalsName.PickerSpots, params: { spots, onPress: jest.fn() } }),
  );
  open({ name: ModalsName.PickerSpots, params: { spots, onPress } });
  fireEvent.press(screen.getByText('Cedar yard'));
  // The press only closes the sheet; the choice waits until it has hidden.
  expect(onPress).not.toHaveBeenCalled();
  finishHiding();
  expect(onPress.mock.calls).toEqual([[spots[1]]]);
  expect(screen.getByText('Cedar yard')).toBeOnTheScreen();
});

test('another modal drops the open one and its choice; the same one stays with new texts', () => {
  const onPress = jest.fn();
  open({ name: ModalsName.PickerSpots, params: { spots, onPress } });
  fireEvent.press(screen.getByText('Cedar yard'));
  open(about('Top spot'));
  // Kept to compare the element itself: the same one with another title proves that the sheet was
  // updated and not mounted anew.
  const sheet = screen.getByText('Top spot');
  open(about('Members'));
  expect(screen.getByText('Members')).toBe(sheet);
  // Finishes the delays that the first picker's press left behind. They must neither close the
  // sheet that replaced it nor run its choice.
  finishHiding();
  expect(screen.getByText('About Members')).toBeOnTheScreen();
  expect(onPress).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Ok, close'));
  finishHiding();
  expect(screen.toJSON()).toBeNull();
});
