/*
 * Covers reading, changing, adding and removing dogs through their hooks. The tests drop or slow
 * down the reads that follow a mutation. That separates what the cache holds from the mutation
 * alone from what a caller finds once the promise has resolved.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useGetUser } from '../people/currentUser';
import { useCreateDog, useDeleteDog, useGetDog, useUpdateDog } from './dogs';

test('a change sends and changes no more than it names', async () => {
  const { marketplace, requests } = await openMarketplace('guest@fennock.example');
  const { result, rerender } = renderHook(
    ({ id }: { id: string }) => ({ ...useGetDog(id), ...useUpdateDog() }),
    { wrapper: WithClient, initialProps: { id: '' } },
  );
  // An empty id skips the query: no request goes out, and `loading` is false although there is no
  // dog.
  expect(result.current).toMatchObject({ dog: undefined, loading: false, error: undefined });
  expect(requests).toEqual([]);

  rerender({ id: '1' });
  await waitFor(() => expect(result.current.dog?.name).toBe('Biscuit'));
  const { dog } = result.current;
  // An explicit null is a change like any other and must reach both the request and the cache,
  // unlike a field left out.
  const changes = { name: 'Cookie', weight: 12.5, neutered: null };
  // The read after the update fails, so the new values shown next can only come from what was
  // sent.
  marketplace.mishaps.set('dog', 'no answer');
  await act(() => result.current.updateDog({ variables: { id: '1', ...changes } }));
  expect(requests.find(({ name }) => name === 'updateDog')?.variables).toEqual({ id: '1', ...changes });
  // The reply holds the name alone.
  expect(result.current.dog).toEqual({ ...dog, ...changes });
  // This time the values come from the server, which shows that it stored the same changes.
  await act(() => result.current.refetch());
  expect(result.current.dog).toEqual({ ...dog, ...changes });

  await act(() =>
    expect(result.current.updateDog({ variables: { id: '3', name: 'Mine' } })).rejects.toThrow(),
  );
  expect(result.current.error).toBe('This isn’t your dog.');
});

test('who has added or removed a dog finds their dogs so at once', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  const { result } = renderHook(() => ({ ...useCreateDog(), ...useDeleteDog(), ...useGetUser() }), {
    wrapper: WithClient,
  });
  // A function, because `result.current` is replaced with each render and has to be read anew.
  const names = () => result.current.user?.dogs?.map(({ name }) => name);
  await waitFor(() => expect(names()).toEqual(['Biscuit', 'Mochi']));
  // Reads of `me` now take at least 50 ms. The names can match right after each awaited call only
  // if the mutation has waited for its read.
  marketplace.mishaps.keep('me', async (work) => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    return work();
  });
  await act(() => result.current.createDog({ variables: { name: 'Waffle' } }));
  expect(names()).toEqual(['Biscuit', 'Mochi', 'Waffle']);
  await act(() => result.current.deleteDog({ variables: { id: '1' } }));
  expect(names()).toEqual(['Mochi', 'Waffle']);
});
