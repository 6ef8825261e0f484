// Where a sign-up, booking, membership or review began. Members are named as in enumerations.ts.

/** Each gives a value for the app and one for the web site: "CHECKOUT_APP", "CHECKOUT_WEB". */
const placesBefore = [
  'ACCOUNT',
  'ADD_PEOPLE',
  'AD_POPUP',
  'AMENITIES',
  'BOOKING_EMAIL',
  'BOTTOM_SEARCH',
  'CALENDAR',
  'CHAT',
  'CHECKOUT',
  'CHECKOUT_FREE_TRIAL',
  'CITY_DOG_PARK',
  'DESKTOP_PHOTO_GALLERY',
  'DETAIL_BADGE',
  'DETAIL_PRICING',
  'DIRECT',
  'EMAIL',
  'EXTRAS',
  'FAVORITE_SEARCH',
  'FAVORITE_SPOT',
  'FILTERS',
  'FINAL_EMAIL',
  'FINAL_PUSH',
  'FINAL_SMS',
  'FIRSTREVIEW_EMAIL',
  'FIRSTREVIEW_SMS',
  'FIRST_EMAIL',
  'FIRST_PUSH',
  'FIRST_SMS',
  'GUESTBOOKING',
  'GUEST_REVIEW_PHOTO',
  'HOMELP',
  'HOME',
  'HOST',
  'HOST_BANNER',
  'HOST_CTA',
  'HOST_EMAIL',
  'HOST_FLOATING_CTA',
  'HOST_LANDING_SHORT',
  'HOST_LINK',
  'HOST_PUSH',
  'HOST_SMS',
  'INVITE',
  'MEMBERSHIPS',
  'MEMBERSHIP_LANDING',
  'MESSAGE',
  'MESSAGE_HOST',
  'MOBILE_PHOTO_GALLERY',
  'MORE_REVIEWS',
  'NAVMENU',
  'NEWHEADER',
  'PHOTO_REQUEST',
  'PLAYMATES',
  'PRIVATE_DISTANCE',
  'REMINDER',
  'REPORT',
  'REVIEWS',
  'REVIEW',
  'REVIEW_BADGE',
  'SEARCHPOPUP',
  'SEARCH',
  'SECOND_EMAIL',
  'SECOND_PUSH',
  'SECOND_SMS',
  'SEOPOPUP',
  'SEOPOPUP_SPOT_ALERT',
  'ROAMCARD',
  'ROAMCARD_HOME',
  'SPOT',
  'SPOT_DETAILS',
  'SPOT_DETAIL_SCROLL',
  'THANK',
  'TOPBAR',
  'TRIALLANDINGPAGE',
  'TRIAL_LANDING_PAGE',
  'USERPROFILE',
  'VISIT',
] as const;

/** Each gives the same two the other way round: "APP_CHECKOUT", "WEB_CHECKOUT". */
const placesAfter = [
  'BOOKING_EMAIL',
  'CALENDAR',
  'CHECKOUT',
  'DETAIL_BADGE',
  'DETAIL_PRICING',
  'EMAIL',
  'HOME',
  'HOST_LINK',
  'MEMBERSHIPS',
  'MESSAGE',
  'OPTIONAL_LOGIN',
  'REMINDER',
  'REVIEW',
  'REVIEW_BADGE',
  'SEARCH',
  'SPOT',
  'THANK',
  'VISIT',
  'WHY_RENT_LEARN_MORE',
  'WORKS_LEARN_MORE',
] as const;

/**
 * Values that neither list can make, such as a bare side or a place known for the web alone.
 */
const others = [
  'APP',
  'WEB',
  'HOME',
  'UNDEFINED',
  'DOGRESCUES_WEB',
  'DOGTRAINERS_WEB',
  'PHOTO_CAROUSEL_WEB',
] as const;

type Side = 'APP' | 'WEB';

/**
 * Every place is combined with both sides, so a new entry in either list adds two values to this
 * type.
 */
type Source =
  | (typeof others)[number]
  | `${(typeof placesBefore)[number]}_${Side}`
  | `${Side}_${(typeof placesAfter)[number]}`;

/**
 * Splits at the first underscore and repeats on the rest: "FIRST_EMAIL_APP" gives "First", then
 * "Email", then "App", joined as "FirstEmailApp". It must name members just as `memberName` does.
 */
type MemberName<Value extends string> = Value extends `${infer Word}_${infer Rest}`
  ? `${Capitalize<Lowercase<Word>>}${MemberName<Rest>}`
  : Capitalize<Lowercase<Value>>;

/**
 * The same naming at run time. Each run of capitals keeps its first letter and swallows the
 * underscore after it, so "APP_CHECKOUT" becomes "AppCheckout". Underscores alone decide the
 * capitals: TRIALLANDINGPAGE and TRIAL_LANDING_PAGE give different members.
 */
const memberName = (value: string) =>
  value.replace(/([A-Z])([A-Z]*)_?/g, (_, first: string, rest: string) => first + rest.toLowerCase());

/**
 * Built from the same lists as the type `Source`; `as const` keeps each pair typed by its literal
 * texts.
 */
const sources: Source[] = [
  ...others,
  ...placesBefore.flatMap((place) => [`${place}_APP`, `${place}_WEB`] as const),
  ...placesAfter.flatMap((place) => [`APP_${place}`, `WEB_${place}`] as const),
];

/**
 * `Object.fromEntries` loses the names of the keys, so the cast supplies them. The compiler does
 * not compare the cast with `memberName`: if the two namings part, a member that the type promises
 * is undefined at run time.
 */
export const CreatedFrom = Object.fromEntries(sources.map((source) => [memberName(source), source])) as {
  readonly [Value in Source as MemberName<Value>]: Value;
};
/**
 * Shares its name with the object, so one import serves as both value and type.
 */
export type CreatedFrom = Source;

// The server takes the same values under three types.
export const CreatedFromMembership = CreatedFrom;
/**
 * Only an alias: a value typed for a membership also fits the other two types.
 */
export type CreatedFromMembership = Source;
export const CreatedFromReview = CreatedFrom;
export type CreatedFromReview = Source;

export const CreatedPlatform = { Android: 'ANDROID', App: 'APP', Ios: 'IOS', Web: 'WEB' } as const;
/**
 * The union of the values, not of the member names: 'IOS' fits and 'Ios' does not. It follows the
 * object when a platform is added.
 */
export type CreatedPlatform = (typeof CreatedPlatform)[keyof typeof CreatedPlatform];
