/*
 * Tests the buttons through what a user can reach: roles, names and presses. The simple ones get
 * mock callbacks, while the share button runs against the marketplace helper, whose recorded
 * requests show what was asked for. Its last part swaps the link of the shared `graphqlClient` for
 * a failing one, so the order of the steps in that test matters.
 */
import { ApolloLink } from '@apollo/client';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { throwError } from 'rxjs';
import { graphqlClient } from '@/data/client/graphqlClient';
import { share } from '@/platform/sharing';
import { openMarketplace } from '../../../tests/marketplace';
import { Button } from './Button';
import { InputClearButton } from './InputClearButton';
import { MembershipButton } from './MembershipButton';
import { SecondaryButton } from './SecondaryButton';
import { ShareButton } from './ShareButton';

test.each([Button, SecondaryButton, MembershipButton])('%p rests while it loads', (AnyButton) => {
  const onPress = jest.fn();
  const { rerender } = render(<AnyButton title="Book" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Book' }));
  rerender(<AnyButton title="Book" onPress={onPress} loading />);
  // This press must not count: the handler is the same one as before, so the single expected call
  // is the press made before loading.
  fireEvent.press(screen.getByRole('button', { name: 'Book', busy: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("a caller's height changes the secondary button, never the main one", () => {
  render(
    <>
      <Button title="Main" style={{ height: 60 }} />
      <SecondaryButton title="Secondary" style={{ height: 60 }} />
    </>,
  );
  const heights = screen.getAllByRole('button').map(({ props }) => StyleSheet.flatten(props.style).height);
  // The heights come in drawing order: 48 is the main button's, though it was given 60 as well.
  expect(heights).toEqual([48, 60]);
});

test('the clear button empties a place field before its suggestions follow', () => {
  const calls: string[] = [];
  const note = (name: string) => (text: string) => calls.push(`${name} "${text}"`);
  const field = { setAddressText: note('address'), handleChangeText: note('suggestions') };
  const { rerender } = render(
    <InputClearButton autocompleteRef={{ current: field }} setText={note('text')} />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  // The order is part of the contract: the address field is emptied first, and the suggestions
  // hear of the empty text last.
  expect(calls).toEqual(['address ""', 'text ""', 'suggestions ""']);

  rerender(<InputClearButton autocompleteRef={{ current: null }} setText={note('alone')} />);
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  // `slice(3)` skips the calls of the first press. With no field behind the ref, only `setText` is
  // left to call.
  expect(calls.slice(3)).toEqual(['alone ""']);
});

test('a spot is shared with its tracked link, and not at all without one', async () => {
  const { requests } = await openMarketplace();
  render(<ShareButton spot={{ id: '101', title: 'Willow Run' }} source="spot_tile_share" />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Share' }));
  press();
  await waitFor(() => expect(share).toHaveBeenCalled());
  expect(share).toHaveBeenCalledWith({ text: expect.stringMatching(/^Willow Run\nhttps:\S+$/) });
  expect(requests[0]?.variables).toEqual({ id: '101', medium: 'mobileapp', source: 'spot_tile_share' });

  // The same query with the same variables could be answered from the cache, and the press would
  // then never reach the failing link.
  await graphqlClient.clearStore();
  const refuse = jest.fn(() => throwError(() => new Error('No network')));
  graphqlClient.setLink(new ApolloLink(refuse));
  press();
  await waitFor(() => expect(refuse).toHaveBeenCalled());
  // Lets the rejected query run its course, so that a share made after the failure would still be
  // counted below.
  await new Promise(setImmediate);
  expect(share).toHaveBeenCalledTimes(1);
});
