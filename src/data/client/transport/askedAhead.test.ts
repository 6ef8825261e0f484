/*
 * Asks a question ahead, lets something happen to the answer, asks again in earnest and counts the
 * requests that reached the marketplace. A count of 1 means that the answer asked ahead was used.
 */
import { GET_API_KEYS } from '@/data/operations/apiKeys';
import { cutOff, openMarketplace } from '../../../../tests/marketplace';
import { graphqlClient } from '../graphqlClient';
import { refetch } from '../refetch';
import { AHEAD } from './askedAhead';

const askAhead = () =>
  graphqlClient
    .query({ query: GET_API_KEYS, fetchPolicy: 'no-cache', context: AHEAD })
    .catch(() => undefined);
/**
 * With `network-only` the question gets past the cache to the link under test.
 */
const ask = () => graphqlClient.query({ query: GET_API_KEYS, fetchPolicy: 'network-only' });

// After a change it takes three: the one ahead, the refetch, which refuses the kept answer and
// drops it, and the last.
test.each<[string, () => Promise<unknown>, number]>([
  ['on its way', async () => void askAhead(), 1],
  ['there', askAhead, 1],
  ['taken by somebody else', async () => [await askAhead(), await ask()], 2],
  ['from before a sign-out', async () => [await askAhead(), await graphqlClient.clearStore()], 2],
  ['older than a change', async () => [await askAhead(), await refetch([GET_API_KEYS])], 3],
  [
    'half a minute old',
    async () => {
      await askAhead();
      // The limit is exclusive, so an age of exactly 30,000 ms is already too old.
      jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
    },
    2,
  ],
])('an answer that is %s', async (_, before, requestsInAll) => {
  const { requests } = await openMarketplace();
  await before();
  expect((await ask()).data).toMatchObject({ apiKeys: {} });
  expect(requests).toHaveLength(requestsInAll);
  jest.restoreAllMocks();
});

test('whoever asks after a failure asks anew', async () => {
  await openMarketplace();
  const connect = cutOff('apiKeys');
  await askAhead();
  connect();
  expect((await ask()).data).toMatchObject({ apiKeys: {} });
});
