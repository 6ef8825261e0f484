/*
 * Tries out arranged mishaps over real HTTP against a server that is started anew for each test.
 * The tests arrange a mishap on the server's marketplace, send requests, and compare what the
 * client hears with what the records say was done.
 */
import { startServer } from '../tests/server';
import type { Mishap } from './mishaps';
import { sessionToken } from './people/session';
import { signedUploadUrl } from './uploads';

let server: Awaited<ReturnType<typeof startServer>>;
beforeEach(async () => {
  server = await startServer();
});
afterEach(() => server.stop());

/**
 * In milliseconds. It must stay well below the 3000 of a late answer, or that case would no longer
 * count as silence.
 */
const SILENCE = 300;

/** The reply, "broken" for a connection without one, or "silence". */
const outcome = async (request: Promise<Response>) => {
  // The second function catches only a failed fetch; a body that isn't JSON would still fail the
  // test.
  const reply = request.then(
    (response) => response.json(),
    () => 'broken',
  );
  const silence = new Promise((resolve) => setTimeout(resolve, SILENCE, 'silence'));
  return Promise.race([reply, silence]);
};

// The last column says whether the block was carried out, which the answer alone can't tell: a
// lost answer looks "broken" to the client, yet the work is done.
test.each<[string, Mishap, string | object, boolean]>([
  ['nothing', 'none', { data: { blockUser: { id: '1' } } }, true],
  ['a failure', 'failure', expect.objectContaining({ errors: expect.anything() }), false],
  ['a lost answer', 'lost answer', 'broken', true],
  ['a late answer', 'late answer', 'silence', true],
  ['no answer', 'no answer', 'silence', true],
  [
    'a change of its own kind',
    (work, hangUp) => {
      hangUp();
      // The work waits 150 ms after the connection broke, so the block isn't there yet when the
      // test looks for it.
      setTimeout(work, SILENCE / 2);
    },
    'broken',
    false,
  ],
])('%s happens to the next request of that name, and to no other', async (_, mishap, answer, isDone) => {
  const { marketplace, url } = server;
  const guest = marketplace.people[0]!;
  const ask = (query: string) =>
    fetch(`${url}/graphql`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        'X-USER-EMAIL': guest.uuid,
        'X-USER-TOKEN': sessionToken(guest),
      },
      body: JSON.stringify({ query }),
    });
  marketplace.mishaps.set('blockUser', mishap);
  // A request of another name goes well and doesn't use up the mishap.
  expect(await outcome(ask('{ me { id } }'))).toEqual({ data: { me: { id: '1' } } });
  expect(await outcome(ask('mutation { blockUser(id: 3) { id } }'))).toEqual(answer);
  // Read straight from the records, since the client may have heard nothing.
  expect(guest.blockedUserIds).toEqual(isDone ? ['3'] : []);
  // The mishap was taken from the queue by the request before, so this one is answered as usual.
  expect(await outcome(ask('mutation { blockUser(id: 4) { id } }'))).toHaveProperty('data.blockUser.id', '1');
});

test('of several uploads the chosen one is refused; a kept mishap lasts until it is called off', async () => {
  const { marketplace } = server;
  const address = signedUploadUrl(marketplace, 'dog.jpg', 'image/jpeg');
  const headers = { 'Content-Type': 'image/jpeg', 'x-amz-acl': 'public-read' };
  const upload = async () => (await fetch(address, { method: 'PUT', headers, body: 'dog' })).status;
  marketplace.mishaps.set('upload', 'none', 'failure');
  // The uploads run one after the other and each takes one entry: "none" gives 200, "failure" 422,
  // and the emptied queue 200 again.
  expect([await upload(), await upload(), await upload()]).toEqual([200, 422, 200]);
  // The queue is empty by now, so each upload falls through to the lasting mishap.
  const callOff = marketplace.mishaps.keep('upload', 'failure');
  expect([await upload(), await upload()]).toEqual([422, 422]);
  callOff();
  expect(await upload()).toBe(200);
});

test('a name that no request has is an error', () => {
  const { mishaps } = server.marketplace;
  // A field goes by its type and name, a route by its method and path. Both calls would throw if
  // the name were unknown.
  mishaps.set('User.payouts', 'failure');
  mishaps.set('POST /users/sign_in', 'failure');
  // Without its type the field's name isn't known, so a misspelt mishap fails at once instead of
  // never happening.
  expect(() => mishaps.set('payouts', 'failure')).toThrow('The server has no request named "payouts".');
});
