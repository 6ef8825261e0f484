/*
 * Checks blocking and unblocking through the hooks: a call settles after the lists are read again,
 * a refusal reaches the caller, and a lost answer still counts. `open` renders the hooks beside
 * two watched queries, `GetUser` and `hostSpots`, because only watched queries are read again.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { graphqlClient, useQuery } from '@/data/client/graphqlClient';
import { graphql } from '@/data/schema/graphql';
import { GET_USER, useGetUser } from './currentUser';
import { useBlockUser, useUnblockUser } from './otherUsers';

/**
 * Its name is what matters: 'hostSpots' is listed in `READ_AGAIN.blockedUsers`, and so the
 * mutations find it.
 */
const HOST_SPOTS = graphql(`
  query hostSpots {
    me { id firstname }
  }
`);

const open = async () => {
  const server = await openMarketplace('guest@fennock.example');
  const { result } = renderHook(
    () => ({ ...useGetUser(), spots: useQuery(HOST_SPOTS).data, ...useBlockUser(), ...useUnblockUser() }),
    { wrapper: WithClient },
  );
  await waitFor(() => expect(result.current.user && result.current.spots).toBeDefined());
  // Drops the requests of the opening, so that a test sees only those it caused.
  server.requests.length = 0;
  return { ...server, result };
};

test('a block is done when the lists are read again, also when one of them fails', async () => {
  const { marketplace, result } = await open();
  const failing = new ApolloLink((operation, forward) =>
    operation.operationName === 'hostSpots'
      ? new Observable((observer) => observer.error(new Error('Connection lost')))
      : forward(operation),
  );
  graphqlClient.setLink(failing.concat(graphqlClient.link));
  // Only a refetch can tell.
  marketplace.people[0]!.firstname = 'Regina';

  await act(async () => {
    await result.current.blockUser({ variables: { id: '2' } });
    // Read straight after the block, without `waitFor`: the fresh name must be in the cache by the
    // time the call resolves.
    const cached = graphqlClient.readQuery({ query: GET_USER })?.me;
    expect(cached).toMatchObject({ firstname: 'Regina', blockedUsers: [{ id: '2' }] });
    await result.current.unblockUser({ variables: { id: '2' } });
  });
  expect(result.current.user?.blockedUsers).toEqual([]);
});

test('a refused block fails, and the lists are read again', async () => {
  const { requests, result } = await open();
  await act(() =>
    expect(result.current.blockUser({ variables: { id: '1' } })).rejects.toThrow(
      'You cannot block yourself.',
    ),
  );
  // The whole list is compared: the refused block isn't sent a second time, and a single GetUser
  // shows that a refusal is taken as the answer, with no extra question whether the block was
  // made.
  expect(requests.map(({ name }) => name)).toEqual(['blockUser', 'GetUser', 'hostSpots']);
});

test('a block counts though its answer gets lost, and so does its end', async () => {
  const { marketplace, result } = await open();
  marketplace.mishaps.set('blockUser', 'lost answer');
  await act(() => result.current.blockUser({ variables: { id: '2' } }));
  expect(result.current.user?.blockedUsers).toEqual([expect.objectContaining({ id: '2' })]);
  // Here the person's absence from `blockedUsers` is the proof, so the check has to be the reverse
  // of the one for a block.
  marketplace.mishaps.set('unblockUser', 'lost answer');
  await act(() => result.current.unblockUser({ variables: { id: '2' } }));
  expect(result.current.user?.blockedUsers).toEqual([]);
});
