import { isDev } from '@/data/client/environment';
import { CreatedFrom, type CreatedFromReview } from '@/data/schema/createdFrom';
import { With } from '@/data/schema/enumerations';
import { FROM_HOST_PROFILE } from '@/flows/sign-in/redirect';
import type { GuestParams, GuestTabsParams } from '../routes/guest';
import type { GuestReviewParams } from '../routes/guestReview';
import type { HostParams } from '../routes/host';
import type { HostReservationsParams } from '../routes/hostReservations';
import type { LoginParams } from '../routes/login';
import type { ModalParams } from '../routes/modals';
import type { PlaymatesParams } from '../routes/playmates';
import type { ReservationModifyParams } from '../routes/reservationModify';
import type { AppNavBarParams, DevelopmentParams, DrawerParams } from '../routes/root';
import type { SearchStackParams } from '../routes/search';
import type { SpotEditParams } from '../routes/spotEdit';
import type { SpotPhotosParams } from '../routes/spotPhotos';

type RouteParams = AppNavBarParams &
  DevelopmentParams &
  DrawerParams &
  GuestParams &
  GuestReviewParams &
  GuestTabsParams &
  HostParams &
  HostReservationsParams &
  LoginParams &
  ModalParams &
  PlaymatesParams &
  ReservationModifyParams &
  SearchStackParams &
  SpotEditParams &
  SpotPhotosParams;
type RouteName = keyof RouteParams;

/** Makes a route's parameter of a link's text. What a route isn't told to read here never comes from a link. */
type Readers<Params> = {
  [Name in keyof NonNullable<Params>]?: (text: string) => NonNullable<Params>[Name];
};

export interface LinkPath<Path extends string = string> {
  /** A segment with ":" is a parameter, which "?" makes optional. */
  path: Path;
  /** From the app's root stack down to the screen. */
  routes: readonly RouteName[];
  /** The route's parameter of that name; nothing when it doesn't read such a one from links. */
  read: (name: string, values: string[]) => unknown;
}

const link = <Path extends string, Screen extends RouteName>(
  path: Path,
  routes: readonly [...RouteName[], Screen],
  readers: Readers<RouteParams[Screen]> = {},
): LinkPath<Path> => ({
  path,
  routes,
  read: (name, [value = '']) =>
    Object.hasOwn(readers, name) ? readers[name as keyof typeof readers]?.(value) : undefined,
});

/** Search links carry the filters, the middle of the map and the place's name; a repeated one is a list. */
const searchLink = <Path extends string>(path: Path, screen: keyof SearchStackParams): LinkPath<Path> => ({
  path,
  routes: tab('Explore', screen),
  read: (name, values) => {
    if (!/^(filters|center)\.|^location$/.test(name)) return undefined;
    return values.length > 1 ? values : values[0];
  },
});

const guest = <Routes extends RouteName[]>(...routes: Routes) => ['AppDrawer', 'Guest', ...routes] as const;
const host = <Routes extends RouteName[]>(...routes: Routes) => ['AppDrawer', 'Host', ...routes] as const;
const tab = <Routes extends RouteName[]>(...routes: Routes) => guest('GuestTabs', ...routes);

const text = (value: string) => value;
const record = (id: string) => ({ id });
/** A spot's address ends in its id: "quiet-meadow-42". */
const spotOfSlug = (slug: string) => record(slug.slice(slug.lastIndexOf('-') + 1));

const REVIEW_SOURCES = new Map<string, CreatedFromReview>([
  ['firstreview_email', 'FIRSTREVIEW_EMAIL_APP'],
  ['firstreview_sms', 'FIRSTREVIEW_SMS_APP'],
  ['first_email', 'FIRST_EMAIL_APP'],
  ['first_sms', 'FIRST_SMS_APP'],
  ['first_push_app', 'FIRST_PUSH_APP'],
  ['second_email', 'SECOND_EMAIL_APP'],
  ['second_sms', 'SECOND_SMS_APP'],
  ['second_push_app', 'SECOND_PUSH_APP'],
  ['final_email', 'FINAL_EMAIL_APP'],
  ['final_sms', 'FINAL_SMS_APP'],
  ['final_push_app', 'FINAL_PUSH_APP'],
  ['host_email', 'HOST_EMAIL_APP'],
  ['host_sms', 'HOST_SMS_APP'],
  ['host_push_app', 'HOST_PUSH_APP'],
  ['booking_email', 'BOOKING_EMAIL_APP'],
]);

