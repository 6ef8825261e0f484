/*
 * Checks the loader's captions with fake timers. The waits add up, so the captions are read at
 * 799, 800, 1600 and 11,600 ms.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AnimatedPinLoader } from './AnimatedPinLoader';

test('the caption follows the time that a search takes, and stays at its last text', () => {
  jest.useFakeTimers();
  render(<AnimatedPinLoader onBackPress={jest.fn()} />);
  const expectAfter = (time: number, caption: string) => {
    act(() => jest.advanceTimersByTime(time));
    expect(screen.getByText(caption)).toBeTruthy();
  };
  expectAfter(799, 'Finding spots in your area...');
  expectAfter(1, 'Checking what’s available...');
  expectAfter(800, 'Almost ready...');
  expectAfter(10_000, 'Almost ready...');
});
