/*
 * Checks how ratings turn into stars, when those stars can be pressed, and which texts a spot's
 * card shows. The star cases call `starsOf` directly and draw its result as symbols, while the
 * others render the components.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SpotMetaChips } from './SpotMetaChips';
import { StarLine } from './StarLine';
import { starsOf } from './starsOf';

const symbols = { full: '★', half: '⯨', empty: '☆' };

test.each([
  [5, '★★★★★'],
  [4.56, '★★★★⯨'],
  [4.5, '★★★★⯨'],
  [4.45, '★★★★☆'],
  [4.99, '★★★★☆'],
  [0.5, '⯨☆☆☆☆'],
  [null, '☆☆☆☆☆'],
])('a rating of %s shows %s', (rating, line) => {
  expect(
    starsOf(rating)
      .map((star) => symbols[star])
      .join(''),
  ).toBe(line);
});

test('a pressed star is the new rating', () => {
  const onStarPress = jest.fn();
  render(<StarLine rating={3} onStarPress={onStarPress} />);
  fireEvent.press(screen.getByLabelText('5 of 5'));
  // Expects a single call with the star's number alone, without the press event.
  expect(onStarPress.mock.calls).toEqual([[5]]);
});

// The label "1 of 5" exists on the pressable stars only, so its absence shows that plain views
// were drawn.
test('stars to read take no press from what they stand on, as buttons would in a browser', () => {
  render(<StarLine rating={3} />);
  expect(screen.queryByLabelText('1 of 5')).not.toBeOnTheScreen();
});

const here = { latitude: 47.6, longitude: -122.3 };
const seattle = { city: 'Seattle', stateShort: 'wa' };

// The expected texts include the rounding and the units. The review count is formatted with
// `toLocaleString` here too, because its separator depends on the locale the test runs in.
test.each([
  [{ ...seattle, distanceFrom: 1.44 }, here, ['Seattle, WA • 1.4 mi from you']],
  [{ ...seattle, distanceFrom: 250 }, here, ['Seattle, WA']],
  [{ ...seattle, distanceFrom: 1.44 }, undefined, ['Seattle, WA']],
  [{ price: 12.5 }, here, ['12.50 credits']],
  [{ enclosureType: 'UNFENCED', size: 0.5 }, here, ['Unfenced', '0.5 acres']],
  [{ rating: 4.8, reviewsCount: 1001 }, here, ['4.80', `(${(1001).toLocaleString()})`]],
])('a spot with %j', (spot, currentPosition, texts) => {
  render(<SpotMetaChips spot={spot} currentPosition={currentPosition} />);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});
