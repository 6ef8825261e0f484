import type { NavigatorScreenParams, ParamListBase, RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { Dispatch, RefObject, SetStateAction } from 'react';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import type { GET_DOG } from '@/data/operations/dogs/dogs';
import type { GuestReservation } from '@/data/operations/bookings/guestReservations';
import type { HostReservation } from '@/data/operations/bookings/hostReservations';
import type { HostSpot, HostSpotSummary } from '@/data/operations/spots/hostSpots';
import type { Membership } from '@/data/operations/memberships/memberships';
import type { GET_OTHER_USER } from '@/data/operations/people/otherUsers';
import type { KnownPlaymate } from '@/data/operations/dogs/playmates';
import type { SpotReview } from '@/data/operations/reviews/spotReviews';
import type { SpotDetails } from '@/data/operations/spots/spots';
import type { Dayjs } from '@/data/rules/dayjs';
import type { Day, DayRange } from '@/data/rules/days';
import type { MapRegion } from '@/data/rules/mapRegion';
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import type { CreatedFrom, CreatedFromMembership, CreatedFromReview } from '@/data/schema/createdFrom';
import type { SortBy, SortOrder, With } from '@/data/schema/enumerations';
import type { AMENITY_FRAGMENT, EXTRA_FRAGMENT } from '@/data/schema/fragments';
import type { FragmentOf, ResultOf, VariablesOf } from '@/data/schema/graphql';
import type { HeaderParams } from '@/flows/headers/headerParams';
import type { ManagedPhoto } from '@/flows/manage-photos/photoList';
import type { RESERVE_MUTATION } from '@/sections/booking/documents';
import type { BlockRecord, CalendarBlock } from '@/sections/host-calendar/blockDays';
import type { SearchFilter } from '@/sections/search/searchFilter';
import type { PlaceField } from '@/ui/maps/usePlaceSearch';

// Every route of the app with its parameters, one list per navigator. Types only: features import them to open
// each other's screens by name. What each route shows stands in src/app/navigators.

/** The parameters of a route, and what its header reads. They may be left out when none of them is required. */
type Params<Own extends object = object> = object extends Own
  ? (Own & HeaderParams) | undefined
  : Own & HeaderParams;

/** A route that holds a navigator is opened at one of its screens, or at its first one. */
type Nested<List extends object> = NavigatorScreenParams<List> | undefined;

/** As much of a record as the opener has: a link knows the id, a list a few fields, an editor all of them. */
export type Known<Value> = Value extends readonly (infer Item)[]
  ? readonly Known<Item>[]
  : Value extends object
    ? { [Field in keyof Value]?: Known<Value[Field]> } & Pick<Value, Extract<keyof Value, 'id'>>
    : Value;

export type Spot = Known<SpotDetails>;
type ManagedSpot = Known<HostSpot>;
/** As a host's list of spots has it, with what guests said. */
export type ReviewedSpot = Known<HostSpotSummary>;
export type Visit = Known<GuestReservation>;
type HostVisit = Known<HostReservation>;
export type Person = Known<NonNullable<ResultOf<typeof GET_OTHER_USER>['user']>>;
type Dog = Known<NonNullable<ResultOf<typeof GET_DOG>['dog']>>;
export type Review = Known<SpotReview>;
export type Photo = Partial<Known<NonNullable<SpotDetails['spotPhotos']>[number]>> & { url?: string };

/** A chosen visit. Its start is in hours after midnight (9.5 is half past nine), as its length is. */
export interface AvailableTime {
  startDate: Day;
  startTime: number;
  length: number;
}

export type RootParams = {
  /** Another person's pages have another `session`. */
  AppNavBarStack: Nested<AppNavBarParams> & { session?: number };
};

export type AppNavBarParams = {
  AppDrawer: Nested<DrawerParams>;
  Modals: Nested<ModalParams>;
  RootWebView: WebViewParams;
  ChatBotWebView: Params<{ onBack?: () => void }>;
  /** Over everything, when a session has ended elsewhere. */
  SignInAgain: Nested<LoginParams>;
};

/** Beside them, in a development build only. */
export type DevelopmentParams = {
  Gallery: undefined;
  GalleryPage: { pageTitle: string };
  DevelopmentMenu: undefined;
};

export type DrawerParams = {
  Guest: Nested<GuestParams>;
  Host: Nested<HostParams>;
  SignUp: Nested<LoginParams>;
};

/** A complete address, or a path of the marketplace's site, which opens signed in. */
export type WebViewParams = Params<
  ({ url: string; path?: undefined } | { path: string; url?: undefined }) & {
    anchor?: string;
    showWebHeader?: boolean;
    hideMenu?: boolean;
    paddingTop?: number;
    onBack?: () => void;
  }
>;

export type ModalParams = {
  AvailabilityForm: Params<{
    filter: Partial<AvailableTime>;
    setFilter: (filter: Partial<AvailableTime>) => void;
  }>;
  SearchFilter: Params<{
    searchFilter: SearchFilter;
    setSearchFilter: Dispatch<SetStateAction<SearchFilter>>;
    sortBy: SortBy;
    setSortBy: (sortBy: SortBy) => void;
    /** How many spots the search would find with those filters. */
    countSpots: (searchFilter: SearchFilter) => Promise<number | undefined>;
  }>;
  VisitsFilter: Params<{
    status: readonly string[];
    range: DayRange;
    setStatus: (status: readonly string[]) => void;
    setRange: (range: DayRange) => void;
  }>;
  VisitsDateRange: Params<{ range: DayRange; setRange: (range: DayRange) => void }>;
  GuestReviewComment: Params<{
    stars?: number | null;
    comment?: string | null;
    /** Fails when the comment wasn't saved. */
    onDonePress: (comment: string) => Promise<unknown>;
    user?: Person | null;
  }>;
  ReservationGuest: Params<{ reservation: HostVisit; openChat: () => void; openProfile: () => void }>;
  SpotDeactivate: Params<{ spot: ManagedSpot }>;
  SpotEditOptions: Params<{
    spot: ManagedSpot;
    openPerformance: () => void;
    openViewAsGuest: () => void;
    confirmReactivation: () => void;
  }>;
  Report: Params<
    ({ type: 'spot'; spot: Spot } | { type: 'user'; user: Person }) & {
      onSuccess?: () => void;
      successButtonTitle?: string;
    }
  >;
  ManagePhotos: Params<
    ({ spot: ManagedSpot; dog?: undefined } | { dog: Dog; spot?: undefined }) & {
      onDonePress: (photos: ManagedPhoto[]) => void;
    }
  >;
  CalendarChangeTime: Params<{
    startTime: Dayjs;
    endTime: Dayjs;
    /** "simple" for one day, whose end must come after its start. */
    dateType: string;
    entireDay: boolean;
    onApplyPress: (choice: { startTime: Dayjs | null; endTime: Dayjs | null; entireDay: boolean }) => void;
  }>;
  MembershipConfirm: Params<{
    checkoutFreeTrial: boolean;
    onBookPress: () => void;
    onHomePress: () => void;
    openSearchScreen: boolean;
  }>;
  CareRequestConfirm: Params<{ isError: boolean; onClose: () => void }>;
  FirstHearList: Params;
  AddPhoneNumber: Params;
  SocialMediaPromotion: Params;
};

type SignUpStart = {
  /** Opened as a sheet over a guest's screen. */
  modalMode?: boolean;
  createdFrom?: CreatedFrom;
  /** An address to open afterwards. */
  redirectTo?: string;
};

export type LoginParams = {
  SignIn: Params<SignUpStart & { notice?: string }>;
  SignUpTest: Params;
  SignUpSocials: Params<SignUpStart & { fromHost?: boolean; onboarding?: boolean }>;
  SignUpEmail: Params<SignUpStart & { fromHost?: boolean }>;
  ForgotPassword: Params<SignUpStart>;
  EmailSent: Params<SignUpStart & { email: string }>;
  ChangePassword: Params<{ reset_password_token?: string }>;
  ChangeSuccess: Params;
};

/** Screens that guests and hosts open by the same names, each in their own stack. */
export type SharedParams = {
  SingleChat: Params<{
    chat_member_id?: string;
    spot_id?: string;
    channelSid?: string;
    chatType?: With;
    /** Sent by itself when the conversation shows. */
    text?: string;
    /** The kind of push message that was tapped. */
    type?: string;
    isHostMode?: boolean;
    opened_from?: string;
    uniqueName?: string | null;
  }>;
  GuestProfile: Params<{
    user?: CurrentUser;
    isHost?: boolean;
    focusEmail?: boolean;
    focusPhoneNumber?: boolean;
    onBack?: () => void;
  }>;
  SpotDetails: Nested<SpotPhotosParams> | { spot: Spot };
  BroadcastMessages: Params;
  CareRequest: Params<{
    createdFrom: string;
    spotId?: string;
    reservationId?: string;
    subscriptionId?: string;
  }>;
  SupportMenu: Params;
};

type SearchNotificationParams = Params<{
  searchFilter?: SearchFilter;
  spotAlert?: CurrentUser['spotAlert'];
  userPosition?: { [Side in keyof MapRegion]: MapRegion[Side] | null };
}>;

export type GuestParams = SharedParams & {
  GuestTabs: Nested<GuestTabsParams>;
  Login: Nested<LoginParams>;
  LoginModal: Nested<LoginParams>;
  SpotMembership: Nested<GuestMembershipParams> | { membership: Membership; cancelFlow?: boolean };
  Roamcard: Nested<GuestRoamcardParams> | RoamcardStart;
  SpotReview: Nested<GuestReviewParams>;
  ReservationModify: Nested<ReservationModifyParams>;
  Search: SearchParams;
  SearchPlaces: Params<{
    address: string;
    autocompleteRef: RefObject<PlaceField | null>;
    setAddress: (address: string) => void;
    setCurrentLocation: () => Promise<void>;
    /** Gets nothing when the place's point can't be had. */
    setLocation: (location?: { lat: number; lng: number }) => void;
    setFocusSearch: (focused: boolean) => void;
  }>;
  ReservationInvitation: Params<{ code: string; guest_secret?: string }>;
  SearchNotification: SearchNotificationParams;
  SearchNotificationLoader: SearchNotificationParams;
  SpotCalendar: Params<{
    spot: Spot;
    createdFrom?: CreatedFrom;
    availableTime?: AvailableTime;
    dogsCount?: number;
    /** Takes the choice instead of a booking. */
    onTimePress?: (availableTime: AvailableTime, dogsCount: number) => void;
    modalMode?: boolean;
    reservation?: Visit;
  }>;
  SpotCalendarLoader: Params<{ details: { spot: Spot; createdFrom: CreatedFrom } }>;
  FavoritesScreen: Params;
  CreateHostProfile: Params<{ fromSignIn?: boolean }>;
  DeleteProfile: Params;
  MyDogs: Params;
  EditDog: Params<{ dogsId: string; user?: CurrentUser }>;
  GuestReservationLoader: Params<{ reservation: Visit }>;
  GuestReservation: Params<{ reservation: Visit; completedBooking?: boolean; open_from?: string }>;
  CancelReservation: Params<{ reservation: Visit }>;
  SpotRules: Params<{ spot: Spot }>;
  Extras: Params<{ extras: readonly Known<FragmentOf<typeof EXTRA_FRAGMENT>>[] }>;
  UserProfile: Params<{ user: Person; fromMessages?: boolean }>;
  Booking: Nested<BookingParams>;
  Confirmation: Params;
  ConfirmationLoader: Params<{ confirmation_token?: string; sms_confirmation_token?: string }>;
  PhoneNumberConfirmation: Params;
  Payments: Nested<PaymentsParams>;
  NotificationSettings: Params;
  PlaymatesOnboarding: Nested<PlaymatesOnboardingParams> | { dogId?: string };
};

export type GuestTabsParams = {
  Explore: Nested<SearchStackParams>;
  Chat: Params<{ isHosting?: boolean }>;
  Visits: Params;
  Playmates: Nested<PlaymatesParams>;
  Account: Params;
};

/** A filter, or the query of a search link: texts under keys such as "center.lat". */
type SearchParams = Params<{ filter?: SearchFilter }> | Record<string, string>;

export type SearchStackParams = {
  Home: SearchParams;
  ExploreSpots: SearchParams;
};

type CheckoutParams = {
  details: { spot: Spot; createdFrom?: CreatedFrom };
  dogsCount: number;
  availableTime: AvailableTime;
};

/** What the server is sent to book a visit. */
export type BookingVariables = VariablesOf<typeof RESERVE_MUTATION> & { date: string; time: number };

/** A booking that is ready to be sent. */
export type PreparedBooking = { reservation: BookingVariables; spot: Spot };

export type BookingParams = {
  SpotBooking: Params<CheckoutParams>;
  BookingRules: Params<{
    newUser?: boolean;
    createBookingDetails?: CheckoutParams;
    continueBookingDetails: PreparedBooking;
  }>;
  BookingProfile: Params<PreparedBooking>;
  BookingConfirm: Params<{ spot: NonNullable<Visit['spot']>; reservation: Visit }>;
};

export type GuestMembershipParams = {
  MembershipAllSubscriptions: Params<{ membership?: Membership; cancelFlow?: boolean }>;
};

export type GuestReviewParams = {
  Review: Params<{ reservation: Visit; rating?: number; src?: CreatedFromReview }>;
  /** A link may bring a source that the app doesn't know. */
  ReviewLoader: Params<{ reservation: Visit; src?: string }>;
  CompletedReview: Params;
  ShareReview: Params<{ reservation: Visit; review: Review }>;
};

type RoamcardStart = { createdFrom?: CreatedFrom; source?: CreatedFromMembership; spot?: Spot };

export type GuestRoamcardParams = {
  RoamcardStart: Params<RoamcardStart>;
  RoamcardOnboarding: Params<RoamcardStart>;
  RoamcardConfirmation: Params<
    RoamcardStart & {
      selectedType: RoamcardPlan;
      checkoutFreeTrial?: boolean;
      canSkip?: boolean;
      skipText?: string;
    }
  >;
  RoamcardManage: Params<{ membership: Membership }>;
  RoamcardCancelled: Params<{ membership: Membership; cancelFlow?: boolean }>;
  MembershipConfirmCancel: Params<{ membership: Membership }>;
  RoamcardSelectTier: Params<{ membership: Membership }>;
};

export type PaymentsParams = {
  Payments: Params<{ cardError?: boolean; errorMessage?: string }>;
};

export type PlaymatesParams = {
  PlaymatesStart: Params;
  PlaymatesMatching: Params<{ dog_id?: string; match?: string; playmate_dog_id?: string }>;
  DogProfile: Params<{ dog: KnownPlaymate }>;
  DogsPhotosList: Params<{ images: readonly string[]; dogName?: string | null }>;
};

export type PlaymatesOnboardingParams = {
  AddDogInfo: Params;
  AddDogPhotos: Params<{ dogId?: string }>;
  PlaymatesRules: Params;
};

export type ReservationModifyParams = {
  ModifyBooking: Params<{ reservation: Visit; refetchReservation?: () => void }>;
  ModifyBookingTime: Params<{
    canChangeDate: boolean;
    onlyExtendLength: boolean;
    spotId: string;
    reservationId: string;
    selectedOptions: AvailableTime;
    updateSelectedTime: (time: AvailableTime) => void;
  }>;
};

type PhotosOfReview = { review: Review; spot?: Spot; openedFromReviews?: boolean };

export type SpotPhotosParams = {
  SpotDetailsLoader: Params<{ spot: Spot; region?: string }>;
  SpotDetailsScreen: Params<{ spot: Spot; accessPhotos?: boolean }>;
  PhotosList: Params<{
    spot: Spot;
    /** Without them the screen loads them, and puts the spot's page beneath itself. */
    images?: readonly Photo[] | null;
    imageIndex?: number;
    setImageIndex?: (index: number) => void;
    showPhotoTile?: boolean;
    isTest?: boolean;
    accessPhotos?: boolean;
    onBookPress?: () => void;
  }>;
  PhotoViewer: Params<{
    images: readonly Photo[];
    index: number;
    /** Of the photo at that index. */
    id?: string;
    onIndexChange: (index: number) => void;
    initialImage: { id: string; url: string; size?: { width: number; height: number } };
    headerTitle?: string;
  }>;
  BookingPolicies: Params<{ spot: Spot }>;
  SpotReviews: Params<{
    spot: Spot;
    sort?: { by: SortBy; order: SortOrder };
    openRoamcardModal?: (source: CreatedFromMembership) => void;
  }>;
  SpotReviewsPhoto: Params<PhotosOfReview>;
  Amenities: Params<{ spot: Spot; count?: number }>;
  PresentScreen: Params<{
    type: 'dogs' | 'domestic' | 'people' | 'entry';
    spot: Spot;
    isDistractionTest?: boolean;
  }>;
};

type PublishSpotParams = Params<{ spot?: ManagedSpot; firstSpot?: boolean; onBack?: () => void }>;

type HostReviewsParams = Params<{ spots: readonly ReviewedSpot[]; currentSpot?: ReviewedSpot }>;

export type HostParams = SharedParams & {
  HostTabs: Nested<HostTabsParams>;
  HostDashboard: Params;
  MarketingTips: Params;
  HostAcceptRules: Params;
  HostSpots: Params;
  HostCalendar: Nested<HostCalendarParams>;
  Messages: Params<{ isHosting?: boolean }>;
  /** Without `change` the state of the visit decides. */
  HostCancelReservation: Params<{ reservation: HostVisit; change?: 'cancel' | 'refund' }>;
  HostMentor: Params<{ host?: boolean }>;
  Reservations: Nested<HostReservationsParams>;
  HostWebView: WebViewParams;
  SpotEdit: Nested<SpotEditParams>;
  PublishSpot: PublishSpotParams;
  SpotCreate: Nested<SpotCreateParams>;
  Payouts: Nested<HostPayoutsParams>;
  /** The whole guest stack, for a host who looks at a guest or at their own spot as guests see it. */
  GuestView: Nested<GuestParams>;
  HostReviews: HostReviewsParams;
  HostReviewsTest: HostReviewsParams;
  SpotReviewsPhoto: Params<PhotosOfReview>;
  AddPhoneNumber: Params;
  HostAnalytics: Params;
  Community: Params;
};

export type HostTabsParams = {
  Home: Params;
  Chat: Params<{ isHosting?: boolean }>;
  Reservations: Params;
  Settings: Params;
};

type BlockParams = { spot: ManagedSpot; day?: Day; onBack?: (block: BlockRecord) => void };

export type HostCalendarParams = {
  HostCalendar: Params<{
    spots: readonly ManagedSpot[];
    firstSpot?: ManagedSpot;
    currentSpot?: ManagedSpot;
  }>;
  CalendarEditBlock: Params<BlockParams & { block: CalendarBlock }>;
  CalendarAddBlockController: Params<BlockParams>;
};

export type HostPayoutsParams = {
  PayoutEarnings: Params;
  PayoutHistory: Params;
  NoPastPayout: Params;
  PayoutMethod: Params<{ showSyncBanner?: boolean }>;
  PayoutNewAccount: Params;
  Stripe: Params<{ onClose?: () => void }>;
};

export type HostReservationsParams = {
  ReservationsList: Params;
  HostReservationLoader: Params<{ reservation: HostVisit }>;
  Reservation: Params<{ reservation: HostVisit; spot?: ManagedSpot; opened_from?: string }>;
  Earnings: Params<{ reservation: HostVisit }>;
};

export type SpotCreateParams = {
  PublishSpot: PublishSpotParams;
  AddSpotStepper: Params<{ spot?: ManagedSpot }>;
};

type SpotEditing = Params<{ spot: ManagedSpot }>;

export type SpotEditParams = {
  SpotChecklist: Params<{ spot: ManagedSpot; index?: number }>;
  SpotEditDashboardLoader: SpotEditing;
  SpotEditDashboard: Params<{ spot: ManagedSpot; showLiveBanner?: boolean }>;
  SpotEditAmenitiesLoader: SpotEditing;
  SpotAmenities: SpotEditing;
  EditAmenity: Params<{
    spot: ManagedSpot;
    amenities: readonly FragmentOf<typeof AMENITY_FRAGMENT>[];
    name: string;
  }>;
  SpotPriceAndInfo: SpotEditing;
  SpotDetails: SpotEditing;
  SpotDiscount: SpotEditing;
  CreateDiscount: Params<{
    spot: ManagedSpot;
    discount?: NonNullable<HostSpot['discounts']>[number];
    onUpdated: () => void;
    onExipred: () => void;
  }>;
  SpotPerformance: SpotEditing;
  SpotPreferences: SpotEditing;
  SpotPhotosUpdate: SpotEditing;
};

type ScreenProps<Name extends keyof List, List extends ParamListBase, Mode extends ParamListBase> = {
  route: RouteProp<List, Name>;
  /** Opens the screens of its own stack, and those of the navigators around it. */
  navigation: StackNavigationProp<List & Omit<Mode & DrawerParams & AppNavBarParams, keyof List>, Name>;
};

/** What a screen of guest mode gets: `GuestScreenProps<'Extras'>`, or with the list of a stack inside it. */
export type GuestScreenProps<Name extends keyof List, List extends ParamListBase = GuestParams> = ScreenProps<
  Name,
  List,
  GuestParams
>;

export type HostScreenProps<Name extends keyof List, List extends ParamListBase = HostParams> = ScreenProps<
  Name,
  List,
  HostParams
>;
