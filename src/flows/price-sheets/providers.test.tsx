/*
 * Opens a sheet through its real provider and hook, and follows it from the first record until it
 * has gone.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { finishDelays } from '@/ui/sheet/afterDelay';
import { BasePriceProvider, useBasePriceModal } from './providers';

test('a sheet shows the latest record that it was opened with, until it has hidden', () => {
  const { result } = renderHook(useBasePriceModal, { wrapper: BasePriceProvider });
  // The opener is kept from the first render; it must stay the same function after records change.
  const open = result.current;
  act(() => open({ price: 20, dogs: 1, hours: 1, extras: 0 }));
  act(() => open({ price: 30, dogs: 1, hours: 1, extras: 0 }));
  expect(screen.getByText('30 x 1 Dog x 1 hour')).toBeOnTheScreen();
  expect(result.current).toBe(open);

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Closing clears the record, yet the lines remain until the delays have run.
  expect(screen.getByText('30 x 1 Dog x 1 hour')).toBeOnTheScreen();
  act(finishDelays);
  expect(screen.toJSON()).toBeNull();
});
