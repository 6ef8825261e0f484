/*
 * Drives the carousel by made-up layout, scroll and touch events, since no real layout happens in
 * a test. `measure` gives the strip a width of 300, so page n starts at x = 300 * n. The tests
 * then look at the counter text, the reported pages and the calls of the mocked `scrollTo`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { Carousel } from './Carousel';

const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockReturnValue(undefined);
const pagesOf = (count: number) => Array.from({ length: count }, (_, page) => <Text key={page}>Page</Text>);

const strip = () => screen.UNSAFE_getByType(ScrollView);
const measure = () => fireEvent(strip(), 'layout', { nativeEvent: { layout: { width: 300 } } });
const swipeTo = (x: number) => fireEvent.scroll(strip(), { nativeEvent: { contentOffset: { x } } });

test('reports the page in sight', () => {
  const setCurrentIndex = jest.fn();
  render(
    <Carousel pagination="counter" setCurrentIndex={setCurrentIndex}>
      {pagesOf(12)}
    </Carousel>,
  );
  measure();
  // 140 / 300 rounds to page 0, which is already in sight, so nothing is reported. 590 / 300
  // rounds to page 2.
  swipeTo(140);
  swipeTo(590);
  expect(screen.getByText('3 of 12')).toBeOnTheScreen();
  expect(setCurrentIndex.mock.calls).toEqual([[0], [2]]);
});

test('goes to the last page when the one in sight is gone', () => {
  const setCurrentIndex = jest.fn();
  const carousel = (count: number) => (
    <Carousel pagination="counter" index={4} setCurrentIndex={setCurrentIndex}>
      {pagesOf(count)}
    </Carousel>
  );
  render(carousel(5));
  measure();
  screen.rerender(carousel(3));
  expect(screen.getByText('3 of 3')).toBeOnTheScreen();
  // Of three pages the last has index 2, and 2 * 300 is 600.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 600, animated: true });
  expect(setCurrentIndex.mock.calls).toEqual([[4], [2]]);
  // A single page is shown without strip or pagination.
  screen.rerender(carousel(1));
  expect(screen.queryByText(/ of /)).toBeNull();
});

test('follows its owner, who hears of swipes too', () => {
  const carousel = (index: number) => (
    <Carousel manualScroll disableScroll index={index}>
      {pagesOf(5)}
    </Carousel>
  );
  render(carousel(0));
  measure();
  // Forgets earlier calls, so that just the moves caused by a new `index` are counted.
  scrollTo.mockClear();
  screen.rerender(carousel(1));
  expect(scrollTo.mock.calls).toEqual([[{ x: 300, animated: true }]]);
  swipeTo(600);
  // The swipe has already made page 2 the aim, so the same `index` coming back from the owner must
  // not scroll again.
  screen.rerender(carousel(2));
  expect(scrollTo).toHaveBeenCalledTimes(1);
});

test('in a list it has only the page in sight until it is touched', () => {
  render(<Carousel waitsForTouch>{pagesOf(5)}</Carousel>);
  expect(screen.getAllByText('Page')).toHaveLength(1);
  fireEvent(strip(), 'touchStart');
  // A touch lets the neighbours of the page in sight be drawn too. The first page has one, and the
  // other three stay blank.
  expect(screen.getAllByText('Page')).toHaveLength(2);
});
