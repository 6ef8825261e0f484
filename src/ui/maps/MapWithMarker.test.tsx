/*
 * Checks when the map is drawn, what marks the place on it, and how the position button moves it.
 * The region passed to the map element tells where it looks, and `readPosition` is a mock that
 * gives `device` unless a test makes it reject once. `pressButton` wraps the press in an async
 * `act`, so the promise behind it has settled before the expectations run.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { readPosition } from '@/platform/position';
import { MapWithMarker } from './MapWithMarker';

const spot = { latitude: 47.65, longitude: -122.4 };
const device = { latitude: 47.6, longitude: -122.3 };

const region = () => screen.getByTestId('map').props.region;
const pressButton = () => act(async () => fireEvent.press(screen.getByLabelText('My position')));

// Both coordinates at zero count as no place, while a single one is enough: the missing latitude
// is then drawn as 0.
test.each([
  [{}, false],
  [{ latitude: 0, longitude: 0 }, false],
  [{ longitude: -122.4 }, true],
])('a place at %j is drawn: %s', (place, drawn) => {
  render(<MapWithMarker {...place} height={200} />);
  expect(Boolean(screen.queryByTestId('map'))).toBe(drawn);
});

test('guests see the surroundings of a spot, not its point', () => {
  const { rerender } = render(<MapWithMarker {...spot} height={200} />);
  expect(screen.getByTestId('circle').props.radius).toBe(300);
  expect(screen.queryByTestId('marker')).toBeNull();
  rerender(<MapWithMarker {...spot} height={200} isRealPosition />);
  expect(screen.getByTestId('marker').props.coordinate).toMatchObject(spot);
});

test('the button moves the map to the device until the place changes, and hands the position on', async () => {
  const onDraggEnd = jest.fn();
  const map = (place: typeof spot) => <MapWithMarker {...place} height={200} onDraggEnd={onDraggEnd} />;
  const { rerender } = render(map(spot));
  await pressButton();
  expect(onDraggEnd).toHaveBeenCalledWith(expect.objectContaining(device));
  expect(region()).toEqual({ ...device, latitudeDelta: 0.01, longitudeDelta: 0.01 });
  // New coordinates make a new place, which ends the stay at the device.
  rerender(map({ latitude: 30.2, longitude: -97.7 }));
  expect(region()).toMatchObject({ latitude: 30.2, longitude: -97.7 });
});

test('without a position the map stays and an alert says why, but only while the map is there', async () => {
  jest.mocked(readPosition).mockRejectedValueOnce(new Error('Timeout'));
  const { unmount } = render(<MapWithMarker {...spot} height={200} />);
  await pressButton();
  expect(region()).toMatchObject(spot);
  expect(showAlert).toHaveBeenCalledWith('Position unavailable', expect.anything(), expect.anything());

  jest.mocked(readPosition).mockRejectedValueOnce(new Error('Timeout'));
  // Pressed without waiting, so that the map is gone before the rejection arrives.
  fireEvent.press(screen.getByLabelText('My position'));
  unmount();
  // Lets the pending rejection run its handlers; without it the count below would prove nothing.
  await act(async () => undefined);
  // The one call is that of the first press.
  expect(showAlert).toHaveBeenCalledTimes(1);
});
