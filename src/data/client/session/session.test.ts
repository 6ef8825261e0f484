/*
 * Replays fixed replies through a stubbed fetch, or lets a test marketplace answer, and then
 * checks what a sign-in leaves in localStorage, in the Apollo cache and on the wire. Before each
 * test the storage holds an earlier session and a device uuid, so a refused sign-in shows as two
 * unchanged values. The tests about a change of person also lean on state in memory: a query has
 * to go out in a session before anybody can count as somebody else. The last table loads the
 * session module anew for each environment.
 */
import { GET_USER } from '@/data/operations/people/currentUser';
import { personOfSession } from '../../../../server/people/session';
import { openMarketplace } from '../../../../tests/marketplace';
import { graphqlClient } from '../graphqlClient';
import type * as SessionCalls from './session';
import { LoginAction, startSession, UserSignIn } from './session';
import { readOwnSession, storeSession } from './storedSession';

type Session = typeof SessionCalls;

const GINA = { email: 'guest@fennock.example', password: 'walkies' };
const EARLIER = '{"userToken":"earlier"}';
const SESSION = { userEmail: GINA.email, userToken: 'token', userUuid: 'gina' };

interface SentOptions {
  method?: string;
  headers: Record<string, string>;
  body: string;
}

/**
 * A string goes out as an HTML page and an object as JSON. The Response is built inside the mock,
 * once per call, because a body can be read only once.
 */
const answerWith = (status: number, body: object | string) => {
  const [type, text] =
    typeof body === 'string'
      ? ['text/html', body]
      : ['application/json; charset=utf-8', JSON.stringify(body)];
  const send = jest.fn(
    async (_address: string, _options: SentOptions) =>
      new Response(text, { status, headers: { 'Content-Type': type } }),
  );
  globalThis.fetch = send as unknown as typeof fetch;
  return send;
};

const stored = () => [localStorage.getItem('userCreds'), localStorage.getItem('uuid')];

beforeEach(() => {
  localStorage.clear();
  localStorage.setItem('userCreds', EARLIER);
  localStorage.setItem('uuid', 'device');
});

test('a sign-in by e-mail names the device and stores the session as it came', async () => {
  const send = answerWith(200, SESSION);
  await LoginAction('email', GINA);
  // startSession doesn't wait for the write of the uuid, so this expects it to have landed by the
  // time LoginAction resolves.
  expect(stored()).toEqual([JSON.stringify(SESSION), 'gina']);
  expect(JSON.parse(send.mock.calls[0]![1].body)).toEqual({ user: GINA, session_uuid: 'device' });

  // Without a stored uuid the body still has the key, with null: JSON.stringify would drop
  // undefined, but not null.
  localStorage.clear();
  await UserSignIn(GINA);
  expect(JSON.parse(send.mock.calls[1]![1].body)).toEqual({ user: GINA, session_uuid: null });
});

// The second case carries a full session, token included, so only the check for `error` in
// isSession can turn it down. The page is a string and fails at the check for an object.
test.each([
  ['a refusal', 401, { error: 'Invalid email or password.' }],
  ['a refusal with a good status', 200, { ...SESSION, error: 'Locked' }],
  ['a reply without a session', 200, { userEmail: GINA.email, userUuid: 'gina' }],
  ['a page', 200, '<html>'],
  ['a broken server', 502, 'Bad gateway'],
])('%s fails with the reply and stores nothing', async (_, status, body) => {
  answerWith(status, body);
  // The rejection is the reply itself, not an Error around it, so callers can read the server's
  // own words.
  await expect(LoginAction('email', GINA)).rejects.toEqual(body);
  expect(stored()).toEqual([EARLIER, 'device']);
});

test('an unknown kind of sign-in fails', async () => {
  // @ts-expect-error The types refuse it too.
  await expect(LoginAction('carrier pigeon', '')).rejects.toEqual({ message: 'Unknown login type' });
  expect(stored()).toEqual([EARLIER, 'device']);
});

test('an Apple sign-in creates the account once, and sends a name and a role only when it has them', async () => {
  const { marketplace, requests } = await openMarketplace();
  const extra = { code: 'ada', created_platform: 'IOS', source: 'mobile app' } as const;
  await LoginAction('apple', 'identity', { ...extra, name: 'Ada Wu', kind: 'host' });
  const [session, uuid] = stored();
  const { userUuid, userToken } = JSON.parse(session!);
  const ada = personOfSession(marketplace, userUuid, userToken);
  expect(ada).toMatchObject({ firstname: 'Ada', lastname: 'Wu', uuid });
  // The earlier session has a token but no userUuid, so uuidForAccount hands out the device's
  // uuid.
  expect(requests[0]?.variables).toMatchObject({ name: 'Ada Wu', invitedAs: 'HOST', uuid: 'device' });

  // The stored session now has a userUuid, so a fresh random uuid is sent. The same account must
  // come back nevertheless, and its uuid stays on the device.
  await LoginAction('apple', 'identity', extra);
  expect(stored()).toEqual([expect.stringContaining(userUuid), uuid]);
  expect(requests[1]?.variables).not.toHaveProperty('name');
  expect(requests[1]?.variables).not.toHaveProperty('invitedAs');
});

