/*
 * Maps each guest route to the parameters it takes, so that a navigation call with a missing or
 * wrong field fails to compile. `GuestParams` is the outer stack and adds its routes to
 * `SharedParams`; `GuestTabsParams` lists the tabs held by `GuestTabs`. A `Nested` entry hands
 * over to another navigator's own list, while a `Params` entry is a single screen. Several routes
 * carry whole records or callbacks instead of ids, so such values have to be at hand before the
 * route is opened.
 */
import type { RefObject } from 'react';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import type { Membership } from '@/data/operations/memberships/memberships';
import type { AvailableTime, Known, Person, Spot, Visit } from '@/data/operations/records';
import type { MapRegion } from '@/data/rules/mapRegion';
import type { CreatedFrom } from '@/data/schema/createdFrom';
import type { EXTRA_FRAGMENT } from '@/data/schema/fragments';
import type { FragmentOf } from '@/data/schema/graphql';
import type { SearchFilter } from '@/sections/search/searchFilter';
import type { PlaceField } from '@/ui/maps/usePlaceSearch';
import type { BookingParams, PaymentsParams } from './booking';
import type { GuestReviewParams } from './guestReview';
import type { LoginParams } from './login';
import type { GuestMembershipParams, GuestRoamcardParams, RoamcardStart } from './membership';
import type { Nested, Params } from './params';
import type { PlaymatesOnboardingParams, PlaymatesParams } from './playmates';
import type { ReservationModifyParams } from './reservationModify';
import type { SearchParams, SearchStackParams } from './search';
import type { SharedParams } from './shared';

type SearchNotificationParams = Params<{
  searchFilter?: SearchFilter;
  spotAlert?: CurrentUser['spotAlert'];
  /**
   * When a position is given, all sides of the region must be present, but each may be null, so
   * check them before doing arithmetic.
   */
  userPosition?: { [Side in keyof MapRegion]: MapRegion[Side] | null };
}>;

export type GuestParams = SharedParams & {
  GuestTabs: Nested<GuestTabsParams>;
  Login: Nested<LoginParams>;
  LoginModal: Nested<LoginParams>;
  /**
   * Takes either a nested screen or a bare membership. For example, `{ screen:
   * 'MembershipAllSubscriptions' }` and `{ membership }` both compile, so a reader must tell the
   * two shapes apart before using a field.
   */
  SpotMembership: Nested<GuestMembershipParams> | { membership: Membership; cancelFlow?: boolean };
  Roamcard: Nested<GuestRoamcardParams> | RoamcardStart;
  SpotReview: Nested<GuestReviewParams>;
  ReservationModify: Nested<ReservationModifyParams>;
  Search: SearchParams;
  SearchPlaces: Params<{
    address: string;
    /**
     * The ref object is shared with the opener, and its `current` is null while no field is
     * mounted.
     */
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
  /**
   * Only `spot` is required: `{ spot }` alone compiles, so the screen must cope without a time, a
   * dog count or a reservation.
   */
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
  /**
   * Here `createdFrom` is required, unlike in `SpotCalendar`.
   */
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
  /**
   * Holds the extras as unmasked fragment data in a read-only list, so copy it before sorting or
   * changing it.
   */
  Extras: Params<{ extras: readonly Known<FragmentOf<typeof EXTRA_FRAGMENT>>[] }>;
  UserProfile: Params<{ user: Person; fromMessages?: boolean }>;
  Booking: Nested<BookingParams>;
  Confirmation: Params;
  ConfirmationLoader: Params<{ confirmation_token?: string; sms_confirmation_token?: string }>;
  PhoneNumberConfirmation: Params;
  Payments: Nested<PaymentsParams>;
  NotificationSettings: Params;
  /**
   * `undefined`, a nested screen and `{ dogId }` are all accepted, and even the id may be missing.
   */
  PlaymatesOnboarding: Nested<PlaymatesOnboardingParams> | { dogId?: string };
};

export type GuestTabsParams = {
  Explore: Nested<SearchStackParams>;
  Chat: Params<{ isHosting?: boolean }>;
  Visits: Params;
  Playmates: Nested<PlaymatesParams>;
  Account: Params;
};
