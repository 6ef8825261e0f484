/*
 * Checks that the signed-in user stays right while updates and reads of the user overlap. Each
 * test renders one hook that joins `useGetUser` and `useUpdateUser`, changes something and looks
 * at the user that results. Two of them hold back the answers of `GetUser`, which makes the time
 * between a mutation's reply and a later read long enough to examine.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { graphqlClient } from '../client/graphqlClient';
import { useGetUser, useUpdateUser } from './currentUser';

const openUser = async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  const loadings: boolean[] = [];
  const hook = renderHook(
    () => {
      const { user, loading, refetch } = useGetUser();
      // Records the value of each render, since a brief true between two awaited steps would not
      // show in the final result.
      loadings.push(loading);
      return { user, refetch, ...useUpdateUser() };
    },
    { wrapper: WithClient },
  );
  await waitFor(() => expect(hook.result.current.user).toBeDefined());
  return { person: marketplace.people[0]!, loadings, result: hook.result };
};

/** Answers of that operation arrive late. */
const delay = (operationName: string, time: number) => {
  // The request goes on at once and only its answer is held back, so a late answer still shows the
  // server's state from when it was asked.
  const wait = new ApolloLink((operation, forward) => {
    if (operation.operationName !== operationName) return forward(operation);
    return new Observable((observer) => {
      forward(operation).subscribe((answer) => {
        setTimeout(() => {
          observer.next(answer);
          observer.complete();
        }, time);
      });
    });
  });
  // Applies to requests made from now on. It has to follow `openUser`, or the first load would be
  // late as well.
  graphqlClient.setLink(wait.concat(graphqlClient.link));
};

const passing = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

test('an update of one banner leaves everything else as it was', async () => {
  const { person, result } = await openUser();
  const before = result.current.user!;
  const bannerStatuses = { ...person.bannerStatuses, showGuestBannerPhoneNumber: false };
  expect(before.bannerStatuses).not.toEqual(bannerStatuses);
  delay('GetUser', 20);

  // The mutation takes one banner as a pair of texts, while the user holds an object of booleans:
  // 'false' sent here must show as false.
  const variables = { id: person.id, bannerStatuses: ['showGuestBannerPhoneNumber', 'false'] };
  await act(() => result.current.updateUser({ variables }));
  expect(result.current.user).toEqual({ ...before, bannerStatuses });
  // Waiting 40 ms lets an answer delayed by 20 ms land, so the same expectation holds before and
  // after it.
  await passing(40);
  expect(result.current.user).toEqual({ ...before, bannerStatuses });
});

test('a refetch of the user never looks like loading', async () => {
  const { person, loadings, result } = await openUser();
  expect(loadings).toContain(true);
  // Emptied in place because the hook keeps pushing into this very array.
  loadings.length = 0;

  person.firstname = 'Regina';
  await act(() => result.current.refetch());
  expect(result.current.user?.firstname).toBe('Regina');
  expect(loadings).not.toContain(true);
});

test('two quick updates both show, although neither is in its own reply', async () => {
  const { person, result } = await openUser();
  delay('GetUser', 20);
  // The second update starts right after the first reply, while an answer of `GetUser` asked for
  // in between would still be on its way.
  await act(async () => {
    await result.current.updateUser({ variables: { id: person.id, bookingReminders: false } });
    await result.current.updateUser({ variables: { id: person.id, visitVideoPrompt: false } });
  });
  await passing(40);
  expect(result.current.user).toMatchObject({ bookingReminders: false, visitVideoPrompt: false });
});
