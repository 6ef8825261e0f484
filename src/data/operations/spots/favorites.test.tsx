/*
 * Checks how a like or removal spreads over the cached lists of favourites, plain and filtered,
 * before and after the server answers. Requests can be held back, which separates what the
 * optimistic response shows from what the server's answer brings. The tests rely on one of the two
 * spots passing the fence filter and the other not.
 */
import { ApolloLink } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { from, mergeMap } from 'rxjs';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { graphqlClient } from '@/data/client/graphqlClient';
import { likeSportMutation, REMOVE_FAV_SPOT, updateFavorites, useGetFavorites } from './favorites';

/**
 * Fully fenced, so it appears in the filtered view too; spot 107 appears only in the plain one.
 */
const MEADOW = '101';
const BEACH = '107';

/** Keeps requests from the server until the returned function is called. */
const holdRequests = () => {
  // A placeholder that is replaced at once, since a promise runs its executor synchronously. What
  // is returned is therefore the resolver of `gate`.
  let release = () => undefined as void;
  const gate = new Promise<void>((resolve) => (release = resolve));
  // Every operation waits for the same gate. Once it has opened, later requests pass straight
  // through.
  const held = new ApolloLink((operation, forward) => from(gate).pipe(mergeMap(() => forward(operation))));
  // The holding link goes in front of the existing one, so released requests still reach the same
  // server.
  graphqlClient.setLink(held.concat(graphqlClient.link));
  return release;
};

// `after` is what both views and the server's own record must hold in the end. The second case has
// no email, so the server refuses the addition.
test.each([
  ['stays in every view of the favourites', 'guest@fennock.example', [MEADOW, BEACH]],
  ['leaves them again when the server refuses', undefined, [MEADOW]],
])('a liked spot shows at once and %s', async (_, email, after) => {
  const { marketplace, session } = await openMarketplace('guest@fennock.example');
  // Looked up while the session still has its email; the second case clears it later, and the
  // record is needed for the last check.
  const guest = marketplace.people.find((person) => person.email === session.email);
  if (guest) guest.favoriteSpotIds = [MEADOW, BEACH];
  const { result } = renderHook(
    () => [useGetFavorites(), useGetFavorites({ filters: { enclosureType: 'FULLY_FENCED' } })],
    { wrapper: WithClient },
  );
  const shown = () => result.current.map(({ spots }) => spots?.map(({ id }) => id));
  await waitFor(() => expect(shown()).toEqual([[MEADOW, BEACH], [MEADOW]]));
  // Takes the beach out first, so that liking it below is a real addition. The filtered view never
  // had it and must stay as it is.
  await act(() =>
    graphqlClient.mutate({ mutation: REMOVE_FAV_SPOT, variables: { id: BEACH }, update: updateFavorites }),
  );
  expect(shown()).toEqual([[MEADOW], [MEADOW]]);

  session.email = email;
  // Set up only after the lists are cached: `likeSportMutation` reads the favourites before it
  // sends anything, and that read must not be held.
  const release = holdRequests();
  await act(() => likeSportMutation(BEACH));
  // The server has seen nothing yet, so this is the optimistic response. The filtered view shows
  // the beach as well, because a newly liked spot is let in without checking the filter.
  expect(shown()).toEqual([
    [MEADOW, BEACH],
    [MEADOW, BEACH],
  ]);
  await act(async () => release());
  // The third entry is the server's record, so a refusal must leave all three at the meadow alone.
  await waitFor(() => expect([...shown(), guest?.favoriteSpotIds]).toEqual([after, after, after]));
});

test('a filtered view doesn’t show the others when one of its spots goes', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  marketplace.people[0]!.favoriteSpotIds = [MEADOW, BEACH];
  const { result } = renderHook(() => useGetFavorites({ filters: { enclosureType: 'FULLY_FENCED' } }), {
    wrapper: WithClient,
  });
  await waitFor(() => expect(result.current.spots).toHaveLength(1));
  await act(() =>
    graphqlClient.mutate({ mutation: REMOVE_FAV_SPOT, variables: { id: MEADOW }, update: updateFavorites }),
  );
  // The answer to the removal is the full remaining list, `['107']`. The beach is neither the spot
  // of this call nor listed in this view, so the view ends up empty instead of gaining it.
  expect(result.current.spots).toEqual([]);
});

test('a view asks for the rest of a liked spot that the cache doesn’t know whole', async () => {
  await openMarketplace('guest@fennock.example');
  const { result } = renderHook(() => useGetFavorites(), { wrapper: WithClient });
  // The meadow isn't among these three, so the cache has not learned its details from this list.
  await waitFor(() => expect(result.current.spots).toHaveLength(3));
  await act(() => likeSportMutation(MEADOW));
  // The optimistic entry has only an id. A city on the last spot proves that the view went to the
  // server for the missing fields.
  await waitFor(() => expect(result.current.spots?.at(-1)).toMatchObject({ id: MEADOW, city: 'Seattle' }));
});
