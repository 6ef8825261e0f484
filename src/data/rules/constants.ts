/** The longest visit that the length pickers offer, in hours. */
export const MAX_AVAILABLE_TIME_LENGTH = 8;

/** Minutes after writing during which a host may still change a review. */
export const MAX_MIN_FOR_COMMENT = 5;

/** Until so many hours before a visit its guest may move it, or cancel it for a full refund. */
export const CANCEL_HOURS = 2;

/** For so many minutes after the end of a visit it can still be extended. */
export const MINUTES_TO_EXTEND = 30;

/** After the end of a visit, for reviews of it. */
export const MAX_DAYS_FOR_REVIEW = 10;
export const MAX_DAYS_FOR_REVIEW_IN_MINS = MAX_DAYS_FOR_REVIEW * 1440;
export const MAX_DAYS_FOR_REVIEW_EXTENDED = 20;
export const MAX_DAYS_FOR_REVIEW_EXTENDED_IN_MINS = MAX_DAYS_FOR_REVIEW_EXTENDED * 1440;

/** The span of a map region, in degrees. */
export const DEFAULT_DELTA = { latitudeDelta: 0.5, longitudeDelta: 0.5 };

/** The map region when no position is known. */
export const SEATTLE = { latitude: 47.6062095, longitude: -122.3320708, ...DEFAULT_DELTA };

/** The server's states of a reservation, and those that screens work out from its times. */
export const RESERVATION_STATUS = {
  CANCELLED_BY: {
    ADMIN: 'cancelled_by_admin',
    GUEST: 'cancelled_by_guest',
    TIMEOUT: 'cancelled_by_timeout',
    HOST: 'cancelled_by_host',
  },
  CONFIRMED: 'confirmed',
  WAITING: 'waiting',
  ACTIVE: 'active',
  CALCULATED: { PAST: 'past', UPCOMING: 'upcoming', ACTIVE: 'active' },
} as const;
