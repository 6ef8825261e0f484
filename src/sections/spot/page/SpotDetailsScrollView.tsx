/*
 * Lays out the detail page of one spot as a long scroll of sections, with a booking footer that
 * stays outside the scroll. The spot record feeds the sections, while presses go back out through
 * the actions object, the calendar and host callbacks, or a modal for an inactive spot. Three refs
 * mark the fencing, reviews and host blocks, so that presses in the title block can scroll down to
 * them. Whether the spot is live and whether the guest is banned decide what the page shows about
 * booking. Opening the page also reports a view event.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { trackBrazeEvent } from '@/data/analytics/track';
import type { Spot } from '@/data/operations/records';
import { CreatedFrom, CreatedFromMembership } from '@/data/schema/createdFrom';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { Palette } from '@/palette';
import { FooterRatingBook } from '@/sections/booking/FooterRatingBook';
import { NoReviews } from '@/sections/reviews/NoReviews';
import { SpotReviewsList } from '@/sections/reviews/SpotReviewsList';
import { PrivatePlayBanner } from '@/sections/spot-cards/PrivatePlayBanner';
import { WideButton } from '@/ui/buttons/WideButton';
import { Divider } from '@/ui/layout/Divider';
import { useSectionLinks } from '@/ui/layout/useSectionLinks';
import { MapWithMarker } from '@/ui/maps/MapWithMarker';
import { RowTitleChevron } from '@/ui/rows/RowTitleChevron';
import { RegularP } from '@/ui/text/variants';
import { ExpandedPhotosCarousel } from './photos/ExpandedPhotosCarousel';
import { MultiPhotoComponent } from './photos/MultiPhotoComponent';
import { AmenitiesSection } from './sections/AmenitiesSection';
import { CleanlinessSection } from './sections/CleanlinessSection';
import { DescriptionSection } from './sections/DescriptionSection';
import { ExtrasSection } from './sections/ExtrasSection';
import { HazardsSection } from './sections/HazardsSection';
import { MeetHost } from './sections/MeetHost';
import { PresentItem } from './sections/PresentItem';
import { PricingSection } from './sections/PricingSection';
import { SpotDetailsFencingInformation } from './sections/SpotDetailsFencingInformation';
import { SpotSection } from './sections/SpotSection';
import { SpotStatusBanner } from './sections/SpotStatusBanner';
import { NotLiveBadgeText, NotLiveBadgeTitle } from './title/NotLiveBadge';
import { PlaceLine } from './title/PlaceLine';
import { SpotTitle } from './title/SpotTitle';
import { useDistance } from './title/useDistance';
import type { SpotActions } from './useSpotActions';

interface SpotDetailsScrollViewProps {
  spot: Spot;
  actions: SpotActions;
  /** In miles. */
  distanceFrom?: number | null;
  /**
   * Hides the "Learn more" link in the pricing section, because a member has no need of it.
   */
  isRoamcardUser: boolean;
  /**
   * The argument names the place that the press came from: AppCalendar for the two ways to find a
   * time, AppSpot for the photos.
   */
  openCalendar: (createdFrom: CreatedFrom) => void;
  askHost: () => void;
}

/** The band that says that the spot can't be booked stays in sight. */
const FIRST = [0];

/** Above a title that the page has scrolled to. */
const TITLE_GAP = 16;

/**
 * The order here is the order of the rows. `as const` keeps the literal types, which PresentItem
 * needs for its `type` and for picking an icon.
 */
const DISTRACTIONS = ['dogs', 'domestic', 'people', 'entry'] as const;

