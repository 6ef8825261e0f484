// Written from schema.graphql by `npm run schema`.

type Values<Table> = Table[keyof Table];

/**
 * The const assertion keeps each value as its own literal. Without it the type of the same name
 * would widen to string, and a mistyped status would compile.
 */
export const ReservationStatus = {
  CancelledByAdmin: 'cancelled_by_admin',
  CancelledByGuest: 'cancelled_by_guest',
  CancelledByHost: 'cancelled_by_host',
  CancelledByTimeout: 'cancelled_by_timeout',
  Confirmed: 'confirmed',
  Failed: 'failed',
  RequiresPaymentConfirmation: 'requires_payment_confirmation',
  Waiting: 'waiting',
} as const;
/**
 * Shares its name with the table above, which TypeScript allows because types and values live
 * apart, so one import brings both. Values looks the table up by its own keys, which gives the
 * union 'cancelled_by_admin' | 'cancelled_by_guest' and so on.
 */
export type ReservationStatus = Values<typeof ReservationStatus>;

export const Recurrent = {
  Biweekly: 'BIWEEKLY',
  Daily: 'DAILY',
  Monthly: 'MONTHLY',
  Weekly: 'WEEKLY',
  WeekDays: 'WEEK_DAYS',
} as const;
export type Recurrent = Values<typeof Recurrent>;

/**
 * BronzeNoDisc and BronzeNodisc are two members with two values, 'bronze_no_disc' and
 * 'bronze_nodisc', so a check for one misses the other. An underscore stays in the name only
 * before a digit: 'bronze_annual_15' becomes BronzeAnnual_15, while 'bronze_no_disc_fifteen'
 * becomes BronzeNoDiscFifteen.
 */
export const MembershipRoamcard = {
  Basic: 'basic',
  BasicNew: 'basic_new',
  Bronze: 'bronze',
  BronzeAnnual_15: 'bronze_annual_15',
  BronzeNew: 'bronze_new',
  BronzeNoDisc: 'bronze_no_disc',
  BronzeNoDiscFifteen: 'bronze_no_disc_fifteen',
  BronzeNodisc: 'bronze_nodisc',
  Essential: 'essential',
  Gold: 'gold',
  GoldNew: 'gold_new',
  GoldNodisc: 'gold_nodisc',
  Silver: 'silver',
  SilverNew: 'silver_new',
  SilverNodisc: 'silver_nodisc',
} as const;
export type MembershipRoamcard = Values<typeof MembershipRoamcard>;

/**
 * These values are upper case, unlike those of ReservationStatus: 'FAILED' here and 'failed' there
 * are different texts, although both members are called Failed.
 */
export const MembershipStatus = {
  AboutToCancel: 'ABOUT_TO_CANCEL',
  AboutToStart: 'ABOUT_TO_START',
  Active: 'ACTIVE',
  Canceled: 'CANCELED',
  Failed: 'FAILED',
  FailedInvoice: 'FAILED_INVOICE',
  FreeTrial: 'FREE_TRIAL',
} as const;
export type MembershipStatus = Values<typeof MembershipStatus>;

export const SubscriptionPeriod = {
  Monthly: 'MONTHLY',
  Yearly: 'YEARLY',
} as const;
export type SubscriptionPeriod = Values<typeof SubscriptionPeriod>;

/**
 * The texts are matched letter by letter, so they have to stay as the schema spells them.
 * NEED_A_BREAK and OTHER also occur in SpotReason, and for those two the compiler can't tell a
 * subscription reason from a spot reason.
 */
export const SubscriptionReason = {
  AccidentialSignUp: 'ACCIDENTIAL_SIGN_UP',
  AgainstSubscription: 'AGAINST_SUBSCRIPTION',
  AppIssue: 'APP_ISSUE',
  BadExpirience: 'BAD_EXPIRIENCE',
  LiveChange: 'LIVE_CHANGE',
  NeedABreak: 'NEED_A_BREAK',
  NotUsing: 'NOT_USING',
  NoSpotsAround: 'NO_SPOTS_AROUND',
  Other: 'OTHER',
  PetRelated: 'PET_RELATED',
  TooExpensive: 'TOO_EXPENSIVE',
} as const;
export type SubscriptionReason = Values<typeof SubscriptionReason>;

export const CancellationSatisfaction = {
  Dissatisfied: 'DISSATISFIED',
  Neutral: 'NEUTRAL',
  Satisfied: 'SATISFIED',
} as const;
export type CancellationSatisfaction = Values<typeof CancellationSatisfaction>;

