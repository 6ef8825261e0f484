/*
 * Starts the whole app while the answer about the user is held back, and looks at which requests
 * go out meanwhile. Stored items decide what is asked ahead, so a test sets them before `start`
 * renders the app. Calling `answer` then lets the rest load, which shows whether a question is
 * asked twice.
 */
import { ApolloLink } from '@apollo/client';
import { render, screen, waitFor } from '@testing-library/react-native';
import { from, mergeMap } from 'rxjs';
import { graphqlClient } from '@/data/client/graphqlClient';
import { storeSession } from '@/data/client/session/storedSession';
import { links } from '@/platform/links';
import { store } from '@/platform/store';
import { GUEST } from '../../../tests/app';
import { openMarketplace } from '../../../tests/marketplace';
import { App } from '../App';

/** The whole app of a person without any visits; the answers about the user come when `answer` is called. */
const start = async (email = GUEST) => {
  const { marketplace, requests } = await openMarketplace(email);
  marketplace.reservations.length = 0;
  // Stored before the app renders: without a token, asking ahead stops after the API keys.
  await storeSession({ userToken: 'token', userUuid: email });
  // Replaced at once, as a promise runs its executor synchronously; the function returned below is
  // already the one that opens the gate.
  let answer = () => {};
  const held = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Only GetUser waits. It is held before it is forwarded, so it isn't among the server's requests
  // until `answer` is called.
  const gate = new ApolloLink((operation, forward) =>
    operation.operationName === 'GetUser'
      ? from(held).pipe(mergeMap(() => forward(operation)))
      : forward(operation),
  );
  graphqlClient.setLink(gate.concat(graphqlClient.link));
  render(<App />);
  return { requests, answer };
};

// A first screen or filters left by the test before would change what is asked.
beforeEach(() => localStorage.clear());

test('what the first screen needs is asked before the user is known, and once', async () => {
  // The distance has to turn up in the early search, which shows that the search is made from the
  // stored filters.
  await store.setItem('searchFilters', JSON.stringify({ distance: 5, availableDates: ['2024-03-05'] }));
  const { requests, answer } = await start();
  await waitFor(() => expect(requests.map(({ name }) => name)).toContain('getSpotsPagedWithBox'));
  expect(requests.find(({ name }) => name === 'getSpotsPagedWithBox')?.variables).toMatchObject({
    filtersNew: { distance: 5 },
  });

  answer();
  await screen.findByText(/found/);
  for (const question of ['apiKeys', 'probabilities', 'getSpotsPagedWithBox']) {
    const asked = requests.flatMap(({ name, variables }) =>
      name === question ? JSON.stringify(variables) : [],
    );
    // A set keeps the order and drops repeats, so [a, a] would differ from [a]. The same question
    // with other variables is allowed.
    expect(asked).toEqual([...new Set(asked)]);
  }
  // Written for the next start, which asks ahead by it.
  expect(localStorage.getItem('fast:first-screen')).toBe('search');
});

test('a host’s home needs no further answer for its menu', async () => {
  localStorage.setItem('fast:first-screen', 'host');
  const { requests, answer } = await start('host@fennock.example');
  const first = ['hostReservations', 'hostSpots', 'hostActiveReservation', 'upcomingReservationsCount'];
  await waitFor(() => expect(requests.map(({ name }) => name)).toEqual(expect.arrayContaining(first)));
  answer();
  await screen.findByText('Manage');
  // All four had been asked before the answer, so four in total means that none was repeated.
  expect(requests.filter(({ name }) => first.includes(name ?? ''))).toHaveLength(first.length);
});

test('a link may open any screen, so no screen is asked for ahead', async () => {
  jest.spyOn(links, 'initial').mockResolvedValue('fennock://users/3');
  const { requests } = await start();
  await waitFor(() => expect(requests.map(({ name }) => name)).toContain('apiKeys'));
  // A request that should stay away can't be waited for, so this allows it some time to appear.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(requests.map(({ name }) => name)).toEqual(['apiKeys']);
});
