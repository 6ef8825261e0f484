/*
 * Exercises sending and paged reading of messages against a marketplace that each test opens for
 * itself. The first test follows the `image` variable through three sends: with a file, with text
 * alone, and with neither. The second leaves its requests unawaited for a moment, so that
 * `loading` can be read between the start of a request and its answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import { UploadFile } from '@/data/client/transport/uploadFile';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { usePagedMessagesList, useSendMessage } from './chatMessages';

const wrapper = WithClient;
const GUEST = 'guest@fennock.example';

test('a photo travels as a file; without one the server is told so', async () => {
  const { marketplace, requests } = await openMarketplace(GUEST);
  const { result } = renderHook(useSendMessage, { wrapper });
  const message = { body: '', channelSid: 'CH1', targetUserId: '2' };

  const image = new UploadFile('file:///dog.jpg', 'dog.jpg', 'image/jpeg');
  await act(() => result.current.sendMessageV3({ variables: { ...message, image } }));
  // The default in the pattern keeps an empty file list from throwing here, so a lost upload fails
  // at the expectation on `contentType`.
  const [[name, file] = []] = marketplace.files;
  expect(file?.contentType).toBe('image/jpeg');
  expect(marketplace.messages.at(-1)?.photoUrls).toEqual([expect.stringContaining(name!)]);

  await act(() => result.current.sendMessageV3({ variables: { ...message, body: 'Here he is' } }));
  // This call names no image at all. An undefined value would fail here too, so the null must
  // really have been sent.
  expect(requests.at(-1)?.variables.image).toBeNull();

  await act(() =>
    expect(result.current.sendMessageV3({ variables: message })).rejects.toThrow('A message needs'),
  );
  expect(result.current.error).toBe('A message needs a text or a photo.');
});

/** Begins a request and leaves it on its way. */
const begin = <Answer,>(run: () => Promise<Answer>) => {
  // `act` runs its callback synchronously, so the promise is set before it is returned. The
  // callback itself returns nothing, or `act` would wait for the answer.
  let answer!: Promise<Answer>;
  act(() => {
    answer = run();
  });
  return answer;
};

test('messages come page by page, and only the first page counts as loading', async () => {
  await openMarketplace(GUEST);
  const { result } = renderHook(() => usePagedMessagesList({ conversationSid: 'CH1', limit: 50 }), {
    wrapper,
  });
  expect(result.current.loading).toBe(false);
  const page = begin(() => result.current.getMessages());
  expect(result.current.loading).toBe(true);
  const messages = (await act(() => page)).data?.messagesPaged?.collection ?? [];
  expect(messages[0]?.body).toBe('Come and try it whenever you like!');

  const anchorMessageId = messages.at(-1)?.id;
  // Only the anchor is given; the conversation and the limit carry over from the first request.
  const older = begin(() => result.current.fetchMore({ variables: { anchorMessageId } }));
  expect(result.current.loading).toBe(false);
  const rest = (await act(() => older)).data?.messagesPaged?.collection ?? [];
  // Counting distinct ids keeps a message that came twice from hiding a gap: a full first page of
  // 50 leaves 12 new ones for the second.
  expect(new Set([...messages, ...rest].map(({ id }) => id)).size).toBe(62);
});
