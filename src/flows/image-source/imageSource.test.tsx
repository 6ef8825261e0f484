/*
 * Opens the sheet twice through the provider's hook: once to choose a row, once to close it
 * without choosing. `finishDelays` stands between a press and the checks on what it ran.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { firstPress, secondPress } from '../../../tests/doublePress';
import { finishDelays } from '@/ui/sheet/afterDelay';
import { ImagePickerProvider, useImagePickerModal } from './ImagePickerProvider';

const actions = { onTakePhotoPress: jest.fn(), onOpenGalleryPress: jest.fn() };

test('the chosen action runs alone, some time after the sheet has closed', () => {
  const { result } = renderHook(useImagePickerModal, { wrapper: ImagePickerProvider });
  act(() => result.current(actions));
  expect(screen.getByText('Select image')).toBeOnTheScreen();
  expect(screen.queryByText('Files')).toBeNull();
  firstPress(screen.getByText('Gallery'));
  // A second press lands on another row while the first action is still waiting; only the first
  // may count.
  secondPress(screen.getByText('Take a photo'));
  expect(actions.onOpenGalleryPress).not.toHaveBeenCalled();
  act(finishDelays);
  expect(actions.onOpenGalleryPress).toHaveBeenCalledTimes(1);
  expect(actions.onTakePhotoPress).not.toHaveBeenCalled();

  const onPickFilePress = jest.fn();
  act(() => result.current({ ...actions, onPickFilePress }));
  expect(screen.getByText('Select attachment')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Runs out the delays before the last check, so that an action still waiting would show up.
  act(finishDelays);
  expect(screen.queryByText('Files')).toBeNull();
  expect(onPickFilePress).not.toHaveBeenCalled();
});
