/*
 * Runs the upload code against a real test server: ask for a signed address, send the content
 * there, attach the file to its record. The browser's XMLHttpRequest comes from jsdom. The server,
 * its data and the guest's session are shared by all the tests, so what one test stores is there
 * for the next.
 */
import { JSDOM, VirtualConsole } from 'jsdom';
import { sessionToken } from '../../../server/people/session';
import { startServer } from '../../../tests/server';

let server: Awaited<ReturnType<typeof startServer>>;
// The order matters: the server's address is needed for the page, and both the address and the
// session have to be in storage before `load` first requires the client.
beforeAll(async () => {
  server = await startServer();
  // The page has the server's own address, so requests to it are of the same origin. A virtual
  // console that is connected to nothing keeps jsdom's network errors out of the test output.
  const browser = new JSDOM('', { url: server.url, virtualConsole: new VirtualConsole() });
  globalThis.XMLHttpRequest = browser.window.XMLHttpRequest;
  // This one's timer goes on after a failed connection, and keeps the tests from ending.
  Object.defineProperty(XMLHttpRequest.prototype, 'timeout', { writable: true });
  localStorage.setItem('fast:url', server.url);
  const guest = server.marketplace.people.find(({ email }) => email === 'guest@fennock.example')!;
  const session = { userUuid: guest.uuid, userToken: sessionToken(guest) };
  localStorage.setItem('userCreds', JSON.stringify(session));
});
afterAll(() => server.stop());

// Loaded when the server stands, because the client takes its address at the start.
const load = () => ({
  ...(require('./uploadFile') as typeof import('./uploadFile')),
  ...(require('./getSignAwsUrl') as typeof import('./getSignAwsUrl')),
  ...(require('./attachments') as typeof import('./attachments')),
  ...(require('@/data/client/graphqlClient') as typeof import('@/data/client/graphqlClient')),
  ...(require('@/data/operations/dogs/dogs') as typeof import('@/data/operations/dogs/dogs')),
});

/**
 * The content sits in the address itself, so no file is needed: 'first' gives `data:,first`, whose
 * body is the text "first".
 */
const photo = (content: string) => ({ uri: `data:,${content}`, fileName: 'image.jpg', type: 'image/jpeg' });
/**
 * `uploadFileAws` builds these two by itself; direct calls of `uploadFile` have to bring them.
 */
const headers = { 'x-amz-acl': 'public-read', 'content-type': 'image/jpeg' };

test('two photos of one name stay two, and the dog shows each as soon as it is attached', async () => {
  const { getSignAwsUrl, uploadFileAws, updateDogPhoto, graphqlClient, GET_DOG } = load();
  const dog = server.marketplace.dogs.find(({ ownerId }) => ownerId === '1')!;
  const shownPhotos = () =>
    graphqlClient.readQuery({ query: GET_DOG, variables: { id: dog.id } })?.dog?.photos ?? [];

  // Counted first, because the dog already has photos of its own or may have them.
  const before = dog.photos.length;
  for (const content of ['first', 'second']) {
    await uploadFileAws(photo(content), await getSignAwsUrl(photo(content), dog.id, 'DOG', 'PHOTO'));
    await updateDogPhoto(photo(content), dog.id);
    // Read from the cache without a request, so it is new only if `updateDogPhoto` has waited for
    // its refetch. Both photos are called image.jpg; fetching the content shows that the second
    // didn't replace the first.
    const address = shownPhotos().at(-1)!.image!;
    expect(await (await fetch(address)).text()).toBe(content);
  }
  expect(shownPhotos()).toHaveLength(before + 2);
});

test('a refused transfer is a failure, and so is one without an answer', async () => {
  const { getSignAwsUrl, uploadFile, uploadFileAws } = load();
  const signedUrl = await getSignAwsUrl(photo('dog'), '1', 'USER', 'AVATAR');
  // Replaces everything from the signature to the end of the address.
  const forged = signedUrl.replace(/signature=.*/, 'signature=1');
  await expect(uploadFileAws(photo('dog'), forged)).rejects.toThrow('could not be uploaded');
  await expect(uploadFileAws(photo('dog'), 'http://127.0.0.1:1/')).rejects.toThrow('could not be uploaded');

  // The lower level tells the two failures apart: a 403 resolves as an answer, while a missing
  // connection rejects with status 0. `uploadFileAws` throws the same message for both.
  const upload = (address: string) => uploadFile({ signedUrl: address, file: photo('dog'), headers }).promise;
  expect(await upload(forged)).toEqual({ status: 403, text: 'The signature does not match.' });
  await expect(upload('http://127.0.0.1:1/')).rejects.toMatchObject({ status: 0 });

  // Calls the timeout handler instead of sending, which spares the test the five minutes of
  // waiting. No response has come, so the status is still 0.
  jest.spyOn(XMLHttpRequest.prototype, 'send').mockImplementationOnce(function (this: XMLHttpRequest) {
    this.ontimeout?.(new ProgressEvent('timeout'));
  });
  await expect(upload(signedUrl)).rejects.toMatchObject({ status: 0 });
});

test('a transfer tells its progress; an aborted one stores nothing', async () => {
  const { getSignAwsUrl, uploadFile } = load();
  const start = async (fileName: string) => {
    const file = { ...photo('dog'), fileName };
    const signedUrl = await getSignAwsUrl(file, '1', 'USER', 'AVATAR');
    const onProgress = jest.fn();
    return { ...uploadFile({ signedUrl, file, headers, onProgress }), onProgress };
  };
  // Its promise isn't awaited, since it may never settle after the abort.
  const aborted = await start('aborted.jpg');
  aborted.abort();
  const finished = await start('finished.jpg');
  await finished.promise;
  expect(finished.onProgress).toHaveBeenLastCalledWith(100);
  // The keys are joined into one text so that a part of a name is enough to find a file.
  const stored = [...server.marketplace.files.keys()].join();
  expect(stored).toContain('USER-1-finished.jpg');
  expect(stored).not.toContain('aborted');
});
