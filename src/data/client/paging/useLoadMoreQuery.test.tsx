/*
 * Runs the paging hook against a test server and compares the ids on screen with the whole list,
 * read in one request. `openList` mounts the hook and waits for the first page; a test then drives
 * it through `run` or calls the hook's functions directly, and looks at `ids()` and at whether
 * `loadNextPage` is there. That function is the signal throughout: it is absent while a request
 * runs and after the end. Failures are brought about by taking the email out of the session, and
 * put right by giving it back.
 */
import { ApolloLink, type TypedDocumentNode } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { delay } from 'rxjs';
import { graphql } from '@/data/schema/graphql';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { graphqlClient } from '../graphqlClient';
import { refetch } from '../refetch';
import type { Place, PagingMode } from './pagingModes';
import { useLoadMoreQuery } from './useLoadMoreQuery';

const VISITS = graphql(`
  query visits($offset: Int, $limit: Int, $status: [String!]) {
    reservations(offset: $offset, limit: $limit, status: $status) { id }
  }
`);

const VISIT_PAGES = graphql(`
  query visitPages($page: Int, $limit: Int, $status: [String!]) {
    reservationsPaged(page: $page, limit: $limit, status: $status) {
      collection { id }
      metadata { currentPage totalPages }
    }
  }
`);

const SPOTS = graphql(`
  query spotPages($page: Int, $limit: Int) {
    spotsPagedWithBox(page: $page, limit: $limit) {
      spots {
        collection { id }
        metadata { currentPage totalPages }
      }
    }
  }
`);

/**
 * The page lies one level below the data path 'me': mode 'chatsList' looks up `channelsPagedV2` in
 * that value by itself.
 */
const CHATS = graphql(`
  query chatPages($page: Int, $limit: Int) {
    me {
      id
      channelsPagedV2(page: $page, limit: $limit) {
        collection { id }
        metadata { currentPage totalPages }
      }
    }
  }
`);

const REVIEWS = graphql(`
  query spotReviews($first: Int, $skip: Int) {
    spot(id: "101") {
      id
      reviews(first: $first, skip: $skip) { id }
    }
  }
`);

/** The ids of the one list in the data. */
const idsIn = (value: unknown): string[] => {
  if (Array.isArray(value)) return value.map(({ id }) => id);
  // Walks down through objects until it meets an array. Plain values such as the id beside a list
  // or the page numbers give nothing, and null, which is an object to typeof, counts as empty.
  return typeof value === 'object' ? Object.values(value ?? {}).flatMap(idsIn) : [];
};

const openList = async (
  mode: PagingMode,
  query: TypedDocumentNode<unknown, Place>,
  variables: Place & { status?: string[] },
  dataPath: string,
  pollInterval = 0,
) => {
  const server = await openMarketplace('guest@fennock.example');
  const hook = renderHook(
    (status: string[] | undefined) =>
      // The list of statuses is a new one each time, as in a screen that writes it inline.
      useLoadMoreQuery(query, Object.freeze({ ...variables, status }), dataPath, [status?.slice()], mode, {
        pollInterval,
      }),
    { wrapper: WithClient, initialProps: variables.status },
  );
  expect(hook.result.current).toMatchObject({ loading: true, fetchingMore: false, loadNextPage: undefined });
  // Resolves only while the hook offers a next page, so it must not be awaited where the list is
  // expected to have ended.
  const settled = () => waitFor(() => expect(hook.result.current.loadNextPage).toBeDefined());
  await settled();
  const ids = () => idsIn(hook.result.current.data);
  /** Runs something of the hook until its result has reached the screen. */
  const run = (step: 'loadNextPage' | 'refetch') =>
    act(async () => {
      // Does nothing when `loadNextPage` is absent.
      await hook.result.current[step]?.();
      // One more turn of the event loop within act lets the state that was set after the answer be
      // rendered.
      await new Promise((resolve) => setTimeout(resolve));
    });
  return { ...server, ...hook, settled, ids, run };
};

const wholeList = async (query: TypedDocumentNode<unknown, Place>) => {
  // Past the cache, so that this long answer can't get into the list that the hook is showing.
  const { data } = await graphqlClient.query({
    query,
    variables: query === REVIEWS ? { first: 99 } : { limit: 99 },
    fetchPolicy: 'no-cache',
  });
  return idsIn(data);
};

// The last column is the size of the first page. Mode 'skip' has pages that overlap: after four
// items the next request skips 4 - 3 = 1, the one after it 1 + 4 = 5, and still no item may show
// up twice.
test.each([
  ['offset', VISITS, { offset: 0, limit: 10 }, 'reservations', 10],
  ['page', VISIT_PAGES, { page: 1, limit: 10 }, 'reservationsPaged', 10],
  ['spotsPage', SPOTS, { page: 1, limit: 6 }, 'spotsPagedWithBox', 6],
  ['chatsList', CHATS, { page: 1, limit: 2 }, 'me', 2],
  ['skip', REVIEWS, { skip: 0, first: 4 }, 'spot.reviews', 4],
] as const)('mode %s reads the whole list and starts over', async (mode, query, variables, path, size) => {
  const list = await openList(mode, query as TypedDocumentNode<unknown, Place>, variables, path);
  const all = await wholeList(query as TypedDocumentNode<unknown, Place>);
  expect(list.ids()).toEqual(all.slice(0, size));

  // The end is known only from the answer to a next page, so even a list that fits on its first
  // page is asked for once more.
  while (list.result.current.loadNextPage) await list.run('loadNextPage');
  expect(list.ids()).toEqual(all);

  // Only the first page may be left, also where the merge rule keeps a longer list when page 1
  // arrives again: there the mode's `trim` does the cutting.
  await list.run('refetch');
  expect(list.ids()).toEqual(all.slice(0, size));
  while (list.result.current.loadNextPage) await list.run('loadNextPage');
  expect(list.ids()).toEqual(all);
});