/**
 * Has the same member names as AlertEnclosure but upper-case values. Comparing 'FULLY_FENCED' with
 * 'fully_fenced' gives false, so a value has to be converted before it moves from one to the
 * other.
 */
export const Enclosure = {
  FullyFenced: 'FULLY_FENCED',
  PartiallyFenced: 'PARTIALLY_FENCED',
  Unfenced: 'UNFENCED',
} as const;
export type Enclosure = Values<typeof Enclosure>;

/**
 * Since the member names match those of Enclosure, a name can serve as the bridge: Unfenced leads
 * to 'UNFENCED' there and to 'unfenced' here. A bare toLowerCase() gives the right text too, but
 * typed as string.
 */
export const AlertEnclosure = {
  FullyFenced: 'fully_fenced',
  PartiallyFenced: 'partially_fenced',
  Unfenced: 'unfenced',
} as const;
export type AlertEnclosure = Values<typeof AlertEnclosure>;

/**
 * The order follows the names, not the heights: Object.values gives FT_6_PLUS before FT_LESS_3.
 * FtNull is the text 'FT_NULL', which is truthy, so a check for null or for a missing value
 * doesn't catch it.
 */
export const FenceHeight = {
  Ft_3: 'FT_3',
  Ft_4: 'FT_4',
  Ft_5: 'FT_5',
  Ft_6Plus: 'FT_6_PLUS',
  FtLess_3: 'FT_LESS_3',
  FtNull: 'FT_NULL',
} as const;
export type FenceHeight = Values<typeof FenceHeight>;

export const SizeUnits = {
  Acres: 'ACRES',
  SqFt: 'SQ_FT',
} as const;
export type SizeUnits = Values<typeof SizeUnits>;

/**
 * The widest of the presence answers: each value of PrivateEntryState, Recommendation and
 * DistractionPresent occurs here as well, so those types can be assigned to this one but not the
 * other way round. A test for YES alone misses YES_CANNOT_CHANGE.
 */
export const PresenceState = {
  Heard: 'HEARD',
  No: 'NO',
  NotSure: 'NOT_SURE',
  Saw: 'SAW',
  SawAndHeard: 'SAW_AND_HEARD',
  Sometimes: 'SOMETIMES',
  Yes: 'YES',
  YesCannotChange: 'YES_CANNOT_CHANGE',
} as const;
export type PresenceState = Values<typeof PresenceState>;

/**
 * Its three texts are also in DistractionPresent and PresenceState. A value of those types needs
 * narrowing first, because YES_CANNOT_CHANGE has no place here.
 */
export const PrivateEntryState = {
  No: 'NO',
  Sometimes: 'SOMETIMES',
  Yes: 'YES',
} as const;
export type PrivateEntryState = Values<typeof PrivateEntryState>;

export const HostPresencePreference = {
  NotThere: 'NOT_THERE',
  PreferMeet: 'PREFER_MEET',
  PreferNotMeet: 'PREFER_NOT_MEET',
} as const;
export type HostPresencePreference = Values<typeof HostPresencePreference>;

/**
 * A reason about a spot, not about a subscription. Code that handles both has to keep track of
 * which one it holds, since 'OTHER' reads the same in each.
 */
export const SpotReason = {
  AppOrPayoutIssues: 'APP_OR_PAYOUT_ISSUES',
  GuestOrSafetyConern: 'GUEST_OR_SAFETY_CONERN',
  HostingTooMuch: 'HOSTING_TOO_MUCH',
  LowsOrNeighborIssue: 'LOWS_OR_NEIGHBOR_ISSUE',
  MoveOrSold: 'MOVE_OR_SOLD',
  NeedABreak: 'NEED_A_BREAK',
  NeedWorkOrRepair: 'NEED_WORK_OR_REPAIR',
  NotEnoughBookings: 'NOT_ENOUGH_BOOKINGS',
  NoMoreVisitors: 'NO_MORE_VISITORS',
  Other: 'OTHER',
} as const;
export type SpotReason = Values<typeof SpotReason>;

/**
 * PresenceState without SOMETIMES and YES_CANNOT_CHANGE. The answers go beyond yes and no, so a
 * switch with only those two cases drops HEARD, SAW, SAW_AND_HEARD and NOT_SURE.
 */
export const Recommendation = {
  Heard: 'HEARD',
  No: 'NO',
  NotSure: 'NOT_SURE',
  Saw: 'SAW',
  SawAndHeard: 'SAW_AND_HEARD',
  Yes: 'YES',
} as const;
export type Recommendation = Values<typeof Recommendation>;

