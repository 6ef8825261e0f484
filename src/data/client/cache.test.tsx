/*
 * Runs the app's shared client and cache against the test marketplace, to see what stays cached
 * when answers overlap, are refetched, trimmed or changed by hand. The tests judge by what the
 * cache reads back, by the recorded requests or by the loading flags of rendered hooks. Client and
 * cache are the same objects throughout, so each test begins by opening a marketplace.
 */
import { ApolloLink } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { delay } from 'rxjs';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { GET_USER, useGetUser } from '../operations/people/currentUser';
import { graphql } from '../schema/graphql';
import { cache } from './cache';
import { graphqlClient } from './graphqlClient';
import { httpTransport } from './transport/httpTransport';
import { refetch } from './refetch';
import { resetPagedLimit } from './paging/trimPagedLists';
import { updateField } from './updateField';
import { useLoadMoreQuery } from './paging/useLoadMoreQuery';

/**
 * Asks for only two fields of a membership, so that its answer can meet a fuller cached one.
 */
const VISITS = graphql(`
  query visitsWithGuests($status: [String!], $page: Int, $limit: Int) {
    reservationsPaged(status: $status, page: $page, limit: $limit) {
      collection {
        id
        user {
          id
          memberships { active roamcardType }
        }
      }
      metadata { currentPage totalPages }
    }
  }
`);

test('a list that holds the user in a narrow shape takes nothing from the cached user', async () => {
  const { marketplace, requests, session } = await openMarketplace();
  session.email = marketplace.people.find(({ id }) => id === '11')?.email;
  const { data } = await graphqlClient.query({ query: GET_USER });
  // Without a membership in the cache there would be nothing to lose, and the test would prove
  // nothing.
  expect(data?.me?.memberships).toHaveLength(1);

  const visits = graphqlClient.watchQuery({ query: VISITS });
  const subscription = visits.subscribe({});
  await visits.refetch();
  subscription.unsubscribe();
  expect(requests.at(-1)?.name).toBe('visitsWithGuests');

  // An unchanged count shows that the second answer came out of the cache. Had the list cost the
  // user a field, the query would have gone to the server again.
  const { length } = requests;
  expect((await graphqlClient.query({ query: GET_USER })).data).toEqual(data);
  expect(requests).toHaveLength(length);
});

test('a refetch is loading for a paged list, and for nothing else', async () => {
  await openMarketplace('guest@fennock.example');
  // Slow enough to be seen.
  graphqlClient.setLink(
    new ApolloLink((operation, forward) => forward(operation).pipe(delay(20))).concat(httpTransport),
  );
  // One entry for each render, so that a flag that is up only briefly is caught too.
  const shown: { user: boolean; list: boolean }[] = [];
  const { result } = renderHook(
    () => {
      const user = useGetUser();
      const list = useLoadMoreQuery(VISITS, { limit: 5 }, 'reservationsPaged');
      shown.push({ user: user.loading, list: list.fetchingMore });
      return { user, list };
    },
    { wrapper: WithClient },
  );
  await waitFor(() =>
    expect(result.current).toMatchObject({ user: { loading: false }, list: { loading: false } }),
  );

  // The first load does show the user as loading; only renders from the refetch on may count.
  shown.length = 0;
  // `void` keeps the promise from `act`, which would otherwise wait for the answers.
  act(() => void refetch(['GetUser', 'visitsWithGuests']));
  await waitFor(() => expect(shown).toContainEqual({ user: false, list: true }));
  await waitFor(() => expect(shown.at(-1)).toEqual({ user: false, list: false }));
  expect(shown).not.toContainEqual(expect.objectContaining({ user: true }));
});

test('trimming cuts lists to their first page, but not a page that was asked for longer', async () => {
  await openMarketplace();
  // Both lists hold three entries. Page 3 marks one that grew by loading more, page 1 one that was
  // asked for at that length at once. With a limit of 2 the first is cut to two entries and goes
  // back to page 1, the second keeps all three.
  const lists = { past: 3, upcoming: 1 };
  for (const [status, currentPage] of Object.entries(lists)) {
    const collection = ['1', '2', '3'].map((id) => ({ id, user: null }));
    cache.writeQuery({
      query: VISITS,
      variables: { status: [status] },
      data: { reservationsPaged: { collection, metadata: { currentPage, totalPages: 3 } } },
    });
  }
  resetPagedLimit('reservationsPaged', 2);
  const read = (status: string) => cache.readQuery({ query: VISITS, variables: { status: [status] } });
  expect(read('past')?.reservationsPaged).toMatchObject({
    metadata: { currentPage: 1 },
    collection: [{ id: '1' }, { id: '2' }],
  });
  expect(read('upcoming')?.reservationsPaged?.collection).toHaveLength(3);
});

test('a field of a cached object is changed in place', async () => {
  await openMarketplace('guest@fennock.example');
  const { data } = await graphqlClient.query({ query: GET_USER });
  updateField({ ...data?.me }, 'firstname', 'Gus');
  // `me` is a field of the root query, so this would empty it if an object that the cache can't
  // identify were taken for the root.
  updateField({ id: '1' }, 'me', null);
  expect(cache.readQuery({ query: GET_USER })?.me).toMatchObject({ id: '1', firstname: 'Gus' });
});
