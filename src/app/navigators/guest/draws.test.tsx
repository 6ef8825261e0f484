/*
 * Tests the draws that put a user into a test group, against a pretend marketplace and the real
 * hooks. `openAsNewcomer` fixes the random number, the percentage and what the server has on
 * record; the hooks then run until they report that drawing is over. What counts afterwards is the
 * group, the value left in `localStorage` and the requests sent. Storage is shared by the cases,
 * so it is cleared before each one.
 */
import { ApolloLink } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { of } from 'rxjs';
import { graphqlClient } from '@/data/client/graphqlClient';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { useDraw } from './useDraw';
import { useMembershipDraw } from './useMembershipDraw';
import { usePlaymatesGroup } from './usePlaymatesGroup';

beforeEach(() => localStorage.clear());
// Gives `Math.random` back its real behaviour after a case has fixed it.
afterEach(() => jest.restoreAllMocks());

interface Chance {
  /** What the server says of each test. */
  probability: number;
  /** The random number drawn. */
  die?: number;
  /**
   * Left out, the server has no group on record; false is a group like true.
   */
  serverGroup?: boolean;
}

/** Signed in as someone without dogs and visits. */
const openAsNewcomer = async (test: string, { probability, die = 0.4, serverGroup }: Chance) => {
  jest.spyOn(Math, 'random').mockReturnValue(die);
  const opened = await openMarketplace('guest@fennock.example');
  const { people, dogs, reservations, probabilities } = opened.marketplace;
  // Emptied in place, because the marketplace holds on to these same arrays; new arrays assigned
  // here would not reach it.
  dogs.length = 0;
  reservations.length = 0;
  // Compared with undefined and not tested for truth, or a recorded false would be taken for no
  // record.
  people[0]!.testGroups = serverGroup === undefined ? {} : { [test]: serverGroup };
  probabilities.splice(0, 1, { test, probability });
  return { ...opened, person: people[0]! };
};

// Two rules on purpose: the membership draws by the percentage, Playmates gives each half its own group.
describe('membership', () => {
  // The key under which the group is stored is also the name of the test on the server.
  const TEST = 'appKestrowMobile';

  // A die of 0.4 counts as 40: below 50 it stores '1', not below 30 it stores '0'. At 0 nothing is
  // written, and a group on record is stored even against a percentage of 100.
  test.each<[string, Chance, string]>([
    ['below the percentage', { probability: 50, die: 0.4 }, '1'],
    ['not below the percentage', { probability: 30, die: 0.4 }, '0'],
    ['switched off', { probability: 0, die: 0 }, 'stored before'],
    ['known to the server', { probability: 100, serverGroup: false }, '0'],
  ])('%s', async (_, chance, stored) => {
    // Neither '0' nor '1', so a value left alone can be told from one that was written.
    localStorage.setItem(TEST, 'stored before');
    const { requests } = await openAsNewcomer(TEST, chance);
    const { result } = renderHook(useMembershipDraw, { wrapper: WithClient });
    // True from the first render, which keeps the membership navigator on its loader until the
    // draw is over.
    expect(result.current).toBe(true);
    await waitFor(() => expect(result.current).toBe(false));
    expect(localStorage.getItem(TEST)).toBe(stored);
    // The exact list also shows that this draw is not reported to the server.
    expect(requests.map(({ name }) => name)).toEqual(['GetUser', 'probabilities']);
  });
});