/**
 * Dogs and people each have an encounter comment and a presence comment, while domestic animals
 * have only the latter, so a member name can't be put together freely from the two halves.
 */
export const ReviewCommentEnum = {
  DogsEncounterComment: 'DOGS_ENCOUNTER_COMMENT',
  DogsPresentComment: 'DOGS_PRESENT_COMMENT',
  DomesticAnimalsPresentComment: 'DOMESTIC_ANIMALS_PRESENT_COMMENT',
  PeopleEncounterComment: 'PEOPLE_ENCOUNTER_COMMENT',
  PeoplePresentComment: 'PEOPLE_PRESENT_COMMENT',
} as const;
export type ReviewCommentEnum = Values<typeof ReviewCommentEnum>;

/**
 * Both values are also in With and in Parent, so a ReviewFor can be passed where either of those
 * is expected.
 */
export const ReviewFor = {
  Spot: 'SPOT',
  User: 'USER',
} as const;
export type ReviewFor = Values<typeof ReviewFor>;

export const DominancePreference = {
  Dominant: 'dominant',
  Neutral: 'neutral',
  Submissive: 'submissive',
  Unsure: 'unsure',
} as const;
export type DominancePreference = Values<typeof DominancePreference>;

export const ChannelFor = {
  ForBoth: 'FOR_BOTH',
  ForGuest: 'FOR_GUEST',
  ForHost: 'FOR_HOST',
} as const;
export type ChannelFor = Values<typeof ChannelFor>;

export const Message = {
  Manual: 'manual',
  Playmates: 'playmates',
} as const;
export type Message = Values<typeof Message>;

export const With = {
  Dog: 'DOG',
  Spot: 'SPOT',
  User: 'USER',
} as const;
export type With = Values<typeof With>;

export const MassGuest = {
  Potential: 'POTENTIAL',
  Recent: 'RECENT',
  Upcoming: 'UPCOMING',
} as const;
export type MassGuest = Values<typeof MassGuest>;

/**
 * Not to be confused with SortByEnum, which has lower-case values and none in common with these.
 * The compiler rejects one in place of the other.
 */
export const SortBy = {
  Date: 'DATE',
  Distance: 'DISTANCE',
  DogsCount: 'DOGS_COUNT',
  Id: 'ID',
  Name: 'NAME',
  Rating: 'RATING',
  Relevance: 'RELEVANCE',
  WithComments: 'WITH_COMMENTS',
} as const;
export type SortBy = Values<typeof SortBy>;

export const SortOrder = {
  Asc: 'ASC',
  Desc: 'DESC',
} as const;
export type SortOrder = Values<typeof SortOrder>;

export const Provider = {
  Apple: 'APPLE',
  Facebook: 'FACEBOOK',
  Google: 'GOOGLE',
} as const;
export type Provider = Values<typeof Provider>;

export const InvitedAs = {
  Host: 'HOST',
  Paid: 'PAID',
  Playmate: 'PLAYMATE',
} as const;
export type InvitedAs = Values<typeof InvitedAs>;

/**
 * VERIFIED is also a UserStatus and CANCELED also a MembershipStatus. Comparing across these types
 * therefore compiles, although the states belong to different things.
 */
export const VerificationStatus = {
  Canceled: 'CANCELED',
  Processing: 'PROCESSING',
  RequiresInput: 'REQUIRES_INPUT',
  Verified: 'VERIFIED',
} as const;
export type VerificationStatus = Values<typeof VerificationStatus>;

export const CareRequestCategory = {
  AccountSettings: 'ACCOUNT_SETTINGS',
  BanRequest: 'BAN_REQUEST',
  BookingIssues: 'BOOKING_ISSUES',
  MessagesAlerts: 'MESSAGES_ALERTS',
  OtherIssues: 'OTHER_ISSUES',
  PropertyDamage: 'PROPERTY_DAMAGE',
  RegulationTaxesInsurance: 'REGULATION_TAXES_INSURANCE',
  SafetyIssue: 'SAFETY_ISSUE',
  Roamcard: 'ROAMCARD',
  SpotSettingsSetup: 'SPOT_SETTINGS_SETUP',
} as const;
export type CareRequestCategory = Values<typeof CareRequestCategory>;

export const Gender = {
  Female: 'female',
  Male: 'male',
} as const;
export type Gender = Values<typeof Gender>;