test('another person finds nothing of the one before, the same person finds everything', async () => {
  const { session } = await openMarketplace(GINA.email);
  const oscar = { userEmail: 'oscar.lind@fennock.example', userToken: 'token', userUuid: 'oscar' };
  await storeSession(SESSION);
  // Only a request makes gina the person shown. While nobody is shown, isSomebodyElse is false for
  // everyone, and oscar's start below would clear nothing.
  await graphqlClient.query({ query: GET_USER });
  localStorage.setItem('fcmToken', 'push');

  // As after a session that ended elsewhere.
  localStorage.removeItem('userCreds');
  // People are compared by uuid, not by token: gina with the token `next` is still gina, so the
  // cache and the push token stay.
  await startSession({ ...SESSION, userToken: 'next' });
  expect(graphqlClient.readQuery({ query: GET_USER })?.me?.reservations).not.toHaveLength(0);
  expect(localStorage.getItem('fcmToken')).toBe('push');

  session.email = oscar.userEmail;
  // The personal keys include the session's own, so startSession has to remove them before it
  // stores oscar's session, or it would delete what it had just written.
  await startSession(oscar);
  expect(graphqlClient.extract()).toEqual({});
  expect(localStorage.getItem('fcmToken')).toBeNull();
  // This would be empty if gina still counted as the person shown, so it also proves that she has
  // been forgotten.
  expect(await readOwnSession()).toEqual(oscar);
});

test('what a person does here never happens in the name of who signed in in another tab', async () => {
  await openMarketplace(GINA.email);
  await storeSession(SESSION);
  await graphqlClient.query({ query: GET_USER });
  // Written past storeSession, as another tab would do it: nothing in memory learns of it, and
  // only the comparison of oscar with gina on the next read notices.
  localStorage.setItem('userCreds', '{"userUuid":"oscar","userToken":"token"}');
  expect(await readOwnSession()).toEqual({});
});

const newPassword = { password: 'a', password_confirmation: 'a', reset_password_token: 'b' };
/**
 * The ampersand and the spaces have to be escaped, and a field that is undefined has to be missing
 * from the address altogether.
 */
const extra = { source: 'app & web', created_from: undefined, kind: 'host' } as const;

/**
 * Each call takes the module as an argument, because the test loads a new one for each environment
 * and the functions imported above belong to another.
 */
const REQUESTS: [request: string, credential: string, call: (session: Session) => unknown][] = [
  ['POST /users/sign_in', 'outside production', ({ UserSignIn }) => UserSignIn(GINA)],
  [
    'GET /users/auth/google_oauth2/callback?code=4/a&',
    'outside production',
    ({ GoogleLogin }) => GoogleLogin('4/a', {}),
  ],
  [
    'GET /users/auth/facebook/callback?access_token=t&source=app%20%26%20web&kind=host',
    'outside production',
    ({ FacebookLogin }) => FacebookLogin('t', extra),
  ],
  ['PUT /users/password', 'outside production', ({ ChangePassword }) => ChangePassword(newPassword)],
  ['POST /users/password', 'always', ({ ResetPassword }) => ResetPassword({ email: GINA.email })],
  ['GET /users/sign_out', 'never', ({ UserSignOut }) => UserSignOut(SESSION)],
];

test.each(REQUESTS)('%s shows the credential of the servers: %s', async (request, credential, call) => {
  for (const isProd of [false, true]) {
    // The order matters: the registry is emptied, then the mock is set, then the module is
    // required. doMock isn't hoisted as jest.mock is, so it can use `isProd`, but it reaches only
    // what is required after it.
    jest.resetModules();
    jest.doMock('../environment', () => ({ baseUrl: '', basicAuthCredential: 'dXNlcg==', isProd }));
    const session: Session = require('./session');
    const send = answerWith(200, {});
    await call(session);
    const [address, { method = 'GET', headers }] = send.mock.calls[0]!;
    expect(`${method} ${address}`).toBe(request);
    // In production only `always` shows the credential; elsewhere all but `never` do. So `outside
    // production` gives true for the first round and false for the second.
    const shown = isProd ? credential === 'always' : credential !== 'never';
    expect(headers.Authorization).toBe(shown ? 'Basic dXNlcg==' : undefined);
  }
});
