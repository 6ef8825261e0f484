/*
 * Runs the provider against a test marketplace and follows one device through three stages: nobody
 * signed in, then a guest, then a host. Each stage builds on the groups and the request log that
 * the one before left, so their order matters.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { store } from '@/platform/store';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { graphqlClient } from '../client/graphqlClient';
import { updateField } from '../client/updateField';
import { TestGroupsProvider, useTestGroupsContext } from './TestGroupsProvider';

const Providers = ({ children }: PropsWithChildren) => (
  <WithClient>
    <TestGroupsProvider>{children}</TestGroupsProvider>
  </WithClient>
);

/**
 * Gives late requests and writes 50 ms to arrive. A check that nothing more was sent would
 * otherwise pass too early.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

beforeEach(() => localStorage.clear());

test('reads the groups of each user once more, and keeps those of the server on the device', async () => {
  await store.setItem('appMoveBillingMobile', '1');
  await store.setItem('appBestValueMobile', '0');
  const { marketplace, requests, session } = await openMarketplace();
  const { result } = renderHook(useTestGroupsContext, { wrapper: Providers });
  const drawnOnDevice = { appMoveBillingMobile: true, appBestValueMobile: false };
  await waitFor(() => expect(result.current?.testGroups).toEqual(drawnOnDevice));

  const [guest, host] = marketplace.people;
  // Covers three cases: true replaces the device's '0'; null for appMoveBillingMobile, a group
  // drawn on the device, leaves true in place; null for appPlaymatesMobile is taken over.
  Object.assign(guest!.testGroups, {
    appBestValueMobile: true,
    appMoveBillingMobile: null,
    appPlaymatesMobile: null,
  });
  requests.length = 0;
  session.email = guest!.email;
  await act(() => graphqlClient.refetchObservableQueries());
  await waitFor(() =>
    expect(result.current?.testGroups).toEqual({
      appBestValueMobile: true,
      appMoveBillingMobile: true,
      appPlaymatesMobile: null,
    }),
  );
  await settle();
  // One request comes from the refetch above, the other from the provider on seeing a new user id.
  expect(requests.map(({ name }) => name)).toEqual(['GetUser', 'GetUser']);
  expect(localStorage.getItem('appBestValueMobile')).toBe('1');
  expect(localStorage.getItem('appMoveBillingMobile')).toBe('1');
  expect(localStorage.getItem('appPlaymatesMobile')).toBe(null);

  session.email = host!.email;
  await act(() => graphqlClient.refetchObservableQueries());
  await waitFor(() => expect(requests).toHaveLength(4));

  // What a sign-out does before it ends the session.
  act(() => updateField({ __typename: 'User', id: host!.id }, 'id', ''));
  await settle();
  expect(requests).toHaveLength(4);
});
