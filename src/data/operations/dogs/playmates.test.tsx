/*
 * Runs the playmate hooks against the marketplace of the test helpers, all three in one render. It
 * reads the candidates near a point, likes two of them, passes on a third, and reads the list
 * again. The second read has to follow the swipes, because the hook's count comes from its latest
 * answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { graphqlClient } from '@/data/client/graphqlClient';
import { useDogsForPlaymates, useSwipeLeft, useSwipeRight } from './playmates';

const HERE = { lat: 47.6, lng: -122.3 };

test('a like of a dog that likes this one too is a match, and neither comes up again', async () => {
  const { requests } = await openMarketplace('guest@fennock.example');
  // `loading` and `error` of the last spread hook win here, so the test leans only on the
  // functions and `totalCount`, which do not collide.
  const { result } = renderHook(() => ({ ...useDogsForPlaymates(), ...useSwipeLeft(), ...useSwipeRight() }), {
    wrapper: WithClient,
  });
  const near = async () => {
    const { data } = await act(() =>
      result.current.getDogs({ variables: { id: '1', page: 1, limit: 60, withDistanceFrom: HERE } }),
    );
    return data?.playmates?.collection ?? [];
  };
  const before = await near();
  // A dog without a distance counts as 0, so it would have to stand before the others for the
  // order to hold.
  const distances = before.map(({ distanceFrom }) => distanceFrom ?? 0);
  expect(distances).toEqual(distances.toSorted((one, other) => one - other));

  const like = async (playmateId: string) => {
    const { data } = await act(() => result.current.swipeRight({ variables: { id: '1', playmateId } }));
    return data?.swipeRight;
  };
  const match = await like('7');
  expect(match).toMatchObject({
    match: true,
    playmateDog: { name: 'Pepper', owner: { firstname: 'Lena' } },
  });
  expect(match?.playmateDog?.photos?.[0]).toEqual({ __typename: 'Photo', image: expect.any(String) });
  expect(await like('8')).toMatchObject({ match: false });
  await act(() => result.current.swipeLeft({ variables: { id: '1', playmateId: '6' } }));

  const names = (await near()).map(({ name }) => name);
  // Dogs 7, 8 and 6 have been swiped, two to the right and one to the left: of 10 candidates 7
  // would be left.
  expect(names).toHaveLength(before.length - 3);
  expect(result.current.totalCount).toBe(names.length);
  // One request for each call of `near`; a swipe does not read the list again by itself.
  expect(requests.filter(({ name }) => name === 'playmates')).toHaveLength(2);
  // Candidates never enter the cache; the matched dog does.
  expect(graphqlClient.extract()).not.toHaveProperty(['Dog:9']);
});
