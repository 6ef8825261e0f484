/*
 * Runs the Google, Facebook and Apple sign-ups against the test marketplace, with the providers'
 * own sign-in mocked. `run` notes what the caller hears, so one list shows both the outcome and
 * its order. The first tests follow a success through to the ad reports, the name update and the
 * login request. The last table goes through the early ends, where only 'finally' is heard.
 */
import { waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { GET_USER } from '@/data/operations/people/currentUser';
import { CreatedPlatform } from '@/data/schema/createdFrom';
import { showAlert } from '@/platform/alert';
import { appleSignIn } from '@/platform/apple-sign-in';
import type { AppleAccount } from '@/platform/apple-sign-in/types';
import { appsFlyer } from '@/platform/appsflyer';
import { facebook } from '@/platform/facebook';
import { facebookSignIn } from '@/platform/facebook-sign-in';
import { googleSignIn } from '@/platform/google-sign-in';
import { openMarketplace } from '../../../../tests/marketplace';
import type { SignUpAttribution } from '../attribution';
import { appleLogin, facebookSignUp, googleLogin, type SocialSignUp } from './socialSignUp';

const OSCAR = 'oscar.lind@fennock.example';
const ATTRIBUTION: SignUpAttribution = { source: 'mobile app', created_platform: CreatedPlatform.Ios };
const NAMES_MISSING = 'Required information not provided - we require first and last name';

/** What the caller hears, in order. */
const run = async (signUp: SocialSignUp, attribution = ATTRIBUTION) => {
  const heard: string[] = [];
  const onDone = ({ id }: { id: string }) => void heard.push(`user ${id}`);
  await signUp(onDone, () => heard.push('finally'), attribution);
  return heard;
};

/**
 * Makes a new response for each call, since a response's body can be read only once.
 */
const replyWith = (body: object) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(body));

beforeEach(() => {
  // Where failures go while developing.
  jest.spyOn(console, 'log').mockImplementation();
  // By default the person consents. The table below relies on these spies being in place when it
  // gives `googleSignIn.signIn` another result.
  jest.spyOn(googleSignIn, 'signIn').mockResolvedValue('code');
  jest.spyOn(facebookSignIn, 'signIn').mockResolvedValue('token');
});
// Otherwise a replaced `fetch` would go on answering in the next test.
afterEach(() => jest.restoreAllMocks());

test('a Google sign-up hands over the account of this session, though the cache knows of nobody', async () => {
  const { session } = await openMarketplace();
  // Leaves the answer for a signed-out person in the cache. If the sign-up read its user from
  // there, it would find nobody.
  await graphqlClient.query({ query: GET_USER });
  const send = replyWith({ userEmail: OSCAR, userToken: 'token', userUuid: 'uuid' });
  session.email = OSCAR;

  expect(await run(googleLogin)).toEqual(['user 10', 'finally']);
  // The mocked code and the attribution travel in the URL, so the blank in 'mobile app' arrives as
  // %20.
  expect(send.mock.calls[0]![0]).toContain('code=code&source=mobile%20app&created_platform=IOS');
  expect(facebook.logEvent).toHaveBeenCalledWith('CompletedRegistration', 'complete_registration.10');
  expect(appsFlyer.logEvent).not.toHaveBeenCalled();
});

test('a host who signs up with Facebook is a lead, and gets the name that Facebook knows', async () => {
  const { marketplace } = await openMarketplace(OSCAR);
  replyWith({ userEmail: OSCAR, userToken: 'token', userUuid: 'uuid' });
  // One name is enough to go on. The first name is missing from the update, which is why 'Oscar'
  // is still there at the end.
  jest.spyOn(facebookSignIn, 'profile').mockResolvedValue({ lastname: 'Lindgren' });

  expect(await run(facebookSignUp, { ...ATTRIBUTION, kind: 'host' })).toEqual(['user 10', 'finally']);
  expect(facebook.logEvent).toHaveBeenCalledWith('Lead', 'lead.10');
  expect(appsFlyer.logEvent).toHaveBeenCalledWith('af_customer_segment', expect.anything());
  const oscar = marketplace.people.find(({ id }) => id === '10');
  // Nobody waits for it.
  await waitFor(() => expect(oscar).toMatchObject({ firstname: 'Oscar', lastname: 'Lindgren' }));
});

const APPLE: AppleAccount = { user: 'ada', identityToken: 'token' };

// Apple gives the e-mail and the name only the first time a person signs in to an app. The empty
// row is a later sign-in, which has to pass without a name.
test.each<[account: Partial<AppleAccount>, name: string | undefined]>([
  [{ email: 'ada@example.com', givenName: 'Ada', familyName: 'Wu' }, 'Ada Wu'],
  [{}, undefined],
])('an Apple account with %j sends the name %s', async (account, name) => {
  // Apple's login reaches the marketplace as a request, so no `fetch` reply is set up, and the
  // login is the first request on record.
  const { requests } = await openMarketplace('ada@apple.example');
  jest.spyOn(appleSignIn, 'signIn').mockResolvedValue({ ...APPLE, ...account });
  expect(await run(appleLogin)).toEqual([expect.stringMatching('user'), 'finally']);
  expect(requests[0]!.variables.name).toBe(name);
  // The code is the account's `user`, not its identity token.
  expect(requests[0]!.variables.code).toBe('ada');
});

// The expected text follows the shape of what was thrown: an Error shows its message, an object
// its JSON, and a string appears in quotes.
test.each<[end: string, signUp: SocialSignUp, arrange: () => void, message: string | undefined]>([
  ['a cancel', googleLogin, () => jest.mocked(googleSignIn.signIn).mockResolvedValue(undefined), undefined],
  [
    'an error object',
    googleLogin,
    () => jest.mocked(googleSignIn.signIn).mockRejectedValue(new Error('No Play services')),
    'No Play services',
  ],
  ['a refusal', googleLogin, () => replyWith({ error: 'Blocked' }), '{"error":"Blocked"}'],
  [
    'a first Apple sign-in without a family name',
    appleLogin,
    () =>
      jest
        .spyOn(appleSignIn, 'signIn')
        .mockResolvedValue({ ...APPLE, email: 'ada@example.com', givenName: 'Ada' }),
    `{"message":"${NAMES_MISSING}"}`,
  ],
  [
    'a Facebook profile without a name',
    facebookSignUp,
    () => jest.spyOn(facebookSignIn, 'profile').mockResolvedValue({}),
    `"${NAMES_MISSING}"`,
  ],
])('%s ends the sign-up', async (_, signUp, arrange, message) => {
  const { requests } = await openMarketplace(OSCAR);
  arrange();
  expect(await run(signUp)).toEqual(['finally']);
  // Nothing reached the marketplace: the sign-up ended before a user was read or a name was sent.
  expect(requests).toEqual([]);
  // Compares the whole list of calls, so a second alert would fail as well; after a cancel the
  // list has to be empty.
  expect(jest.mocked(showAlert).mock.calls).toEqual(message ? [['Error logging in', message]] : []);
});
