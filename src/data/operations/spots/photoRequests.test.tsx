/*
 * Checks that asking twice sends two messages to the host, and that a `false` in the answer turns
 * into a failure for the caller.
 */
import { ApolloLink } from '@apollo/client';
import { act, renderHook } from '@testing-library/react-native';
import { of } from 'rxjs';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { graphqlClient } from '@/data/client/graphqlClient';
import { useRequestMorePhotos } from './photoRequests';

test('each request for more photos reaches the host, and a refused one fails', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  const { result } = renderHook(useRequestMorePhotos, { wrapper: WithClient });
  const ask = () => result.current.requestMorePhotos({ variables: { id: '101' } });
  await act(ask);
  // The same variables again: an answer from the cache would leave one message instead of two.
  await act(ask);
  expect(marketplace.messages.filter(({ body }) => body.includes('more photos'))).toHaveLength(2);
  expect(result.current.error).toBeUndefined();

  // The refusal is a normal answer without GraphQL errors, so only the hook's own check can turn
  // it into one.
  graphqlClient.setLink(new ApolloLink(() => of({ data: { requestMorePhotos: false } })));
  await act(() => expect(ask()).rejects.toThrow('Your request could not be sent'));
  expect(result.current.error).toBe('Your request could not be sent');
});
