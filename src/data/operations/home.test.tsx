/*
 * Opens the home page again and again over a stored copy and checks what shows before and after
 * the network has its say. The copy is taken once from a good answer of the guest and then put
 * under other sessions, cut off from the server.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { cutOff, openMarketplace, WithClient } from '../../../tests/marketplace';
import { FastStore } from '../client/fastStore';
import { graphqlClient } from '../client/graphqlClient';
import { useHomePage } from './home';

/**
 * Each call mounts the hook afresh, as a new start of the app would.
 */
const openHome = () => renderHook(useHomePage, { wrapper: WithClient }).result;

test('the last home shows without a network, unless it was cut off, but to nobody else, and goes with the session', async () => {
  await openMarketplace('guest@fennock.example');
  const first = openHome();
  await waitFor(() => expect(first.current.home?.visitAgainSpots).not.toHaveLength(0));
  const stored = FastStore.getRecord('home-page')!;

  /** The home of a new start, before and after the person is known. */
  const restart = async (email: string) => {
    await openMarketplace(email);
    FastStore.setRecord('home-page', stored);
    cutOff('GetHome');
    const home = openHome();
    // Read before anything is awaited, so it can come only from the stored copy.
    const atOnce = home.current.home?.id;
    await waitFor(() => expect(home.current.error).toBeDefined());
    return [atOnce, home.current.home?.id];
  };
  expect(await restart('guest@fennock.example')).toEqual(['1', '1']);
  // The copy belongs to user 1. It shows while the user's id is unknown, and disappears once the
  // host's id turns out to differ.
  expect(await restart('host@fennock.example')).toEqual(['1', undefined]);

  await graphqlClient.clearStore();
  expect(FastStore.getRecord('home-page')).toBeUndefined();

  // Without its last nine characters the text is no longer valid JSON; it has to count as no copy
  // at all instead of throwing.
  FastStore.setString('home-page', JSON.stringify(stored).slice(0, -9));
  expect(openHome().current).toMatchObject({ home: undefined, loading: true });
});
