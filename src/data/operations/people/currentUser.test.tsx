/*
 * Runs the hooks of the signed-in user against the test marketplace and checks what a screen sees
 * between an update, its reply and the next reading of the user. `openUser` signs a guest in and
 * waits for the first answer; `holdUser`, called after that, keeps later GetUser answers back, so
 * that a test can look at the cache before they arrive. Some tests change `person`, the server's
 * own record, to tell a fresh answer from a cached one.
 */
import { ApolloLink } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { delayWhen, ReplaySubject } from 'rxjs';
import { RefusedError } from '../../../../server/refusal';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { graphqlClient } from '@/data/client/graphqlClient';
import { useGetUser, useUpdateUser } from './currentUser';

/**
 * Both hooks share one component, so an update and the user it changes are seen together.
 * `loadings` gets an entry at each render and thus also keeps a value that showed only briefly.
 */
const openUser = async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  const loadings: boolean[] = [];
  const hook = renderHook(
    () => {
      const { user, loading, refetch } = useGetUser();
      loadings.push(loading);
      return { user, refetch, ...useUpdateUser() };
    },
    { wrapper: WithClient },
  );
  await waitFor(() => expect(hook.result.current.user).toBeDefined());
  return { marketplace, person: marketplace.people[0]!, loadings, result: hook.result };
};

/** Keeps back the answers to GetUser until the returned function is called. */
const holdUser = () => {
  // Replays its value to late subscribers: an answer that arrives after the release passes at
  // once.
  const released = new ReplaySubject<void>();
  const gate = new ApolloLink((operation, forward) =>
    operation.operationName === 'GetUser'
      ? forward(operation).pipe(delayWhen(() => released))
      : forward(operation),
  );
  graphqlClient.setLink(gate.concat(graphqlClient.link));
  return () => released.next();
};

test('an update of one banner leaves everything else as it was', async () => {
  const { person, result } = await openUser();
  const before = result.current.user!;
  const bannerStatuses = { ...person.bannerStatuses, showGuestBannerPhoneNumber: false };
  expect(before.bannerStatuses).not.toEqual(bannerStatuses);
  // Missing in the reply, so that it shows when the user was read again.
  person.tester = true;
  const release = holdUser();

  // Sent as a flat list of name and value, both strings, whereas the user holds an object: 'false'
  // has to show as the boolean false.
  const variables = { id: person.id, bannerStatuses: ['showGuestBannerPhoneNumber', 'false'] };
  await act(() => result.current.updateUser({ variables }));
  expect(result.current.user).toEqual({ ...before, bannerStatuses });

  release();
  await waitFor(() => expect(result.current.user).toEqual({ ...before, bannerStatuses, tester: true }));
});

test('a refetch of the user never looks like loading', async () => {
  const { person, loadings, result } = await openUser();
  expect(loadings).toContain(true);
  // Emptied in place, because the rendered hook keeps pushing to this very array.
  loadings.length = 0;

  person.firstname = 'Regina';
  await act(() => result.current.refetch());
  expect(result.current.user?.firstname).toBe('Regina');
  expect(loadings).not.toContain(true);
});

test('two quick updates both show, although neither is in its own reply', async () => {
  const { person, result } = await openUser();
  const release = holdUser();
  await act(async () => {
    await result.current.updateUser({ variables: { id: person.id, bookingReminders: false } });
    await result.current.updateUser({ variables: { id: person.id, visitVideoPrompt: false } });
  });
  // UPDATE_USER returns neither field, and GetUser is held, so these values can come only from
  // what was sent.
  const changes = { bookingReminders: false, visitVideoPrompt: false };
  expect(result.current.user).toMatchObject(changes);
  release();
  await waitFor(() => expect(result.current.user).toMatchObject(changes));
});

test('an update is known to be made though its answer gets lost, and to be refused', async () => {
  const { marketplace, person, result } = await openUser();
  const update = (changes: object) => result.current.updateUser({ variables: { id: person.id, ...changes } });
  // The three mishaps meet the three updates below in turn: the first is made but unanswered, the
  // second fails, the third is refused after it has changed the last name.
  marketplace.mishaps.set('updateUser', 'lost answer', 'failure', () => {
    person.lastname = 'Poole';
    throw new RefusedError('Not now');
  });
  await act(() => update({ about: '', email: 'regina@example.com' }));
  expect(result.current.user?.unconfirmedEmail).toBe('regina@example.com');

  await act(() => expect(update({ firstname: 'Regina' })).rejects.toThrow('Something went wrong'));
  await act(() => expect(update({ firstname: 'Regina' })).rejects.toThrow('Not now'));
  // The name changed on the server alone, so it shows only if the user is read again after a
  // failed update too.
  await waitFor(() => expect(result.current.user?.lastname).toBe('Poole'));
});
