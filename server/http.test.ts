/*
 * Drives a running server over HTTP, a web socket and the app's own GraphQL client, and compares
 * the answers with the records, which the tests reach in the same process. One server and its
 * marketplace serve the whole run, so what one test changes stays changed: the password test signs
 * in with the guest's old address and has to come before the one that replaces it. Mails and
 * events are read through `follow`, which takes the place of a mailbox.
 */
import WebSocket from 'ws';
import { UploadFile } from '@/data/client/transport/uploadFile';
import { graphql } from '@/data/schema/graphql';
import { startServer } from '../tests/server';
import { topics } from './chat/events';
import { personOfEmail } from './people/accounts';
import type { Mail } from './people/confirmations';
import { errorPage, halfAPicture } from './people/highlightPicture';
import { hostVerification } from './people/identity';
import { updateProfile } from './people/profile';
import { personOfSession, sessionToken } from './people/session';
import { find } from './refusal';
import { signedUploadUrl, uploadedFileUrl } from './uploads';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  // Has to be set before the photo test loads the client, which would otherwise not find this
  // server.
  localStorage.setItem('fast:url', server.url);
});
afterAll(() => server.stop());

const ask = async (method: string, path: string, user: Record<string, string>) => {
  const response = await fetch(`${server.url}${path}`, { method, body: JSON.stringify({ user }) });
  return response.json();
};

test('a forgotten password is replaced once, with the token from the mail', async () => {
  const email = 'guest@fennock.example';
  // Followed before the request, as the mail goes out while that is handled.
  const mails = server.marketplace.follow<Mail>('mail');
  await ask('POST', '/users/password', { email });
  const { to, text } = (await mails.next()).value as Mail;
  expect(to).toBe(email);

  // The text is parsed as a URL whole, so a mail with words before its link would fail here.
  const change = {
    password: 'new secret',
    password_confirmation: 'new secret',
    reset_password_token: new URL(text).searchParams.get('reset_password_token')!,
  };
  // The first change uses the token up, so the same request fails the second time.
  expect(await ask('PUT', '/users/password', change)).toEqual({});
  expect(await ask('PUT', '/users/password', change)).toHaveProperty('errors');
  expect(await ask('POST', '/users/sign_in', { email, password: 'walkies' })).toHaveProperty('error');
  expect(await ask('POST', '/users/sign_in', { email, password: 'new secret' })).toMatchObject({
    userEmail: email,
  });
});

test('each sign-in with another service begins a session of one account, which a sign-out ends', async () => {
  const { marketplace, url } = server;
  const signIn = async (email: string) => {
    const response = await fetch(`${url}/users/auth/google_oauth2/callback?code=${email}`);
    return response.json();
  };
  // One after the other, so the second sign-in meets the account of the first; the capital letter
  // must not make another one.
  const [first, second] = [await signIn('Ada@fennock.example'), await signIn('ada@fennock.example')];
  const personOf = ({ userUuid, userToken }: typeof first) =>
    personOfSession(marketplace, userUuid, userToken);
  expect(personOf(first)).toMatchObject({ email: 'ada@fennock.example' });
  await fetch(`${url}/users/sign_out`, { headers: { 'X-USER-TOKEN': first.userToken } });
  expect(personOf(first)).toBeUndefined();
  expect(personOf(second)).toBe(personOfEmail(marketplace, 'ada@fennock.example'));
  expect(await signIn('')).toHaveProperty('error');
});

test('a new e-mail address and a new number wait until their links are opened', async () => {
  const { marketplace, url } = server;
  const guest = find(marketplace.people, '1');
  const mails = marketplace.follow<Mail>('mail');
  // Opens the link of the next mail twice: the first time confirms, the second is refused with
  // 422. Only path and query are kept, so the request goes to this server whatever origin the mail
  // names.
  const open = async () => {
    const { to, text } = (await mails.next()).value as Mail;
    const { pathname, search } = new URL(text);
    const statuses = [];
    for (const link of [search, search]) statuses.push((await fetch(url + pathname + link)).status);
    return { to, statuses };
  };
  updateProfile(marketplace, guest, { email: 'Gina@fennock.example', phoneNumber: '12065550199' });
  expect(guest).toMatchObject({ email: 'guest@fennock.example', phoneNumber: '12065550101' });
  expect(await open()).toEqual({ to: 'gina@fennock.example', statuses: [200, 422] });
  expect(await open()).toEqual({ to: '12065550199', statuses: [200, 422] });
  expect(guest).toMatchObject({
    email: 'gina@fennock.example',
    unconfirmedEmail: null,
    phoneNumber: '12065550199',
    unconfirmedPhoneNumber: null,
  });
});

test('a signed address takes the file that it was made for, which is served from then on', async () => {
  const address = signedUploadUrl(server.marketplace, 'my dog.jpg', 'image/jpeg');
  const put = (type: string) =>
    fetch(address, {
      method: 'PUT',
      body: 'dog',
      headers: { 'Content-Type': type, 'x-amz-acl': 'public-read' },
    });
  // The address is bound to the type it was made for. A refused try doesn't use it up, so the
  // right type still passes.
  expect((await put('text/html')).status).toBe(403);
  expect((await put('image/jpeg')).status).toBe(200);

  const file = await fetch(uploadedFileUrl(server.marketplace, 'my dog.jpg'));
  expect(file.headers.get('content-type')).toBe('image/jpeg');
  expect(await file.text()).toBe('dog');
});