export const EnergyLevel = {
  High: 'high',
  Low: 'low',
  Medium: 'medium',
} as const;
export type EnergyLevel = Values<typeof EnergyLevel>;

/**
 * Differs from TrainingLevel in one step only: 'basic' here, 'beginner' there. None is the text
 * 'none', which is truthy, so it has to be compared and not tested as a missing value.
 */
export const SocializationLevel = {
  Advanced: 'advanced',
  Basic: 'basic',
  Intermediate: 'intermediate',
  None: 'none',
} as const;
export type SocializationLevel = Values<typeof SocializationLevel>;

/**
 * 'advanced', 'intermediate' and 'none' can pass for a SocializationLevel, but 'beginner' can't,
 * so a shared list of levels wouldn't fit both.
 */
export const TrainingLevel = {
  Advanced: 'advanced',
  Beginner: 'beginner',
  Intermediate: 'intermediate',
  None: 'none',
} as const;
export type TrainingLevel = Values<typeof TrainingLevel>;

export const UploadKind = {
  Avatar: 'AVATAR',
  File: 'FILE',
  Photo: 'PHOTO',
} as const;
export type UploadKind = Values<typeof UploadKind>;

/**
 * Takes in all values of With and ReviewFor and adds ACCESS, CARE_REQUEST, MESSAGE and REVIEW.
 */
export const Parent = {
  Access: 'ACCESS',
  CareRequest: 'CARE_REQUEST',
  Dog: 'DOG',
  Message: 'MESSAGE',
  Review: 'REVIEW',
  Spot: 'SPOT',
  User: 'USER',
} as const;
export type Parent = Values<typeof Parent>;

export const FennockSurveyDisappointmentLevel = {
  NotDisappointed: 'NOT_DISAPPOINTED',
  NoLongerUse: 'NO_LONGER_USE',
  SomewhatDisappointed: 'SOMEWHAT_DISAPPOINTED',
  VeryDisappointed: 'VERY_DISAPPOINTED',
} as const;
export type FennockSurveyDisappointmentLevel = Values<typeof FennockSurveyDisappointmentLevel>;

/**
 * Both answers are non-empty texts, so 'NO' is truthy as well; compare with the member instead of
 * using the value as a condition. ReactiveRecommend is this same object.
 */
export const FennockSurveyHasRecommended = {
  No: 'NO',
  Yes: 'YES',
} as const;
export type FennockSurveyHasRecommended = Values<typeof FennockSurveyHasRecommended>;

/**
 * The value has no underscore between its words, hence Thisweekend with a small w.
 */
export const Availability = {
  Thisweekend: 'THISWEEKEND',
  Today: 'TODAY',
  Tomorrow: 'TOMORROW',
} as const;
export type Availability = Values<typeof Availability>;

/**
 * The same object as MembershipRoamcard under a second name, not a copy. The two types are equal,
 * values pass freely between them, and a member added above appears here too.
 */
export const Roamcard = MembershipRoamcard;
export type Roamcard = Values<typeof Roamcard>;

/**
 * Like PrivateEntryState with YES_CANNOT_CHANGE added, so a check for a present distraction has to
 * accept two values.
 */
export const DistractionPresent = {
  No: 'NO',
  Sometimes: 'SOMETIMES',
  Yes: 'YES',
  YesCannotChange: 'YES_CANNOT_CHANGE',
} as const;
export type DistractionPresent = Values<typeof DistractionPresent>;

/**
 * Upper-case tiers: 'GOLD' here is not the 'gold' of MembershipRoamcard, and variants such as
 * 'gold_new' have no counterpart.
 */
export const TopTier = {
  Bronze: 'BRONZE',
  Gold: 'GOLD',
  Silver: 'SILVER',
} as const;
export type TopTier = Values<typeof TopTier>;

/**
 * Another name for the yes and no table of the survey, so a change to that table changes this one
 * as well.
 */
export const ReactiveRecommend = FennockSurveyHasRecommended;
export type ReactiveRecommend = Values<typeof ReactiveRecommend>;

export const LikableEnum = {
  Answer: 'ANSWER',
  Question: 'QUESTION',
} as const;
export type LikableEnum = Values<typeof LikableEnum>;

export const SortByEnum = {
  LastActivityAt: 'last_activity_at',
  ViewCount: 'view_count',
} as const;
export type SortByEnum = Values<typeof SortByEnum>;

/**
 * Has two unverified states, so testing for UNVERIFIED alone lets UNVERIFIED_NAME through;
 * comparing with VERIFIED covers both.
 */