const openVisitPages = (variables: Place & { status?: string[] }, pollInterval?: number) =>
  openList(
    'page',
    VISIT_PAGES as TypedDocumentNode<unknown, Place>,
    { page: 1, ...variables },
    'reservationsPaged',
    pollInterval,
  );

test('a second press before the next page is on screen does nothing', async () => {
  const { result, requests, ids, settled } = await openVisitPages({ limit: 5 });
  const { loadNextPage } = result.current;
  // The first two presses come in the same tick, so the second finds the request running. The
  // third comes after the answer, but through the function of the old render. Two requests in all
  // means the first page and one more.
  await act(async () => {
    await Promise.all([loadNextPage?.(), loadNextPage?.()]);
    await loadNextPage?.();
  });
  await settled();
  // Counted before `wholeList` asks the server for itself.
  expect(requests).toHaveLength(2);
  expect(ids()).toEqual((await wholeList(VISITS)).slice(0, 10));
  expect(result.current.variables).toMatchObject({ page: 2, limit: 5 });
});

test('another filter starts the list over', async () => {
  const list = await openVisitPages({ limit: 99, status: ['past'] });
  await list.run('loadNextPage');
  // The list has to be at its end here, or the new filter would have no such state to drop.
  expect(list.result.current.loadNextPage).toBeUndefined();
  const past = list.ids();

  list.rerender(['upcoming']);
  expect(list.result.current).toMatchObject({ loading: true, loadNextPage: undefined });
  await list.settled();
  expect(list.ids()).not.toEqual(past);
});

test('polls follow the first page and leave a longer list alone', async () => {
  const list = await openVisitPages({ limit: 40 }, 50);
  const [visit] = list.marketplace.reservations;
  await list.run('loadNextPage');
  expect(list.result.current.loadNextPage).toBeUndefined();

  const added = Array.from({ length: 20 }, (_, index) => ({ ...visit!, id: `added ${index}` }));
  list.marketplace.reservations.push(...added);
  // The list had ended, so a next page can be on offer again only because a poll brought a first
  // page that counts more pages than before.
  await list.settled();
  expect(list.ids()).toHaveLength(40);

  // With more than 40 items loaded the interval becomes 0, since a polled first page would replace
  // them all.
  await list.run('loadNextPage');
  const { email } = list.session;
  list.session.email = undefined;
  await act(() => expect(list.result.current.refetch()).rejects.toThrow('sign in'));
  list.session.email = email;
  const { length } = list.requests;
  // Time for about three polls of 50 ms, of which none may be sent, not even after the failed
  // refetch.
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  expect(list.requests).toHaveLength(length);
  expect(list.ids()).toEqual(await wholeList(VISITS));
});

test('a refetch by someone else starts the list over, also while a page is on its way', async () => {
  const list = await openVisitPages({ limit: 5 });
  await list.run('loadNextPage');
  // Only next pages carry `merge`, so the refetch overtakes the page that was asked for before it.
  const slowPages = new ApolloLink((operation, forward) =>
    forward(operation).pipe(delay(operation.variables.merge ? 20 : 0)),
  );
  graphqlClient.setLink(slowPages.concat(graphqlClient.link));
  // Page 3 is on its way when the list goes back to page 1. Joined to it, items 6 to 10 would be
  // missing, so the hook notices the refetch in between and reads the first page again.
  await act(() => Promise.all([list.result.current.loadNextPage?.(), refetch(['visitPages'])]));
  await list.settled();
  expect(list.ids()).toEqual((await wholeList(VISITS)).slice(0, 5));
});

test('a failed page or refresh keeps the list and can be asked for again', async () => {
  const list = await openVisitPages({ limit: 5 });
  const before = list.ids();
  const { email } = list.session;
  list.session.email = undefined;
  // Nobody waits for it, as in a list that is scrolled to its end.
  act(() => void list.result.current.loadNextPage?.());
  await list.settled();
  await act(() => expect(list.result.current.refetch()).rejects.toThrow('sign in'));
  await waitFor(() => expect(list.result.current.error).toBeDefined());
  expect(list.result.current.refreshing).toBe(false);
  expect(list.ids()).toEqual(before);

  list.session.email = email;
  // The failed request left the place in the list as it was, so this asks for page 2 again and
  // makes 5 + 5 items.
  await list.run('loadNextPage');
  expect(list.ids()).toHaveLength(10);
});
