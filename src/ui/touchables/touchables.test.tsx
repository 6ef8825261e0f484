/*
 * Taps the double-tap pressable at chosen moments of a fake clock and compares the reports, then
 * checks which address the Facebook logo opens with and without the app.
 */
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { socialPages } from '@/data/client/environmentConfig';
import { links } from '@/platform/links';
import { SocialMediaWidget } from './SocialMediaWidget';
import { TouchableDoubleTap } from './TouchableDoubleTap';

describe('a pressable for single and double taps', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Each number is the wait before a tap, so [0, 200, 100] taps at 0, 200 and 300 ms. `pageX`
  // carries the tap's index: "double 1" means that the second tap's event was handed on. The
  // returned list goes on filling as the clock moves.
  const tapAt = (waits: number[]) => {
    const taps: string[] = [];
    render(
      <TouchableDoubleTap
        testID="photo"
        onPress={({ nativeEvent }) => taps.push(`single ${nativeEvent.pageX}`)}
        onDoublePress={({ nativeEvent }) => taps.push(`double ${nativeEvent.pageX}`)}
      >
        <Text>Photo</Text>
      </TouchableDoubleTap>,
    );
    waits.forEach((wait, index) => {
      act(() => jest.advanceTimersByTime(wait));
      // The component calls `persist` on a first tap, so this made-up event has to have it.
      fireEvent.press(screen.getByTestId('photo'), { nativeEvent: { pageX: index }, persist: jest.fn() });
    });
    return taps;
  };

  // At 600 ms the first tap has already been reported and the second begins a new wait. After a
  // double tap nothing is pending, so a third tap counts as a first one.
  test.each([
    [[0], ['single 0']],
    [[0, 200], ['double 1']],
    [
      [0, 600],
      ['single 0', 'single 1'],
    ],
    [
      [0, 200, 100],
      ['double 1', 'single 2'],
    ],
  ])('taps after %j ms are %j', (waits, expected) => {
    const taps = tapAt(waits);
    // A last tap still waiting is reported only when its 500 ms are over.
    act(() => jest.advanceTimersByTime(500));
    expect(taps).toEqual(expected);
  });

  test('reports nothing once it is gone', () => {
    const taps = tapAt([0]);
    screen.unmount();
    // Runs past the moment at which the tap would have been reported, had unmounting not cleared
    // its timer.
    jest.advanceTimersByTime(500);
    expect(taps).toEqual([]);
  });
});

test.each([
  [true, expect.stringMatching(/^fb:\/\/profile\/\d+$/)],
  [false, socialPages.facebookReviews],
])('opens the Facebook page where the app is there: %s', async (hasApp, address) => {
  jest.mocked(links.canOpen).mockResolvedValueOnce(hasApp);
  render(<SocialMediaWidget />);
  await userEvent.press(screen.getByLabelText('Facebook'));
  await waitFor(() => expect(links.open).toHaveBeenCalledWith(address));
  expect(links.open).toHaveBeenCalledTimes(1);
});
