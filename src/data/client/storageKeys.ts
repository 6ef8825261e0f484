/** The device's session uuid, in the asynchronous store. */
export const UUID = 'uuid';

export const SESSION = 'userCreds';

/** The push token that the server knows. */
export const DEVICE_TOKEN = 'fcmToken';

// What a search leaves to the next one.
export const SEARCH_FILTERS = 'searchFilters';
export const SEARCHED_REGION = 'lastLocation';
export const SEARCHED_PLACE = 'lastAddress';

/** What the device keeps of one person. */
export const PERSONAL_KEYS = [
  SESSION,
  DEVICE_TOKEN,
  'install_the_app_source',
  'chats',
  'tosAgree',
  'savedDogsCount',
  SEARCH_FILTERS,
  SEARCHED_REGION,
  SEARCHED_PLACE,
];

/** The last answer to what the home screen asks, in FastStore. */
export const HOME_PAGE = 'home-page';
/** Answers kept there go with the store of the client. */
export const STORED_ANSWERS = [HOME_PAGE] as const;

/** Which screen the app opened on last, in FastStore. */
export const FIRST_SCREEN = 'first-screen';

// Flags of FastStore: true once the host has closed that card or banner.
export const JOIN_FACEBOOK_BANNER = 'join_facebook_banner';
export const PREFERENCES_BANNER = 'preferences_banner';
export const CALENDAR_BANNER = 'calendar_banner';
export const TOP_SPOT_BANNER = 'top_spot_banner';
export const RISING_SPOT_BANNER = 'rising_spot_banner';
export const CALENDAR_INFO_BANNER = 'calendar_info_banner';

export const FB_SHARE = 'fb_share_spots';