describe('playmates', () => {
  const TEST = 'appPlaymatesMobile';

  // Unmounts before returning, so that a second call starts with a fresh hook; `result.current`
  // keeps the last value.
  const draw = async (chance: Chance) => {
    const opened = await openAsNewcomer(TEST, chance);
    const { result, unmount } = renderHook(usePlaymatesGroup, { wrapper: WithClient });
    await waitFor(() => expect(result.current.drawing).toBe(false));
    unmount();
    return { ...opened, group: result.current.group };
  };

  // The die alone decides between the halves: 0.4 gives true at 30 percent, 0.6 gives false at 90.
  // At 100 even 0.6 gives true, and at 0 there is no group.
  test.each<[string, Chance, boolean | undefined]>([
    ['either half, whatever the percentage', { probability: 30, die: 0.4 }, true],
    ['the other half', { probability: 90, die: 0.6 }, false],
    ['forced', { probability: 100, die: 0.6 }, true],
    ['switched off', { probability: 0, die: 0 }, undefined],
    ['known to the server', { probability: 100, serverGroup: false }, false],
  ])('%s', async (_, chance, expected) => {
    localStorage.setItem('playmates', '1');
    expect((await draw(chance)).group).toBe(expected);
  });

  test('draws once for an installation, and tells the server', async () => {
    localStorage.setItem('playmates', '1');
    localStorage.setItem('uuid', 'device');
    const { person, requests } = await draw({ probability: 30 });
    // Waits again, as the report may reach the server after `drawing` has turned false.
    await waitFor(() => expect(person.testGroups).toEqual({ [TEST]: true }));
    expect(requests).toContainEqual({
      name: 'viewPlaymatesMobile',
      variables: { testGroup: true, sessionUuid: 'device' },
    });
    expect(localStorage.getItem(TEST)).toBe('1');

    // The marketplace is opened anew with no group on record, but `localStorage` is kept, so
    // undefined means that no second draw took place.
    expect((await draw({ probability: 30 })).group).toBeUndefined();
  });

  test('opens also when the server has no probabilities at all', async () => {
    await openMarketplace('guest@fennock.example');
    const answer = new ApolloLink(() => of({ data: { probabilities: null } }));
    // The `probabilities` query gets the prepared answer and other operations go to the former
    // link, which is read before `setLink` replaces it.
    graphqlClient.setLink(
      ApolloLink.split(({ operationName }) => operationName === 'probabilities', answer, graphqlClient.link),
    );
    const { result } = renderHook(usePlaymatesGroup, { wrapper: WithClient });
    await waitFor(() => expect(result.current.drawing).toBe(false));

    const drawOnce = jest.fn(async () => undefined);
    // The array is a new one on each render, so the count of one also shows that its identity does
    // not set off another draw.
    const { rerender } = renderHook(() => useDraw([TEST], drawOnce), { wrapper: WithClient });
    await waitFor(() => expect(drawOnce).toHaveBeenCalled());
    rerender({});
    expect(drawOnce).toHaveBeenCalledTimes(1);
  });

  test('draws nothing for a guest who has booked before', async () => {
    localStorage.setItem('playmates', '1');
    const { marketplace } = await openMarketplace('guest@fennock.example');
    // With no group on record, the undefined below can't come from the server's side.
    marketplace.people[0]!.testGroups = {};
    const { result } = renderHook(usePlaymatesGroup, { wrapper: WithClient });
    await waitFor(() => expect(result.current.drawing).toBe(false));
    expect(result.current.group).toBeUndefined();
    expect(localStorage.getItem('playmates')).toBe('1');
  });

  test('whoever signs in after a draw goes by their own record', async () => {
    localStorage.setItem('playmates', '1');
    const { marketplace, session } = await openMarketplace();
    // At 100 the draw gives true whatever the die, so the false after signing in can only come
    // from the person's record.
    marketplace.probabilities.splice(0, 1, { test: TEST, probability: 100 });
    const { result } = renderHook(usePlaymatesGroup, { wrapper: WithClient });
    await waitFor(() => expect(result.current.group).toBe(true));

    marketplace.people[0]!.testGroups = { [TEST]: false };
    session.email = 'guest@fennock.example';
    // Signing in changes just the session here; the refetch lets the mounted hook learn who the
    // user is now.
    await act(() => graphqlClient.refetchQueries({ include: 'active' }));
    expect(result.current.group).toBe(false);
  });
});