/**
 * Never the `text` to send: nobody may make a person say something by a link. Nor the conversation's own id: the header
 * would show one person and the words go to another.
 */
const conversation = {
  chat_member_id: text,
  spot_id: text,
  type: text,
  opened_from: text,
  chatType: (about: string) => Object.values(With).find((kind) => kind === about),
};
const visit = { reservation: record };

/** The first fitting line counts. */
export const linkPaths = [
  ...(isDev ? [link('development', ['DevelopmentMenu'])] : []),
  link('guest/prompt', ['Modals', 'SocialMediaPromotion']),
  link('host_messages/:chat_member_id', host('SingleChat'), conversation),
  link('host_account', host('HostDashboard')),
  link('host_account/reservation', host('Reservations', 'ReservationsList')),
  link('host_account/reservations/:reservation', host('Reservations', 'HostReservationLoader'), visit),
  link('host_account/spots/:spot/edit#amenities', host('SpotEdit', 'SpotEditAmenitiesLoader'), {
    spot: record,
  }),
  link('host_account/spots/:spot/edit', host('SpotEdit', 'SpotEditDashboardLoader'), { spot: record }),
  link('guest_messages/:chat_member_id', guest('SingleChat'), conversation),
  link('notifications/edit', guest('NotificationSettings')),
  link('payments', guest('Payments', 'Payments')),
  link('reviews/:reservation', guest('SpotReview', 'ReviewLoader'), {
    ...visit,
    src: (source) => REVIEW_SOURCES.get(source) ?? source,
  }),
  link('profile/:user', guest('UserProfile'), { user: record }),
  searchLink('search', 'ExploreSpots'),
  searchLink('listings', 'Home'),
  link('playmates/:dog_id?/:match?/:playmate_dog_id?', tab('Playmates', 'PlaymatesMatching'), {
    dog_id: text,
    match: text,
    playmate_dog_id: text,
  }),
  link('playmatesStart', tab('Playmates', 'PlaymatesStart')),
  link('guest_account/new_spot_alerts', guest('SearchNotificationLoader')),
  link('reserve/:details', guest('SpotCalendarLoader'), {
    details: (id) => ({ spot: record(id), createdFrom: CreatedFrom.AppEmail }),
  }),
  link('listings/:region/:spot', guest('SpotDetails', 'SpotDetailsLoader'), {
    region: text,
    spot: spotOfSlug,
  }),
  // Only for the address of an open spot, at which a reloaded page finds it again.
  link('listings/spot/:spot', guest('SpotDetails', 'SpotDetailsScreen'), { spot: spotOfSlug }),
  link('visit/:code/invite', guest('ReservationInvitation'), {
    code: text,
    guest_secret: text,
  }),
  link('visit/:reservation/edit', guest('ReservationModify', 'ModifyBooking'), visit),
  link('visit/:reservation', guest('GuestReservationLoader'), visit),
  // Only for the address of an open visit, at which a reloaded page finds it again.
  link('visit/:reservation', guest('GuestReservation'), visit),
  link('users/password/edit', guest('Login', 'ChangePassword'), {
    reset_password_token: text,
  }),
  link('sign_in', guest('Login', 'SignIn'), {
    // In the place of an address it would make whoever signs in a host.
    redirectTo: (address) => (address === FROM_HOST_PROFILE ? undefined : address),
    createdFrom: (source) => Object.values(CreatedFrom).find((known) => known === source),
  }),
  link('users/confirmation', guest('ConfirmationLoader'), {
    confirmation_token: text,
    sms_confirmation_token: text,
  }),
];
