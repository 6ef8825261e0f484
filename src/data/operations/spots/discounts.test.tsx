/*
 * Checks that discount changes reach the host's cached spot: a created code through the list being
 * read again, a changed one through the values that were sent. Each test renders the mutation hook
 * and the spot together, so both see the same cache.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useCreateDiscount, useUpdateDiscount } from './discounts';
import { useGetHostSpot } from './hostSpots';

test('a new discount code joins those of the spot; a refused one gives the reason as text', async () => {
  const { marketplace } = await openMarketplace('host@fennock.example');
  const { result } = renderHook(() => ({ ...useCreateDiscount(), host: useGetHostSpot('102') }), {
    wrapper: WithClient,
  });
  await waitFor(() => expect(result.current.host.spot?.discounts).toEqual([]));

  const code = { code: 'CEDAR', amount: 5, oneOff: true };
  const variables = { spotIds: ['102'], ...code, expiredAt: '2030-05-01T07:00:00.000Z' };
  // Slows the reading of the spot by 50 ms. The list is checked below without a `waitFor`, so the
  // test passes only if `createDiscount` resolves after that read.
  marketplace.mishaps.set('spot', async (work) => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    return work();
  });
  const { data } = await act(() => result.current.createDiscount({ variables }));
  // Only the spot's list tells who may use a code.
  expect(data?.createDiscount).not.toHaveProperty('oneOff');
  // The instant that was sent comes back as its day, 2030-05-01.
  expect(result.current.host.spot?.discounts).toMatchObject([{ ...code, expiredAt: '2030-05-01' }]);

  // The same code a second time is refused. The call itself rejects, and the hook offers the
  // reason as a string.
  await act(() => expect(result.current.createDiscount({ variables })).rejects.toThrow());
  expect(result.current.error).toBe('Code has already been taken');
});

test('who may use a changed code is known at once, before the spot is read again', async () => {
  const { marketplace } = await openMarketplace('host@fennock.example');
  const { result } = renderHook(() => ({ ...useUpdateDiscount(), host: useGetHostSpot('101') }), {
    wrapper: WithClient,
  });
  // A function, because each render replaces `result.current`; a stored discount would stay the
  // old one.
  const meadow = () => result.current.host.spot?.discounts?.[0];
  await waitFor(() => expect(meadow()).toMatchObject({ oneOff: false }));

  // With the spot's read failing, a changed `oneOff` can only come from the variables of the
  // mutation.
  marketplace.mishaps.set('spot', 'no answer');
  const variables = { id: meadow()!.id, amount: 5, oneOff: true };
  await act(() => result.current.updateDiscount({ variables }));
  expect(meadow()).toMatchObject({ oneOff: true });
});
