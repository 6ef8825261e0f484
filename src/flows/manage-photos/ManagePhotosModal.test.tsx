/*
 * Checks the photo screen for spots and for dogs, and how `withOrder` merges a new order into a
 * list with removed photos. The screen gets a faked route and navigation, so the tests read its
 * result from the `onDonePress` mock.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ManagePhotosModal } from './ManagePhotosModal';
import { withOrder } from './photoList';

const record = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    id: `${index + 1}`,
    image: 'https://fennock.example/1.jpg',
  }));

const open = (record: object) => {
  const onDonePress = jest.fn();
  const goBack = jest.fn();
  const props = { route: { params: { ...record, onDonePress } }, navigation: { goBack } };
  render(<ManagePhotosModal {...(props as unknown as Parameters<typeof ManagePhotosModal>[0])} />);
  // The test renderer measures nothing, so the grid is given its width by hand.
  fireEvent(screen.getByTestId('cells'), 'layout', { nativeEvent: { layout: { width: 390 } } });
  // Looks the button up anew at each press: once photo 1 is gone, the next one takes its number.
  const removeFirst = () => fireEvent.press(screen.getByRole('button', { name: 'Remove photo 1' }));
  return { onDonePress, goBack, removeFirst };
};

test('a spot keeps four photos, and "Done" hands back all with what became of them', () => {
  const { onDonePress, goBack, removeFirst } = open({ spot: { id: '1', accessPhotos: record(6) } });
  removeFirst();
  removeFirst();
  // Six photos become five, then four; this third press is refused.
  removeFirst();
  expect(screen.getByText('At least 4 photos are required')).toBeTruthy();
  // Photo 1 on the screen is now the one with id 3. The text is one character longer than the 150
  // that are kept.
  fireEvent.changeText(screen.getByLabelText('Caption of photo 1'), 'x'.repeat(151));
  expect(goBack).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(onDonePress).toHaveBeenCalledWith([
    expect.objectContaining({ id: '1', _destroy: true }),
    expect.objectContaining({ id: '2', _destroy: true }),
    expect.objectContaining({ id: '3', caption: 'x'.repeat(150) }),
    ...['4', '5', '6'].map((id) => expect.objectContaining({ id })),
  ]);
  expect(goBack).toHaveBeenCalled();
});

test('a dog may lose all its photos, which have no captions', () => {
  const { onDonePress, removeFirst } = open({ dog: { id: '1', photos: record(2) } });
  expect(screen.queryByPlaceholderText('Add optional caption…')).toBeNull();
  removeFirst();
  removeFirst();
  expect(screen.queryAllByRole('button', { name: /^Remove/ })).toHaveLength(0);
  expect(onDonePress).not.toHaveBeenCalled();
});

test('a new order leaves removed photos where they were', () => {
  const [a, b, c] = [{ id: 'a' }, { id: 'b', _destroy: true }, { id: 'c' }];
  // `c` and `a` fill the first and third places, which the kept photos held, and `b` stays second.
  expect(withOrder([a, b, c], [c, a])).toEqual([c, b, a]);
});
