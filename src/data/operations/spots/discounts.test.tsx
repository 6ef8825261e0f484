import { act, renderHook, waitFor } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useCreateDiscount } from './discounts';
import { useGetHostSpot } from './hostSpots';

test('a new discount code joins those of the spot; a refused one gives the reason as text', async () => {
  await openMarketplace('host@fennock.example');
  const { result } = renderHook(() => ({ ...useCreateDiscount(), host: useGetHostSpot('102') }), {
    wrapper: WithClient,
  });
  await waitFor(() => expect(result.current.host.spot?.discounts).toEqual([]));

  const variables = { spotIds: ['102'], code: 'CEDAR', amount: 5, expiredAt: '2030-05-01T07:00:00.000Z' };
  await act(() => result.current.createDiscount({ variables }));
  await waitFor(() =>
    expect(result.current.host.spot?.discounts).toMatchObject([{ code: 'CEDAR', expiredAt: '2030-05-01' }]),
  );

  await act(() => expect(result.current.createDiscount({ variables })).rejects.toThrow());
  expect(result.current.error).toBe('Code has already been taken');
});