test('who leaves in the middle of a word has stopped typing', async () => {
  const { marketplace, url } = server;
  const host = find(marketplace.people, '2');
  const session = `auth_uuid=${host.uuid}&auth_token=${sessionToken(host)}`;
  // Nothing is sent over this socket, so its closing alone must cause the event.
  const socket = new WebSocket(`${url.replace('http', 'ws')}/cable?${session}`, 'actioncable-v1-json');
  await new Promise((resolve) => socket.once('open', resolve));
  // Followed before the socket closes, so the event can't slip by. The topic carries person 1, and
  // the event on it names person 2, who left.
  const ends = marketplace.follow(topics.typingEnd('CH1', '1'));
  socket.close();
  expect((await ends.next()).value).toEqual({ conversationSid: 'CH1', userId: '2', typing: false });
});

const SEND_PHOTO = graphql(`
  mutation sendPhoto($image: Upload, $userId: ID) {
    sendMessageV3(image: $image, targetUserId: $userId) { id photoUrls }
  }
`);

test('the client sends a photo as a form, and shows why the server refuses one', async () => {
  // Loaded now, because it takes the server's address at its start.
  const { graphqlClient } =
    require('@/data/client/graphqlClient') as typeof import('@/data/client/graphqlClient');
  const host = server.marketplace.people.find(({ id }) => id === '2')!;
  const session = { userUuid: host.uuid, userToken: sessionToken(host) };
  localStorage.setItem('userCreds', JSON.stringify(session));

  // A data URL holds the file itself, so the stored photo must read `content`.
  const image = new UploadFile('data:,content', 'dog.jpg', 'image/jpeg');
  const send = (userId: string) =>
    graphqlClient.mutate({ mutation: SEND_PHOTO, variables: { image, userId } });
  const { data } = await send('1');
  const photo = await fetch(data!.sendMessageV3!.photoUrls![0]!);
  expect(await photo.text()).toBe('content');
  // The session is that of person 2, so this message goes to its own sender.
  await expect(send('2')).rejects.toThrow('You cannot write to yourself.');
});

test('a host unlinks the bank account and links one on the page for it', async () => {
  const { marketplace, url } = server;
  const host = find(marketplace.people, '2');
  updateProfile(marketplace, host, { payoutAccountId: null });
  expect(host.payoutEnabled).toBe(false);
  const page = (token: string) => `${url}/host_account/onboarding?xtoken=${token}&xuuid=${host.uuid}`;
  expect((await fetch(page('guessed'), { method: 'POST' })).status).toBe(401);
  expect(host.payoutEnabled).toBe(false);
  // `fetch` follows the redirect after the form, so `last` is the page where the host ends up.
  const { url: last } = await fetch(page(sessionToken(host)), { method: 'POST' });
  expect(last).toBe(`${url}/host_account/earnings/method`);
  expect(host.payoutEnabled).toBe(true);
});

test('an identity check is handed in once', async () => {
  const viewer = find(server.marketplace.people, '7');
  const context = { marketplace: server.marketplace, viewer };
  // The resolver is called directly, without a request. The secret it gives is all that is handed
  // in below, with no session.
  const { ephemeralSecret, status } = hostVerification(null, null, context);
  expect(status).toBe('REQUIRES_INPUT');
  const submit = async () =>
    (await fetch(`${server.url}/identity`, { method: 'POST', body: JSON.stringify({ ephemeralSecret }) }))
      .status;
  expect([await submit(), await submit()]).toEqual([200, 422]);
  expect(hostVerification(null, null, context).status).toBe('PROCESSING');
});

test('a highlight has a picture for its host, or an error page, or half of it', async () => {
  const { marketplace, url } = server;
  const host = find(marketplace.people, '2');
  // The header named for the e-mail carries the uuid, which is what `personOfSession` gets.
  const headers = { 'X-USER-EMAIL': host.uuid, 'X-USER-TOKEN': sessionToken(host) };
  const download = async () => {
    const response = await fetch(`${url}/communities/dogs-2`, { headers });
    // A body that breaks off makes `arrayBuffer` reject, after status and headers have come
    // through in order.
    const size = await response.arrayBuffer().then(
      ({ byteLength }) => byteLength > 0,
      () => 'broken',
    );
    return [response.status, response.headers.get('content-type'), size];
  };
  // One outcome for each of the three downloads, in this order. The name ends with the slash
  // because the server cuts `dogs-2` off to find the request.
  marketplace.mishaps.set('GET /communities/', 'none', errorPage, halfAPicture);
  expect(await download()).toEqual([200, 'image/jpeg', true]);
  expect(await download()).toEqual([200, 'text/html', true]);
  expect(await download()).toEqual([200, 'image/jpeg', 'broken']);
  expect((await fetch(`${url}/communities/dogs-2`)).status).toBe(401);
});
