/*
 * Checks which failures of the host's spot query reach the caller under each error policy, and
 * that the fallback stands in every time.
 */
import { ApolloLink } from '@apollo/client';
import { renderHook, waitFor } from '@testing-library/react-native';
import { throwError } from 'rxjs';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { graphqlClient } from '@/data/client/graphqlClient';
import { useGetHostSpot } from './hostSpots';

/**
 * Fails each request before an answer exists, unlike a GraphQL error, which arrives inside an
 * answer.
 */
const offline = new ApolloLink(() => throwError(() => new Error('Network request failed')));

test.each([
  ['an error in the answer is passed over', 'ignore', undefined, undefined],
  ['an error in the answer counts where it matters', 'none', undefined, 'Spot not found'],
  ['a missing answer is always an error', 'ignore', offline, 'Network request failed'],
] as const)('%s, and the known spot stays', async (_, errorPolicy, link, message) => {
  await openMarketplace('guest@fennock.example');
  if (link) graphqlClient.setLink(link);
  const known = { title: 'As the list has it' };
  const { result } = renderHook(() => useGetHostSpot('104', known, errorPolicy), { wrapper: WithClient });
  await waitFor(() => expect(result.current.loading).toBe(false));
  // `toBe` compares identity, so the very object passed in has to come back, not a copy of it.
  expect(result.current.spot).toBe(known);
  expect(result.current.error?.message).toBe(message);
});
