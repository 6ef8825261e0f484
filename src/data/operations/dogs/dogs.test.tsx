import { act, renderHook, waitFor } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useGetDog, useUpdateDog } from './dogs';

test('a change sends and changes no more than it names', async () => {
  const { requests } = await openMarketplace('guest@fennock.example');
  const { result, rerender } = renderHook(
    ({ id }: { id: string }) => ({ ...useGetDog(id), ...useUpdateDog() }),
    { wrapper: WithClient, initialProps: { id: '' } },
  );
  expect(result.current).toMatchObject({ dog: undefined, loading: false, error: undefined });
  expect(requests).toEqual([]);

  rerender({ id: '1' });
  await waitFor(() => expect(result.current.dog?.name).toBe('Biscuit'));
  const { dog } = result.current;
  await act(() => result.current.updateDog({ variables: { id: '1', name: 'Cookie' } }));
  expect(requests.find(({ name }) => name === 'updateDog')?.variables).toEqual({ id: '1', name: 'Cookie' });
  await act(() => result.current.refetch());
  expect(result.current.dog).toEqual({ ...dog, name: 'Cookie' });

  await act(() =>
    expect(result.current.updateDog({ variables: { id: '3', name: 'Mine' } })).rejects.toThrow(),
  );
  expect(result.current.error).toBe('This isn’t your dog.');
});
