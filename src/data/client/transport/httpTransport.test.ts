/*
 * Sends operations through the real client with fetch mocked, and looks at the request that would
 * have left the device. The mock keeps the options of the last GraphQL request in `sent` and
 * answers with `status`; a fetch of any other address stands for reading a file and gives
 * `content`. The tests cover the headers of a session, the form that carries files, a failure
 * status and the time limits.
 */
import { graphql } from '@/data/schema/graphql';
import { store } from '@/platform/store';
import { graphqlErrorError, graphqlErrorString, requestError } from '../errors';
import { graphqlClient } from '../graphqlClient';
import { UploadFile } from './uploadFile';
import { replaceUploads } from './uploadTransport';

jest.mock('../environment', () => ({
  baseUrl: 'https://fennock.example',
  basicAuthCredential: 'ZGV2',
  isProd: false,
}));
/**
 * The very object that the mocked module exports, so a test can switch `isProd` without loading
 * the client again.
 */
const environment = jest.requireMock<{ isProd: boolean }>('../environment');

const NAME = graphql(`query name { me { id } }`);
const SEND_PHOTO = graphql(`
  mutation sendPhoto($image: Upload) {
    sendMessageV3(image: $image) { id }
  }
`);

const PHOTO = new UploadFile('file:///1.jpg', 'dog.jpg', 'image/jpeg');

let sent: RequestInit;
/**
 * It stays as a test leaves it: the test that sets 503 comes after those that need 200, and the
 * one behind it brings its own fetch.
 */
let status = 200;

beforeEach(() => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options = {}) => {
    if (address !== 'https://fennock.example/graphql') return new Response('content');
    sent = options;
    return new Response('{"data":{"me":null,"sendMessageV3":null}}', { status });
  });
});
afterEach(async () => {
  localStorage.clear();
  jest.restoreAllMocks();
  await graphqlClient.clearStore();
});

const session = { userUuid: 'uuid', userEmail: 'e-mail', userToken: 'secret' };
const basic = { authorization: 'Basic ZGV2' };

// The uuid travels in `x-user-email`, and an empty one gives way to the e-mail address. A session
// cut off in the middle of its JSON counts as none.
test.each([
  { of: 'a signed-out user', stored: null, headers: basic },
  {
    of: 'a signed-in user',
    stored: JSON.stringify(session),
    headers: { ...basic, 'x-user-email': 'uuid', 'x-user-token': 'secret' },
  },
  {
    of: 'a user without a uuid, in production',
    stored: JSON.stringify({ ...session, userUuid: '' }),
    isProd: true,
    headers: { 'x-user-email': 'e-mail', 'x-user-token': 'secret' },
  },
  { of: 'an unreadable session', stored: '{"userToken":"secret', headers: basic },
])('the request of $of', async ({ stored, isProd = false, headers }) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // Set for each case, also to false, because the production case would otherwise carry over to
  // the next.
  Object.assign(environment, { isProd });
  if (stored) await store.setItem('userCreds', stored);

  await graphqlClient.query({ query: NAME, fetchPolicy: 'no-cache' });
  expect(sent.credentials).toBe('omit');
  // Compared as a whole, so a session header on a signed-out request would fail here too.
  expect(sent.headers).toEqual({
    ...headers,
    accept: expect.any(String),
    'content-type': 'application/json',
  });
  expect(JSON.parse(sent.body as string)).toMatchObject({ operationName: 'name', variables: {} });
  // The unreadable session contains the token, so no warning may quote the stored text.
  expect(JSON.stringify(warn.mock.calls)).not.toContain('secret');
});

test.each([
  ['a photo', PHOTO, 'dog.jpg', 'image/jpeg'],
  ['an address alone', { uri: 'file:///1' } as UploadFile, 'upload', 'application/octet-stream'],
])('%s goes as a form', async (_, image, name, type) => {
  const context = { fetchOptions: { useMultipart: true } };
  await graphqlClient.mutate({ mutation: SEND_PHOTO, variables: { image }, context });
  expect(sent).toMatchObject({ credentials: 'omit', useMultipart: true });
  // fetch has to write this header itself, since only it knows the boundary between the parts of
  // the form.
  expect(sent.headers).not.toHaveProperty('content-type');

  const form = sent.body as FormData;
  // The file's place in the variables holds null, and the map says that part `0` belongs there.
  expect(JSON.parse(form.get('operations') as string)).toMatchObject({ variables: { image: null } });
  expect(form.get('map')).toBe('{"0":["variables.image"]}');
  const file = form.get('0') as File;
  expect([file.name, file.type, await file.text()]).toEqual([name, type, 'content']);
});

test('files are found at any depth; dates and blobs stay what they are', () => {
  const date = new Date(0);
  const photos = [{ uri: 'a' }, new Blob()];
  const places: string[] = [];
  // What the callback returns takes the file's place. `push` returns the new length, so the two
  // files become 1 and 2. The Blob is handed over just like the object with a `uri`, while the
  // date is left alone.
  const variables = replaceUploads({ date, dog: { photos } }, 'variables', (_, place) => places.push(place));
  expect(places).toEqual(['variables.dog.photos.0', 'variables.dog.photos.1']);
  expect(variables).toEqual({ date, dog: { photos: [1, 2] } });
});

test('a failure status reaches the caller as a network error, and people in words', async () => {
  status = 503;
  // The error is caught as a value, so an answer that wrongly succeeded would fail the
  // expectations below.
  const failure: unknown = await graphqlClient
    .query({ query: NAME, fetchPolicy: 'no-cache' })
    .catch((error: unknown) => error);
  expect(graphqlErrorError(failure)).toMatchObject({ statusCode: 503 });
  expect(graphqlErrorString(failure)).toBe('Something went wrong. Please try again.');
});

test.each([
  ['a query', 30_000, () => graphqlClient.query({ query: NAME, fetchPolicy: 'no-cache' })],
  ['a change', 60_000, () => graphqlClient.mutate({ mutation: SEND_PHOTO })],
  ['a file', 300_000, () => graphqlClient.mutate({ mutation: SEND_PHOTO, variables: { image: PHOTO } })],
  [
    'a request with a limit of its own',
    5000,
    () => graphqlClient.query({ query: NAME, fetchPolicy: 'no-cache', context: { timeLimit: 5000 } }),
  ],
])('%s waits %i ms for an answer, and then counts as lost', async (_, limit, request) => {
  // The clock has to be a fake one before the request starts, or its time limit would run on the
  // real one.
  jest.useFakeTimers();
  jest.mocked(fetch).mockImplementation(async (address, options = {}) => {
    // The file itself is read at once; only the GraphQL request hangs, so nothing but the limit
    // can end it.
    if (address === PHOTO.uri) return new Response('content');
    sent = options;
    return new Promise(() => undefined);
  });
  const failed = jest.fn();
  request().catch(failed);
  // For a limit of 5000 the request must still be waiting at 4900 ms and have failed by 5100 ms.
  await jest.advanceTimersByTimeAsync(limit - 100);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  const failure = requestError(failed.mock.calls[0]?.[0]);
  expect(failure).toEqual({ message: 'The answer took too long', networkError: expect.any(Error) });
  // Giving up also has to abort the request, not just stop listening to it.
  expect(sent.signal?.aborted).toBe(true);
  jest.useRealTimers();
});
