/*
 * Maps each host route to its parameters, on top of the routes in `SharedParams`. Larger areas
 * such as the calendar, payouts and spot editing are `Nested` lists with types of their own, and
 * `HostTabs` holds the four tabs. A few screens that also belong to a nested list are offered
 * directly at this level by borrowing their type from it.
 */
import type { HostVisit, ReviewedSpot } from '@/data/operations/records';
import type { GuestParams } from './guest';
import type { HostCalendarParams } from './hostCalendar';
import type { HostPayoutsParams } from './hostPayouts';
import type { HostReservationsParams } from './hostReservations';
import type { Nested, Params } from './params';
import type { SharedParams, WebViewParams } from './shared';
import type { SpotCreateParams } from './spotCreate';
import type { SpotEditParams } from './spotEdit';
import type { SpotPhotosParams } from './spotPhotos';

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
  /**
   * Opens the nested list, whereas the tab of the same name in `HostTabsParams` is a plain screen.
   */
  Reservations: Nested<HostReservationsParams>;
  HostWebView: WebViewParams;
  SpotEdit: Nested<SpotEditParams>;
  /**
   * Looked up from the creation list, so a change to its parameters there applies here too.
   */
  PublishSpot: SpotCreateParams['PublishSpot'];
  SpotCreate: Nested<SpotCreateParams>;
  Payouts: Nested<HostPayoutsParams>;
  /** The whole guest stack, for a host who looks at a guest or at their own spot as guests see it. */
  GuestView: Nested<GuestParams>;
  HostReviews: HostReviewsParams;
  HostReviewsTest: HostReviewsParams;
  SpotReviewsPhoto: SpotPhotosParams['SpotReviewsPhoto'];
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
