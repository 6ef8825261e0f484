/*
 * Checks that screens end up with what the server holds after a change, whichever way they watch
 * it, and how many requests that takes. The tests change the marketplace's records directly or
 * through a mutation, call `refetch` by query name or document, and wait for the rendered hooks to
 * follow. Links put in front of the client's own slow the answers down or hold them back, which
 * opens the moments in which a screen goes away or an older answer is still under way.
 */
import { ApolloLink } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { delay, delayWhen } from 'rxjs';
import { cutOff, openMarketplace, WithClient } from '../../../tests/marketplace';
import { GET_USER, GET_USER_SHORT, useGetUser } from '../operations/people/currentUser';
import { graphql } from '../schema/graphql';
import { graphqlClient, useQuery } from './graphqlClient';
import { newestAnswer } from './transport/newestAnswer';
import { refetch, refetchAll, useRefetchingMutation } from './refetch';

/**
 * The answer carries no id by which the cache could find the person, so the new name reaches the
 * screen through the refetch alone.
 */
const RENAME = graphql(`
  mutation rename($id: ID!) {
    updateUser(id: $id, firstname: "Regina") { firstname }
  }
`);

const USER = ['GetUser'];

const openUser = async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  // One entry for each render, so that states in between can be checked too.
  const shown: { loading: boolean; name: string | null | undefined }[] = [];
  const hook = renderHook(
    () => {
      const { user } = useGetUser();
      const [rename, { loading }] = useRefetchingMutation(RENAME, USER, { wait: true });
      shown.push({ loading, name: user?.firstname });
      return { user, rename };
    },
    { wrapper: WithClient },
  );
  await waitFor(() => expect(hook.result.current.user).toBeDefined());
  // Slow enough to see what happens meanwhile.
  const slow = new ApolloLink((operation, forward) => forward(operation).pipe(delay(20)));
  // Set only after the first load. Each later answer takes 20 ms longer, the mutation's as well as
  // the refetch's.
  graphqlClient.setLink(slow.concat(graphqlClient.link));
  return { ...hook, shown, person: marketplace.people[0]! };
};

test('a change that waits for its refetches is loading until they are done', async () => {
  const { result, shown } = await openUser();
  shown.length = 0;
  act(() => void result.current.rename({ variables: { id: '1' } }));
  expect(shown.at(-1)).toMatchObject({ loading: true });
  await waitFor(() => expect(shown.at(-1)).toEqual({ loading: false, name: 'Regina' }));
  // Exactly one render since the change isn't loading, and it is the one with the new name. A gap
  // between the mutation's end and its refetch would show up here as a second.
  expect(shown.filter(({ loading }) => !loading)).toHaveLength(1);
});

test('a refetch is finished for the cache though its screen went away', async () => {
  const { unmount, person } = await openUser();
  person.firstname = 'Regina';
  // The screen goes away after the request is sent and before its answer, so the cache must get
  // the answer without anybody watching.
  const done = refetch(USER);
  unmount();
  await done;
  expect(graphqlClient.readQuery({ query: GET_USER })?.me?.firstname).toBe('Regina');
});

