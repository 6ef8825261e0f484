/** What its owner changes through `updateUser`, each field under its own name. */
export interface Profile {
  firstname: string;
  lastname: string;
  about: string | null;
  aboutHost: string | null;
  birthAt: string | null;
  gender: string | null;
  race: string | null;
  instagramUsername: string | null;
  latitude: number | null;
  longitude: number | null;
  city: string | null;
  /** Two letters. */
  state: string | null;
  vaccinated: boolean;
  firstHear: string | null;
  firstHearSocialMedia: string | null;
  hostMode: boolean;
  tosAgree: boolean;
  rulesAccepted: boolean;
  hostRulesAccepted: boolean;
  playmatesRules: boolean;
  bookingReminders: boolean;
  disableReminders: boolean;
  visitVideoPrompt: boolean;
  checkoutHelpModalOpened: boolean;
  payoutAccountId: string | null;
  hostMentor: boolean;
  hostMentorsMessageText: string | null;
  hostWelcomeMessageBanner: boolean;
  hostWelcomeMessagesOn: boolean;
  hostWelcomeMessageText: string | null;
  hostThankYouMessagesOn: boolean;
  hostThankYouMessageText: string | null;
}

export interface PersonRecord extends Profile {
  id: string;
  uuid: string;
  email: string;
  emailVerified: boolean;
  /** A new address, until its owner confirms it. */
  unconfirmedEmail: string | null;
  password: string;
  createdAt: string;
  avatar: string | null;
  /** Calling code and national digits. */
  phoneNumber: string | null;
  phoneNumberVerified: boolean;
  /** A new number, until its owner confirms it. */
  unconfirmedPhoneNumber: string | null;
  /** The payment service checked the host's identity. */
  stripeVerified: boolean;
  payoutEnabled: boolean;
  identityCheck: IdentityCheckRecord | null;
  googleCalendarEmail: string | null;
  tester: boolean;
  bannerStatuses: Record<string, boolean>;
  testGroups: Record<string, boolean>;
  favoriteSpotIds: string[];
  blockedUserIds: string[];
  /** New hosts whom this host helps. */
  menteeIds: string[];
  cards: CardRecord[];
  deviceTokens: DeviceTokenRecord[];
  spotAlert: SpotAlertRecord | null;
  fennockSurveys: SurveyRecord | null;
  /** What this person reported to the marketplace's team. */
  reports: ReportRecord[];
}

/** Whether one of the two has blocked the other: then they have nothing to do with each other. */
export const areApart = (one: PersonRecord, other: PersonRecord) =>
  one.blockedUserIds.includes(other.id) || other.blockedUserIds.includes(one.id);

/** A check of a host's papers, which the payment service makes. */
export interface IdentityCheckRecord {
  sessionId: string;
  /** Opens the identity sheet once. */
  ephemeralSecret: string;
  /** The host has handed in the papers. */
  submitted: boolean;
}

/** A payment card that a guest saved. */
export interface CardRecord {
  id: string;
  brand: string;
  last4: string;
  expMonth: number;
  expYear: number;
  name: string;
  type: string;
  default: boolean;
  /** Charges to it are refused. */
  declines?: boolean;
}

/** A device that receives push messages. */
export interface DeviceTokenRecord {
  id: string;
  platform: string;
  token: string;
  enabled: boolean;
}

/** What new spots a guest wants to hear of. */
export interface SpotAlertRecord {
  id: string;
  active: boolean;
  dogsAllowed: boolean;
  enclosureType: string | null;
  latitude: number | null;
  longitude: number | null;
  /** Acres. */
  minimumSize: number | null;
  /** Miles. */
  radius: number | null;
  /** The address that it is centred on. */
  from: string | null;
}

export interface SurveyAnswers {
  disappointmentLevel?: string | null;
  alternativeProduct?: string | null;
  hasRecommended?: string | null;
  description?: string | null;
  mainBenefit?: string | null;
  targetUsers?: string | null;
  improvementSuggestions?: string | null;
}

/** A draft until it is submitted. */
export interface SurveyRecord extends SurveyAnswers {
  id: string;
  createdAt: string;
  submittedAt: string | null;
}

export interface ReportRecord {
  id: string;
  type: string;
  /** The reported spot or person. */
  subjectId: string;
  reason: string;
}

/** What somebody wrote to the marketplace's team. */
export interface CareRequestRecord {
  id: string;
  userId: string | null;
  category: string;
  subject?: string | null;
  message: string;
  /** The screen from which it was written. */
  originUrl: string;
  spotId?: string | null;
  reservationId?: string | null;
  subscriptionId?: string | null;
  /** The addresses of its files. */
  attachments: string[];
  createdAt: string;
}

/** The chance in percent of joining the test group of an A/B test. */
export interface ProbabilityRecord {
  test: string;
  probability: number;
}
