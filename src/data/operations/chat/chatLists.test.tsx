/*
 * Checks that the list of conversations starts empty, loads only when `getChats` is called and
 * reports its pages.
 */
import { act, renderHook } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { usePagedChatsList } from './chatLists';

test('the list of conversations is asked for each time', async () => {
  const { requests } = await openMarketplace('guest@fennock.example');
  const { result } = renderHook(() => usePagedChatsList({ page: 1, limit: 2, channelType: 'FOR_BOTH' }), {
    wrapper: WithClient,
  });
  expect(result.current.chats).toEqual([]);
  await act(() => result.current.getChats());
  await act(() => result.current.getChats());
  expect(result.current.chats.map(({ interlocutor }) => interlocutor?.firstname)).toEqual(['Lena', 'Henry']);
  expect(result.current).toMatchObject({ currentPage: 1, totalPages: 2 });
  // Two calls with equal variables must make two requests; an answer from the cache would leave it
  // at one.
  expect(requests).toHaveLength(2);
});
