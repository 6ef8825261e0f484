import type { NavigationState, PartialState } from '@react-navigation/native';
import { objToQueryString } from '@/data/client/transport/plainHttp';
import { links } from '@/platform/links';
import { store } from '@/platform/store';
import { openMarketplace } from '../../../tests/marketplace';
import { getUrl } from '../push/getUrl';
import { getPathFromState, getStateFromPath } from './linkState';
import { getAuthorizedUrl } from './openedLinks';

/** The focused screens from the root stack down, and the last one's parameters. */
const screensOf = (state: PartialState<NavigationState> | undefined): [string, object | undefined] => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route?.state) return [route?.name ?? '', route?.params];
  const [deeper, params] = screensOf(route.state);
  return [`${route.name} > ${deeper}`, params];
};

test.each([
  ['/guest/prompt', 'Modals > SocialMediaPromotion', {}],
  ['host_messages/7?spot_id=3', 'AppDrawer > Host > SingleChat', { chat_member_id: '7', spot_id: '3' }],
  [
    'guest_messages/7?opened_from=email&chatType=SPOT&text=Hi&channelSid=CH9',
    'AppDrawer > Guest > SingleChat',
    { chat_member_id: '7', opened_from: 'email', chatType: 'SPOT' },
  ],
  ['host_account', 'AppDrawer > Host > HostDashboard', {}],
  ['host_account/reservation', 'AppDrawer > Host > Reservations > ReservationsList', {}],
  [
    'host_account/reservations/:reservation?reservation=55&type=hostReview',
    'AppDrawer > Host > Reservations > HostReservationLoader',
    { reservation: { id: '55' } },
  ],
  [
    'host_account/spots/5/edit',
    'AppDrawer > Host > SpotEdit > SpotEditDashboardLoader',
    { spot: { id: '5' } },
  ],
  [
    'host_account/spots/5/edit#amenities',
    'AppDrawer > Host > SpotEdit > SpotEditAmenitiesLoader',
    { spot: { id: '5' } },
  ],
  ['guest_messages/dialog', 'AppDrawer > Guest > SingleChat', { chat_member_id: 'dialog' }],
  ['notifications/edit', 'AppDrawer > Guest > NotificationSettings', {}],
  ['payments?errorMessage=Pay%20here', 'AppDrawer > Guest > Payments > Payments', {}],
  [
    'reviews/7?src=first_sms',
    'AppDrawer > Guest > SpotReview > ReviewLoader',
    { reservation: { id: '7' }, src: 'FIRST_SMS_APP' },
  ],
  ['profile/9?onBackHandler=x', 'AppDrawer > Guest > UserProfile', { user: { id: '9' } }],
  [
    'search?filters.amenities=Trail&filters.amenities=Beach&center.lat=47.6&setSortBy=x',
    'AppDrawer > Guest > GuestTabs > Explore > ExploreSpots',
    { 'filters.amenities': ['Trail', 'Beach'], 'center.lat': '47.6' },
  ],
  ['listings', 'AppDrawer > Guest > GuestTabs > Explore > Home', {}],
  ['playmates/4', 'AppDrawer > Guest > GuestTabs > Playmates > PlaymatesMatching', { dog_id: '4' }],
  ['playmatesStart', 'AppDrawer > Guest > GuestTabs > Playmates > PlaymatesStart', {}],
  ['guest_account/new_spot_alerts', 'AppDrawer > Guest > SearchNotificationLoader', {}],
  [
    'reserve/42',
    'AppDrawer > Guest > SpotCalendarLoader',
    { details: { spot: { id: '42' }, createdFrom: 'APP_EMAIL' } },
  ],
  [
    'listings/seattle/quiet-meadow-42',
    'AppDrawer > Guest > SpotDetails > SpotDetailsLoader',
    { region: 'seattle', spot: { id: '42' } },
  ],
  [
    'visit/abc/invite?guest_secret=s',
    'AppDrawer > Guest > ReservationInvitation',
    { code: 'abc', guest_secret: 's' },
  ],
  ['visit/5', 'AppDrawer > Guest > GuestReservationLoader', { reservation: { id: '5' } }],
  ['visit/a%2Fb%', 'AppDrawer > Guest > GuestReservationLoader', { reservation: { id: 'a%2Fb%' } }],
  ['visit/5/edit', 'AppDrawer > Guest > ReservationModify > ModifyBooking', { reservation: { id: '5' } }],
  [
    'users/password/edit?reset_password_token=t',
    'AppDrawer > Guest > Login > ChangePassword',
    { reset_password_token: 't' },
  ],
  [
    'sign_in?redirectTo=fennock%3A%2F%2Fvisit%2F5',
    'AppDrawer > Guest > Login > SignIn',
    { redirectTo: 'fennock://visit/5' },
  ],
  // It makes nobody a host.
  [
    'sign_in?redirectTo=fromHostProfile&createdFrom=HOST_APP',
    'AppDrawer > Guest > Login > SignIn',
    { createdFrom: 'HOST_APP' },
  ],
  [
    'users/confirmation?confirmation_token=c',
    'AppDrawer > Guest > ConfirmationLoader',
    { confirmation_token: 'c' },
  ],
  ['somewhere/else', '', undefined],
])('%s opens %s', (link, screens, params) => {
  const state = getStateFromPath(link);
  expect(screensOf(state)).toEqual([screens && `AppNavBarStack > ${screens}`, params]);
  // The browser's address leads to the same screen.
  if (state) expect(getStateFromPath(getPathFromState(state))).toEqual(state);
});