describe('screens that watch the same', () => {
  type Way = Pick<useQuery.Options, 'fetchPolicy' | 'notifyOnNetworkStatusChange'>;

  const useHostMode = (query: typeof GET_USER, options: Way) => {
    const { data, error, refetch: ask } = useQuery(query, options);
    return { hostMode: data?.me?.hostMode, failed: !!error, ask };
  };

  /** Two of them as most do, two more in another way. */
  const openScreens = async (query = GET_USER, options: Way = {}) => {
    const server = await openMarketplace('guest@fennock.example');
    const open = (...way: Parameters<typeof useHostMode>) =>
      renderHook(() => useHostMode(...way), { wrapper: WithClient });
    // The first pair stays the same in every test; the second takes the query and options under
    // test.
    const screens = [open(GET_USER, {}), open(GET_USER, {}), open(query, options), open(query, options)];
    const allShow = (expected: { hostMode?: boolean; failed?: boolean }) =>
      waitFor(() => screens.forEach(({ result }) => expect(result.current).toMatchObject(expected)));
    await allShow({ hostMode: false });
    // Empties the list in place, so that the requests of the first load don't count.
    server.requests.length = 0;
    return { ...server, screens, allShow, person: server.marketplace.people[0]! };
  };

  // The number is what serves all four screens. Past the cache it is 3: one request for the first
  // pair and one for each of the other two, which can't learn from what the cache is given.
  test.each([
    ['through the cache', 1, GET_USER, {}],
    ['through the cache and the server', 1, GET_USER, { fetchPolicy: 'cache-and-network' }],
    ['past the cache', 3, GET_USER, { fetchPolicy: 'no-cache' }],
    ['with the state of their requests', 2, GET_USER, { notifyOnNetworkStatusChange: true }],
    ['by another document of that name', 2, GET_USER_SHORT, {}],
  ] as const)('learn an answer %s from %d request(s)', async (_, count, query, options) => {
    const { requests, person, allShow } = await openScreens(query as typeof GET_USER, options);
    person.hostMode = true;
    await act(() => refetch(USER));
    await allShow({ hostMode: true });
    expect(requests).toHaveLength(count);
  });

  test.each([0, 1, 2, 3])('learn it also when screen %d goes away meanwhile', async (index) => {
    const { screens, person, allShow } = await openScreens();
    person.hostMode = true;
    const done = refetch(USER);
    // `splice` also takes the screen out of the array that `allShow` goes through, so only the
    // three that remain are checked. Each index has its turn, as the one that leaves may be the
    // one whose request the others rely on.
    screens.splice(index, 1)[0]?.unmount();
    await act(() => done);
    await allShow({ hostMode: true });
  });

  test('are all asked for that show a failure', async () => {
    const { screens, allShow } = await openScreens();
    const mend = cutOff('GetUser');
    // Each screen asks for itself, so that each holds a failure of its own. The requests may
    // reject, which must not end the test.
    await act(() => Promise.allSettled(screens.map(({ result }) => result.current.ask())));
    await allShow({ failed: true });
    mend();
    await act(() => refetch(USER));
    await allShow({ failed: false });
  });

  test('all tell of a failure when they show nobody yet, as after somebody else has signed in', async () => {
    const { session, allShow } = await openScreens();
    // Empties the cache without asking the server again, so the screens show nobody until
    // `refetchAll`.
    await act(() => graphqlClient.clearStore());
    await allShow({ hostMode: undefined });
    session.email = 'host@fennock.example';
    const mend = cutOff('GetUser');
    await act(refetchAll);
    await allShow({ failed: true });
    mend();
    await act(refetchAll);
    // Host mode is on for this account, unlike the guest's, so the value also shows whose record
    // arrived.
    await allShow({ failed: false, hostMode: true });
  });
});

describe('an answer that was on its way before the change', () => {
  /** Answers come back in the order in which they are let go. */
  const holdAnswers = () => {
    // Holds one function per answer, in the order in which the answers reached the gate; calling
    // it lets that answer through.
    const held: (() => void)[] = [];
    const gate = new ApolloLink((operation, forward) =>
      forward(operation).pipe(delayWhen(() => new Promise<void>((resolve) => held.push(resolve)))),
    );
    // `newestAnswer` stands in front of the gate and so meets the answers in the order of their
    // release, not of their requests.
    graphqlClient.setLink(newestAnswer.concat(gate, graphqlClient.link));
    return held;
  };

  // The order [1, 0] lets the newer answer through first, so that the outdated one comes last and
  // could overwrite it.
  test.each([
    ['by name', 'GetUser', [0, 1]],
    ['by name, though it comes last', 'GetUser', [1, 0]],
    ['by document, though it comes last', GET_USER, [1, 0]],
  ])('never stands in for a refetch %s', async (_, target, order) => {
    const { result, shown, person } = await openUser();
    const answers = holdAnswers();
    shown.length = 0;
    void refetch([target]);
    // The first answer must be waiting at the gate, with the old name in it, before the record
    // changes.
    await waitFor(() => expect(answers).toHaveLength(1));
    person.firstname = 'Regina';
    void refetch([target]);
    // A second answer shows that the later refetch sent its own request and didn't join the one
    // under way.
    await waitFor(() => expect(answers).toHaveLength(2));

    for (const index of order) await act(async () => answers[index]?.());
    await waitFor(() => expect(result.current.user?.firstname).toBe('Regina'));
    // Gives an outdated answer time to reach the screen before the name is checked again.
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    expect(result.current.user?.firstname).toBe('Regina');
  });
});
