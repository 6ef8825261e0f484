/*
 * Replaces the marketplace's reservations with two visits and reads four figures of the host in
 * one render. The visits lie on either side of a month's start in the spot's calendar, so the sum
 * of a period and the sum of all time must differ.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { newReservation } from '../../../../server/bookings/newReservation';
import { priceOf } from '../../../../server/bookings/price';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useGetEarnings, useGetPayouts, useGetTotalEarnings } from './hostEarnings';

test('the earnings of a period stand beside those of all time', async () => {
  const { marketplace } = await openMarketplace('host@fennock.example');
  const nothingOff = { code: 0, plan: null, hostOffersMembers: false, membershipCredits: 0, credits: 0 };
  const visit = (id: string, date: string) =>
    newReservation({
      ...priceOf({ price: 10, quantity: 1, length: 1, extras: [] }, nothingOff),
      id,
      date,
      spotId: '101',
      userId: '1',
      length: 1,
      quantity: 1,
      createdAt: date,
    });
  // Goes first, so that no payout from the marketplace's starting data can stand in the list
  // expected below.
  marketplace.payouts.length = 0;
  // By the spot's calendar the first of them is still in May.
  marketplace.reservations.splice(
    0,
    Infinity,
    visit('1', '2024-06-01T03:00:00Z'),
    visit('2', '2024-06-02T18:00:00Z'),
  );

  const { result } = renderHook(
    () => [
      useGetTotalEarnings().totalEarnings,
      useGetEarnings('2024-06-01', '2024-06-30').guestEarnings,
      useGetEarnings().guestEarnings,
      useGetPayouts().payouts?.collection.map(({ payout }) => payout),
    ],
    { wrapper: WithClient },
  );
  // Each visit brings the host 7.7: both make 15.4, while June holds only the second one. The four
  // queries answer separately, so the whole array is awaited.
  await waitFor(() => expect(result.current).toEqual([15.4, 7.7, 15.4, [7.7, 7.7]]));
});