export const UserStatus = {
  Unverified: 'UNVERIFIED',
  UnverifiedName: 'UNVERIFIED_NAME',
  Verified: 'VERIFIED',
} as const;
export type UserStatus = Values<typeof UserStatus>;

export const Publish = {
  Default: 'DEFAULT',
  WelcomePhone: 'WELCOME_PHONE',
} as const;
export type Publish = Values<typeof Publish>;

export const PhotoLinkTo = {
  Email: 'EMAIL',
  Qr: 'QR',
  Sms: 'SMS',
} as const;
export type PhotoLinkTo = Values<typeof PhotoLinkTo>;

export const Affiliates = {
  Adoptee: 'ADOPTEE',
  Fan: 'FAN',
  StaffMember: 'STAFF_MEMBER',
  Supporter: 'SUPPORTER',
  VolunteerFoster: 'VOLUNTEER_FOSTER',
} as const;
export type Affiliates = Values<typeof Affiliates>;

/**
 * Four values are shared with SeoRegion: DOG_AGILITY_PARKS, DOG_BEACHES, DOG_SWIMMING_POOLS and
 * INDOOR_DOG_PARKS. Others only look alike, such as DOG_HIKING_TRAILS here and HIKING_TRAILS
 * there, so a page kind can't be passed on as a region without a mapping.
 */
export const SeoPage = {
  City: 'CITY',
  DogAgilityParks: 'DOG_AGILITY_PARKS',
  DogBeaches: 'DOG_BEACHES',
  DogFields: 'DOG_FIELDS',
  DogHikingTrails: 'DOG_HIKING_TRAILS',
  DogSwimmingPools: 'DOG_SWIMMING_POOLS',
  DogWaterParks: 'DOG_WATER_PARKS',
  FullyFencedDogParks: 'FULLY_FENCED_DOG_PARKS',
  IndoorDogParks: 'INDOOR_DOG_PARKS',
  SmallDogParks: 'SMALL_DOG_PARKS',
  State: 'STATE',
} as const;
export type SeoPage = Values<typeof SeoPage>;

/**
 * Has no CITY or STATE, and its fenced parks are FENCED_PARKS where SeoPage says
 * FULLY_FENCED_DOG_PARKS.
 */
export const SeoRegion = {
  DogAgilityParks: 'DOG_AGILITY_PARKS',
  DogBeaches: 'DOG_BEACHES',
  DogParksFields: 'DOG_PARKS_FIELDS',
  DogSwimmingPools: 'DOG_SWIMMING_POOLS',
  FencedParks: 'FENCED_PARKS',
  HikingTrails: 'HIKING_TRAILS',
  IndoorDogParks: 'INDOOR_DOG_PARKS',
  SmallDogFriendly: 'SMALL_DOG_FRIENDLY',
  WaterParks: 'WATER_PARKS',
} as const;
export type SeoRegion = Values<typeof SeoRegion>;

/**
 * A test with four groups, each named by a text, unlike the true or false groups that
 * assignTestGroup hands out.
 */
export const SeoContentTestGroup = {
  SeoContentA: 'SEO_CONTENT_A',
  SeoContentB: 'SEO_CONTENT_B',
  SeoContentC: 'SEO_CONTENT_C',
  SeoContentD: 'SEO_CONTENT_D',
} as const;
export type SeoContentTestGroup = Values<typeof SeoContentTestGroup>;

/**
 * Shares CITY, COUNTRY, PROFILE and STATE with TrainerPageEnum. SPECIALIZATION exists only here.
 */
export const RescuePageEnum = {
  City: 'CITY',
  Country: 'COUNTRY',
  Profile: 'PROFILE',
  Specialization: 'SPECIALIZATION',
  State: 'STATE',
} as const;
export type RescuePageEnum = Values<typeof RescuePageEnum>;

/**
 * CATEGORY and CATEGORY_CITY are separate kinds, so a check for one doesn't cover the other.
 */
export const TrainerPageEnum = {
  Category: 'CATEGORY',
  CategoryCity: 'CATEGORY_CITY',
  City: 'CITY',
  Country: 'COUNTRY',
  Profile: 'PROFILE',
  State: 'STATE',
} as const;
export type TrainerPageEnum = Values<typeof TrainerPageEnum>;

/**
 * Lower case counts: the text 'TAG' equals no member, and the type rejects it.
 */
export const ClassificationEnum = {
  Category: 'category',
  Tag: 'tag',
} as const;
export type ClassificationEnum = Values<typeof ClassificationEnum>;
