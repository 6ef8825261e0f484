/*
 * Runs the review of a visit as a stack: the review itself, then the screens for thanks and
 * sharing. The stack opens on Review, the first route listed. Guest mode turns the swipe off for
 * the route that holds this stack.
 */
import { defaultScreenOptions, webViewOptions } from '@/flows/headers/headerOptions';
import type { GuestReviewParams } from '../../routes/guestReview';
import { type RouteTable, Stack } from '../Stack';

const ROUTES: RouteTable<GuestReviewParams> = {
  Review: {
    screen: () => require('@/sections/reviews/guest-review/ReservationReviewLoader').ReservationReviewLoader,
    options: webViewOptions,
  },
  ReviewLoader: {
    // Same screen as Review under a second route name. Modules are cached, so both names get the
    // same component; change the two entries together.
    screen: () => require('@/sections/reviews/guest-review/ReservationReviewLoader').ReservationReviewLoader,
    options: webViewOptions,
  },
  CompletedReview: {
    screen: () =>
      require('@/sections/reviews/guest-review/thanks/CompletedReviewScreen').CompletedReviewScreen,
    options: webViewOptions,
  },
  ShareReview: {
    screen: () => require('@/sections/reviews/guest-review/thanks/ShareReviewScreen').ShareReviewScreen,
    options: webViewOptions,
  },
};

export const GuestReviewNavigator = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
