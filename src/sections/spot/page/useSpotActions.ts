/*
 * Gathers the handlers that lead from a spot's page to its other screens. Most follow one path:
 * the press is tracked, then `withAccount` runs the navigation as its callback, with a source that
 * tells where the account was asked for. Policies and rules open without that gate. The membership
 * has two ways in, the screen itself and a modal whose button leads on to the same screen.
 */
import type { GuestScreenProps } from '@/app/routes/screenProps';
import type { SpotPhotosParams } from '@/app/routes/spotPhotos';
import { TrackEvent } from '@/data/analytics/events';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import { useGetUser } from '@/data/operations/people/currentUser';
import type { Spot } from '@/data/operations/records';
import { CreatedFrom, type CreatedFromMembership } from '@/data/schema/createdFrom';
import { useTestGroupsContext } from '@/data/test-groups/TestGroupsProvider';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { useSignInGate } from '@/flows/sign-in/useSignInGate';
import { picturesTitle } from '@/sections/reviews/picturesTitle';

export type SpotNavigation = GuestScreenProps<'SpotDetailsScreen', SpotPhotosParams>['navigation'];

type ReviewsParams = SpotPhotosParams['SpotReviews'];
type DistractionParams = SpotPhotosParams['PresentScreen'];

/**
 * Derived from what the hook returns, so a new action joins the type by itself.
 */
export type SpotActions = ReturnType<typeof useSpotActions>;

/** What the sections of a spot's page open, apart from booking and asking the host. */
export const useSpotActions = (spot: Spot, navigation: SpotNavigation) => {
  const { user } = useGetUser();
  // Undefined when no provider stands above; the modal then gets no groups.
  const testGroups = useTestGroupsContext()?.testGroups;
  const { showModal } = useShowModal();
  const withAccount = useSignInGate();

  // The gate is told `AppMemberships`, while the screen gets `AppSpot` and the caller's `source`.
  // Both conditions in the callback count: a member who was signed in before the press still
  // reaches the screen, and one who has just signed in stays on the page.
  const openRoamcard = (source: CreatedFromMembership) =>
    withAccount(CreatedFrom.AppMemberships, ({ activeRoamcard }, afterSignIn) => {
      // Who turns out to be a member has nothing to sign up for.
      if (afterSignIn && activeRoamcard) return;
      navigation.navigate('Roamcard', { createdFrom: CreatedFrom.AppSpot, source, spot });
    });

  const openRoamcardModal = (source: CreatedFromMembership) =>
    showModal({
      name: ModalsName.Roamcard,
      params: { onLearnPress: () => openRoamcard(source), testGroups },
    });

  return {
    openRoamcard,
    openRoamcardModal,
    openAmenities: (count: number) => {
      // Tracked ahead of the gate, so a press counts even if the visitor never gets through it.
      // The other tracked screens keep this order.
      trackGuestEvent(TrackEvent.AmenitiesScreen);
      withAccount(CreatedFrom.AppSpot, () => navigation.push('Amenities', { spot, count }));
    },
    openExtras: () => {
      trackGuestEvent(TrackEvent.ExtrasScreen);
      // Null extras become an empty list, so the screen gets an array either way.
      withAccount(CreatedFrom.AppSpot, () => navigation.push('Extras', { extras: spot.extras ?? [] }));
    },
    openReviews: (sort: ReviewsParams['sort']) => {
      trackGuestEvent(TrackEvent.ReviewsScreen);
      // The modal's opener travels in the parameters, which lets the list of reviews offer the
      // membership too.
      withAccount(CreatedFrom.AppSpot, () =>
        navigation.push('SpotReviews', { spot, sort, openRoamcardModal }),
      );
    },
    openReviewsPhoto: (review: SpotPhotosParams['SpotReviewsPhoto']['review']) => {
      trackGuestEvent(TrackEvent.ReviewsPhotoScreen);
      // Worked out from the review before the gate, then handed over as the screen's title.
      const pageTitle = picturesTitle(review);
      withAccount(CreatedFrom.AppSpot, () =>
        navigation.push('SpotReviewsPhoto', { pageTitle, review, spot, openedFromReviews: true }),
      );
    },
    openPresentScreen: (type: DistractionParams['type'], isDistractionTest: boolean) => {
      trackGuestEvent(TrackEvent.PresentScreen);
      withAccount(CreatedFrom.AppSpot, () =>
        navigation.push('PresentScreen', { type, spot, isDistractionTest }),
      );
    },
    openUserProfile: () => {
      const { host } = spot;
      // A spot without a host neither tracks nor opens anything.
      if (!host) return;
      trackGuestEvent(TrackEvent.UserProfileScreen);
      withAccount(CreatedFrom.UserprofileApp, () => navigation.push('UserProfile', { user: host }));
    },
    openPolicies: () => {
      trackGuestEvent(TrackEvent.PoliciesScreen);
      navigation.push('BookingPolicies', { spot });
    },
    openRules: () => {
      trackGuestEvent(TrackEvent.SpotRulesScreen);
      navigation.push('SpotRules', { spot });
    },
    // Once the report is sent, the guest is led to the search instead of back to the spot.
    reportSpot: () =>
      withAccount(CreatedFrom.ReportApp, () =>
        navigation.navigate('Modals', {
          screen: 'Report',
          params: { type: 'spot', spot, onSuccess: () => navigation.navigate('Search') },
        }),
      ),
    /** Loads more reviews. */
    openWithPostAction: (action: () => void) => {
      // Unlike the events above, this one counts only people without an account. The action itself
      // is the caller's and waits behind the gate.
      if (!user?.id) trackGuestEvent(TrackEvent.LoadMoreReviewsPress);
      withAccount(CreatedFrom.AppSpot, action);
    },
  };
};
