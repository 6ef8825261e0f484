/*
 * Runs the update hooks against the test marketplace and reads the effect through the host's own
 * queries. The cases cover a refusal, an answer that gets lost, the order of photos, and a new
 * draft. Several hooks are rendered together, so that a change made by one shows in the data of
 * the other.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { find } from '../../../../server/refusal';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useGetHostSpot, useHostSpots } from './hostSpots';
import { useUpdateSpot, useUpdateSpotPhotos } from './updateSpot';

/**
 * `result.current` is replaced on each render, so the tests read it anew after every step instead
 * of keeping a part of it.
 */
const openHost = async <Result,>(hook: () => Result) => {
  const { marketplace } = await openMarketplace('host@fennock.example');
  const { result } = renderHook(hook, { wrapper: WithClient });
  return { marketplace, result };
};

test('a refused change of a spot fails with the reason and changes nothing', async () => {
  const { result } = await openHost(() => ({ ...useUpdateSpot(), host: useGetHostSpot('101') }));
  await waitFor(() => expect(result.current.host.spot?.price).toBe(12));

  const save = (variables: { title?: string; manualPrice?: number }) =>
    result.current.updateSpot({ variables: { id: '101', ...variables } });
  // The price is valid and the title is not; that the price stays 12 shows that a refusal drops
  // the whole change, not just the bad field.
  await act(() => expect(save({ title: ' ', manualPrice: 20 })).rejects.toThrow("title can't be blank"));
  expect(result.current.error?.message).toBe("title can't be blank");
  expect(result.current.host.spot?.price).toBe(12);

  await act(() => save({ manualPrice: 20 }));
  // The earlier error is gone because each new attempt starts from a state without one.
  expect(result.current.error).toBeUndefined();
  expect(result.current.host.spot?.price).toBe(20);
});

/**
 * Taken from the hook itself, so the cases below follow the mutation's variables when these
 * change.
 */
type Changes = Parameters<ReturnType<typeof useUpdateSpot>['updateSpot']>[0]['variables'];

test.each<Changes>([
  { title: 'The long meadow', manualPrice: 31.5, offerRoamcard: true },
  { dogsAmenities: ['Dog treats', 'Dog toys'], rules: '' },
  { enclosureType: 'partially_fenced', street: '1 Pine St', size: 2.5, publish: true },
  { photos: [{ id: '1021', ordinal: 0, caption: 'The gate' }] },
  { confirmAvailability: true },
])('the spot tells whether it took a change without an answer: %j', async (changes) => {
  const { marketplace, result } = await openHost(useUpdateSpot);
  const spot = find(marketplace.spots, '102');
  // Gives the cases something to change: `confirmAvailability` needs a warning that can go away,
  // and the photo case sends '1021' as the spot's only photo.
  Object.assign(spot, { inactiveWarning: true, photos: [{ ...spot.photos[0], id: '1021' }] });
  const save = () => result.current.updateSpot({ variables: { id: '102', ...changes } });

  // This step has to come first. After the lost answer below the spot already holds the change,
  // and a save that found it there would not fail.
  marketplace.mishaps.set('updateSpot', () => null);
  await act(() => expect(save()).rejects.toThrow('Something went wrong. Please try again.'));
  // Now the answer is lost, and the save succeeds by finding the change in the spot that it reads
  // back.
  marketplace.mishaps.set('updateSpot', 'lost answer');
  await act(() => expect(save()).resolves.toMatchObject({ id: '102' }));
});

test('photos come back in the order sent, and an answer in another one is a failure', async () => {
  const { marketplace, result } = await openHost(() => ({
    ...useUpdateSpotPhotos(),
    host: useGetHostSpot('102'),
  }));
  await waitFor(() => expect(result.current.host.spot?.photos).toHaveLength(6));
  const photos = result.current.host.spot?.photos ?? [];
  const [first, second, ...others] = photos.map(({ id }, ordinal) => ({ id, ordinal }));
  if (!first || !second) throw new Error('The spot has photos.');

  // With photos a to f the list sent is b, a (marked for removal), c, d, e, f, numbered anew from
  // 0 to 5. Five should come back: b, c, d, e, f.
  const order = [second, { ...first, _destroy: true }, ...others].map((photo, ordinal) => ({
    ...photo,
    ordinal,
  }));
  await act(() => result.current.updateSpot({ variables: { id: '102', photos: order } }));
  expect(result.current.host.spot?.photos?.map(({ id }) => id)).toEqual(
    [second, ...others].map(({ id }) => id),
  );

  // Another device has removed a photo in the meantime.
  marketplace.spots.find(({ id }) => id === '102')?.photos.pop();
  // Five ids are sent while the spot has four photos left, so the ids that come back can't match
  // those sent.
  await act(() =>
    expect(
      result.current.updateSpot({ variables: { id: '102', photos: [...others, second] } }),
    ).rejects.toThrow('The photos were not saved.'),
  );
});

test('a draft is among the spots of its host and not among the published ones', async () => {
  const { result } = await openHost(() => ({ ...useUpdateSpot(), ...useHostSpots() }));
  // Before the first answer both lists are empty rather than undefined.
  expect(result.current).toMatchObject({ spots: [], publishedSpots: [] });
  await waitFor(() => expect(result.current.spots).toHaveLength(4));

  await act(() => result.current.updateSpot({ variables: { id: null } }));
  // Without an `id` the update has no spot to read again, so the list learns of the draft only
  // through this refetch.
  await act(() => result.current.refetch());
  expect(result.current.spots).toHaveLength(5);
  // Three of the five spots have a `publishedAt`, and the filter keeps them in the order of the
  // list.
  expect(result.current.publishedSpots.map(({ id }) => id)).toEqual(['101', '102', '103']);
});