test('the address of an open spot leads to it, as after a reload', () => {
  const opened = ['AppNavBarStack', 'AppDrawer', 'Guest', 'SpotDetails'].reduceRight<
    PartialState<NavigationState>
  >((state, name) => ({ routes: [{ name, state }] }), {
    routes: [{ name: 'SpotDetailsScreen', params: { spot: { id: '42', title: 'Quiet meadow' } } }],
  });
  const [screens, params] = screensOf(getStateFromPath(getPathFromState(opened)));
  expect(screens).toMatch(/SpotDetailsLoader$/);
  expect(params).toMatchObject({ spot: { id: '42' } });
});

test('a linked screen has the first screen of its stack beneath it', () => {
  const drawer = getStateFromPath('visit/5')?.routes[0]?.state?.routes[0]?.state;
  expect(drawer?.routes[0]?.state?.routes.map(({ name }) => name)).toEqual([
    'GuestTabs',
    'GuestReservationLoader',
  ]);
});

const signIn = (signedIn: boolean) =>
  signedIn ? store.setItem('userCreds', '{"userToken":"t","userUuid":"u"}') : store.removeItem('userCreds');

const signInFirst = (url: string) => `fennock://sign_in?${objToQueryString({ redirectTo: url })}`;

test.each([
  ['henry', 'fennock://visit/123', 'fennock://visit/123'],
  [undefined, 'http://localhost:4000/visit/123', signInFirst('fennock://visit/123')],
  [
    undefined,
    'http://localhost:4000/listings/seattle/meadow-42',
    'http://localhost:4000/listings/seattle/meadow-42',
  ],
  [undefined, 'fennock://listings?x=1', 'fennock://listings?x=1'],
  ['guest', 'fennock://listings?center.lat=1', 'fennock://search?center.lat=1'],
  ['nobody', 'fennock://playmates?a=1', 'fennock://playmatesStart?a=1'],
  ['guest', 'fennock://playmates', 'fennock://playmates'],
  ['nobody', 'fennock://guest_messages/7?text=playmates', 'fennock://guest_messages/7?text=playmates'],
])('for %s, %s becomes %s', async (name, url, target) => {
  const { marketplace, session } = await openMarketplace(
    name === 'henry' ? 'host@fennock.example' : 'guest@fennock.example',
  );
  if (name === 'nobody') {
    const newcomer = marketplace.people.find(
      ({ id }) =>
        !marketplace.dogs.some(({ ownerId }) => ownerId === id) &&
        !marketplace.memberships.some(({ userId }) => userId === id),
    );
    session.email = newcomer?.email;
    if (newcomer) newcomer.playmatesRules = false;
  }
  await signIn(Boolean(name));
  expect(await getAuthorizedUrl(url)).toBe(target);
});

test.each([
  ['https://site.example.com/to/a', 'https://site.example.com/visit/5', 'in the app'],
  ['https://site.example.com/to/b', 'https://site.example.com/referral/9', 'outside'],
  ['https://site.example/search?x=.com/to/referral', undefined, 'in the app'],
])('%s leads to %s, which opens %s', async (link, target = link, where) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce({ url: target } as Response);
  await signIn(true);
  expect(await getAuthorizedUrl(link)).toBe(where === 'outside' ? undefined : target);
  expect(jest.mocked(links.open).mock.calls).toEqual(where === 'outside' ? [[target]] : []);
});

const visit = { reservation: '55' };
const aboutVisit = { reservation: { id: '55' } };

test.each<[type: string, data: Record<string, string>, screens: string, params: object]>([
  [
    'messages',
    { chat_member_id: '7' },
    'AppDrawer > Guest > SingleChat',
    { chat_member_id: '7', type: 'messages' },
  ],
  ['hostMessages', {}, 'AppDrawer > Host > SingleChat', { chat_member_id: 'host', type: 'hostMessages' }],
  ['guestReview', visit, 'AppDrawer > Guest > SpotReview > ReviewLoader', aboutVisit],
  ['hostReview', visit, 'AppDrawer > Host > Reservations > HostReservationLoader', aboutVisit],
  ['reviewReminder', visit, 'AppDrawer > Host > Reservations > HostReservationLoader', aboutVisit],
  ['hostReservation', visit, 'AppDrawer > Host > Reservations > HostReservationLoader', aboutVisit],
  ['bookReminder', visit, 'AppDrawer > Guest > GuestReservationLoader', aboutVisit],
  ['GuestReservationLoader', visit, 'AppDrawer > Guest > GuestReservationLoader', aboutVisit],
  [
    'spotDetails',
    { spot: '42', region: 'wa' },
    'AppDrawer > Guest > SpotDetails > SpotDetailsLoader',
    { region: 'wa', spot: { id: '42' } },
  ],
  [
    'confirmation',
    { sms_confirmation_token: 's' },
    'AppDrawer > Guest > ConfirmationLoader',
    { sms_confirmation_token: 's' },
  ],
  ['guestVisitVideoPromt', {}, 'Modals > SocialMediaPromotion', {}],
  ['payments', {}, 'AppDrawer > Guest > Payments > Payments', {}],
  ['listings', {}, 'AppDrawer > Guest > GuestTabs > Explore > ExploreSpots', {}],
  ['playmatesStart', {}, 'AppDrawer > Guest > GuestTabs > Playmates > PlaymatesStart', {}],
])('a tapped "%s" opens its screen', async (type, data, screens, params) => {
  await openMarketplace('guest@fennock.example');
  const url = await getUrl({ data: { type, ...data } });
  const state = getStateFromPath(url?.replace('fennock://', '') ?? '');
  expect(screensOf(state)).toEqual([`AppNavBarStack > ${screens}`, params]);
});