/** The spot's page from top to bottom, over the bar that books it. */
export const SpotDetailsScrollView = ({
  spot,
  actions,
  distanceFrom,
  isRoamcardUser,
  openCalendar,
  askHost,
}: SpotDetailsScrollViewProps) => {
  // `live` decides about the sticky band and the availability text; `guestBanned` removes the
  // availability section altogether, whether the spot is live or not.
  const { live, guestBanned, spotPhotos, description, host } = spot;
  const { showModal } = useShowModal();
  // Worked out once here, because both the title and the location section show it and have to
  // agree.
  const distance = useDistance(distanceFrom);
  // `scroll` has to sit on the ScrollView and `start` on the first view below the band; `scrollTo`
  // then takes the ref of a section and, if wanted, a gap to leave above it.
  const { scroll, start, scrollTo } = useSectionLinks();
  // These refs sit on plain wrapper views and not on the sections themselves. The fencing and host
  // sections can render nothing, and the wrapper still gives the ref a view to point at.
  const fencing = useRef<View>(null);
  const reviews = useRef<View>(null);
  const meetHost = useRef<View>(null);

  // An effect event reads the current spot without becoming a dependency, so the effect below can
  // keep an empty list.
  const report = useEffectEvent(() =>
    trackBrazeEvent('spot_viewed', { spot_id: spot.id, spot_title: spot.title }),
  );
  // The empty list ties the event to the mounting of the page. With the spot as a dependency, each
  // refreshed record would count as another view.
  useEffect(() => report(), []);

  const findTime = () => openCalendar(CreatedFrom.AppCalendar);
  // The modal needs a text, so a spot without a reason passes an empty one under the same heading.
  const explainInactive = () =>
    showModal({
      name: ModalsName.TextButton,
      params: {
        title: 'Inactive spot',
        boldText: 'The host provided additional info:',
        text: spot.turnOffReason ?? '',
      },
    });

  // The grid needs more than three photos, because its last tile counts the ones left over: 4
  // photos give the grid with "+1", while 3 photos or a missing list give the carousel. The
  // capital letter is needed for JSX to treat the variable as a component.
  const Photos = spotPhotos && spotPhotos.length > 3 ? MultiPhotoComponent : ExpandedPhotosCarousel;

  // NotLiveBadgeTitle has to remain the first child of the ScrollView, since the sticky index 0
  // counts children; anything put before it would stick in its place. The footer comes after the
  // ScrollView, so it doesn't scroll away. `!!description` keeps an empty string from becoming a
  // bare child of a View, and a review count of 0 or null leads to NoReviews inside the same ref,
  // so the reviews link works in both cases.
  return (
    <View style={styles.page}>
      <ScrollView ref={scroll} stickyHeaderIndices={live ? undefined : FIRST}>
        <NotLiveBadgeTitle spot={spot} onInfoPress={explainInactive} />
        <View ref={start}>
          <NotLiveBadgeText spot={spot} />
          <Photos spot={spot} onBookPress={() => openCalendar(CreatedFrom.AppSpot)} />
        </View>
        <View style={styles.sections}>
          <SpotTitle
            spot={spot}
            distance={distance}
            onFencingPress={() => scrollTo(fencing, TITLE_GAP)}
            onReviewsPress={() => scrollTo(reviews, TITLE_GAP)}
            onHostPress={() => scrollTo(meetHost)}
            onMemberDiscountPress={() => actions.openRoamcardModal(CreatedFromMembership.AppDetailBadge)}
            onFindTimePress={findTime}
          />
          <View ref={fencing}>
            <SpotDetailsFencingInformation spot={spot} />
          </View>
          <PrivatePlayBanner margin={{ top: 32 }} />
          <SpotSection title="Distractions seen/heard from the spot">
            {DISTRACTIONS.map((type) => (
              <PresentItem key={type} spot={spot} type={type} onInfoPress={actions.openPresentScreen} />
            ))}
          </SpotSection>
          <AmenitiesSection spot={spot} onShowAllPress={actions.openAmenities} />
          <PricingSection
            spot={spot}
            isRoamcardUser={isRoamcardUser}
            onLearnPress={() => actions.openRoamcard(CreatedFromMembership.AppDetailPricing)}
          />
          <ExtrasSection spot={spot} onShowAllPress={actions.openExtras} />
          <SpotSection title="Location" open>
            <PlaceLine spot={spot} distance={distance} />
            <MapWithMarker
              latitude={spot.latitude}
              longitude={spot.longitude}
              height={276}
              style={styles.map}
            />
          </SpotSection>
          {!!description && <DescriptionSection text={description} />}
          <CleanlinessSection percentage={spot.cleanlinessPercentage} />
          <HazardsSection spot={spot} />
          <RowTitleChevron title="Rules" borderTop={false} borderBottom={false} onPress={actions.openRules} />
          <RowTitleChevron title="Booking policies" onPress={actions.openPolicies} />
          {!guestBanned && (
            <SpotSection title="Availability">
              {live ? (
                <WideButton title="Find an available time" onPress={findTime} />
              ) : (
                <RegularP>This spot is currently inactive and cannot be booked.</RegularP>
              )}
            </SpotSection>
          )}
          <View style={styles.reviews}>
            <SpotStatusBanner spot={spot} />
            <View ref={reviews}>
              {spot.reviewsCount ? (
                <SpotReviewsList
                  spot={spot}
                  fetchMoreType="button"
                  onTitlePress={actions.openReviews}
                  onPhotoPress={actions.openReviewsPhoto}
                  openRoamcardModal={actions.openRoamcardModal}
                  openWithPostAction={actions.openWithPostAction}
                />
              ) : (
                <NoReviews spot={spot} />
              )}
            </View>
          </View>
          <Divider />
          <View ref={meetHost}>
            {host?.nameAndInitial && (
              <MeetHost
                host={host}
                onProfilePress={actions.openUserProfile}
                onAskPress={askHost}
                onReportPress={actions.reportSpot}
              />
            )}
          </View>
        </View>
      </ScrollView>
      <FooterRatingBook spot={spot} isSpotDetails />
    </View>
  );
};

/**
 * `flex: 1` on the page bounds its height, which lets the ScrollView scroll within the space that
 * the footer leaves.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  sections: { paddingHorizontal: 16 },
  map: { marginTop: 16 },
  reviews: { gap: 32, paddingVertical: 32 },
});
