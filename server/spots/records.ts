/** A place that a host offers. Enumerated answers hold the schema's values. */
export interface SpotRecord {
  id: string;
  hostId: string;
  title: string | null;
  description: string | null;

  street: string | null;
  city: string | null;
  state: string | null;
  country: string | null;
  zip: string | null;
  /** The exact position; guests see it rounded until they have booked. */
  latitude: number | null;
  longitude: number | null;
  timezone: string;

  /** A draft has never been published. */
  publishedAt: string | null;
  updatedAt: string;
  live: boolean;
  turnBackOnAt: string | null;
  turnOffReason: string | null;
  /** No visits for a while. */
  inactiveWarning: boolean;
  top: boolean;
  risingStar: boolean;

  /** Dollars for one dog and one hour. */
  price: number;
  instantBook: boolean;
  /** Hours. */
  minimumLength: number;
  /** Hours; null for no maximum. */
  maximumLength: number | null;
  maximumDogsAllowed: number;
  /** Hours of notice that a visit needs. */
  reservationDelayTime: number;
  /** Days ahead that guests may book; null for any. */
  availabilityWindow: number | null;
  hostPresencePreference: string | null;
  rules: string | null;
  instructions: string | null;
  extras: ExtraRecord[];
  discounts: DiscountRecord[];
  /** The marketplace's code for first visits, which the host hands out. */
  promoDiscount: DiscountRecord | null;
  offerRoamcard: boolean;
  activeMembership: boolean;
  globalRequiredRoamcard: boolean;

  /** Acres. */
  size: number | null;
  enclosureType: string | null;
  fenceHeight: string | null;
  fencingTypes: string[];
  fencingDetail: string | null;
  gaps: boolean | null;
  hazards: string | null;
  dogsPresent: string | null;
  describeDogsPresent: string | null;
  domesticAnimalsPresent: string | null;
  describeDomesticAnimalsPresent: string | null;
  peoplePresent: string | null;
  describePeoplePresent: string | null;
  privateEntry: string | null;
  describePrivateEntry: string | null;

  /** Names of the catalogue, or of the host's own making. */
  essentialAmenities: string[];
  dogsAmenities: string[];
  peopleAmenities: string[];
  venueAmenities: string[];

  /** In their order. */
  photos: SpotPhotoRecord[];
  accessPhotos: SpotPhotoRecord[];

  autoPriceOn: boolean;
  autoPriceMin: number | null;
  autoPriceMax: number | null;
  reservationReminders: boolean;
  contacts: { id: string; contact: string }[];
  /** Page views, one entry for each month. */
  dailyViews: { date: string; views: number }[];
}

export interface SpotPhotoRecord {
  id: string;
  image: string;
  caption: string | null;
  providedById: string;
  createdAt: string;
}

/** A paid addition to a visit. */
export interface ExtraRecord {
  id: string;
  title: string;
  description: string;
  price: number;
}

/** A host's code; spots that share it hold the same record. */
export interface DiscountRecord {
  id: string;
  code: string;
  /** Dollars off. */
  amount: number;
  /** The last day on which it counts, as YYYY-MM-DD; null for any. */
  expiredAt: string | null;
  oneOff: boolean;
  onlyFirstTime: boolean;
}
