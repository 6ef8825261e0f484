/*
 * Runs the address field against a local test server: `show` renders it, focuses it and types a
 * query, then each test presses the suggestion that comes back. What reaches `setLocation` is
 * checked for a details request that succeeds and for one that fails. The server must be up and
 * its address stored before the component is first required, hence the `require` inside `show`.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { startServer } from '../../../tests/server';
import type { PlaceField } from './usePlaceSearch';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  localStorage.setItem('fast:url', server.url);
});
afterAll(() => server.stop());

const show = () => {
  // Loaded now, because it takes the server's address at its start.
  const { LocationAutocomplete } =
    require('./LocationAutocomplete') as typeof import('./LocationAutocomplete');
  const field = createRef<PlaceField>();
  const setLocation = jest.fn();
  render(<LocationAutocomplete autocompleteRef={field} setLocation={setLocation} placeholder="Address" />);
  const input = screen.getByPlaceholderText('Address');
  fireEvent(input, 'focus');
  fireEvent.changeText(input, 'green lake');
  return { field, input, setLocation };
};

const GREEN_LAKE = /^Green Lake Park, /;

test('a chosen place gives its point; clearing the field keeps it with the caller', async () => {
  const { field, input, setLocation } = show();
  fireEvent.press(await screen.findByText(GREEN_LAKE));
  await waitFor(() =>
    expect(setLocation).toHaveBeenCalledWith({
      text: expect.stringMatching(GREEN_LAKE),
      latitude: 47.6803,
      longitude: -122.3286,
    }),
  );
  expect(field.current?.getAddressText()).toMatch(GREEN_LAKE);
  // Choosing empties the suggestions, and the field holds its text as a value, so no text node
  // matches any more.
  expect(screen.queryByText(GREEN_LAKE)).toBeNull();

  fireEvent.press(screen.getByLabelText('Clear'));
  expect(input.props.value).toBe('');
  // Clearing runs `onType` and not `setLocation`, so the one call is still that of the choice.
  expect(setLocation).toHaveBeenCalledTimes(1);
});

test('a place whose details can’t be had comes without a point', async () => {
  const { setLocation } = show();
  const suggestion = await screen.findByText(GREEN_LAKE);
  // Set up only once the suggestion is on screen, so the search gets its real answer and the
  // rejection hits the details request.
  jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new Error('Network request failed'));
  fireEvent.press(suggestion);
  await waitFor(() => expect(setLocation).toHaveBeenCalledWith({ text: expect.stringMatching(GREEN_LAKE) }));
});
