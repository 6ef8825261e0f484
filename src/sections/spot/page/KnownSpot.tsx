/*
 * Renders a shortened spot page with a note that details are missing and a way to retry.
 * SpotDetailsScreen picks it when neither the request nor an earlier read gave it the spot. The
 * request, the actions and the calendar belong to that parent; here they are bound to the
 * sections, along with the place that the guest came from. The booking footer stays under the
 * scrolling part.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { CreatedFrom, CreatedFromMembership } from '@/data/schema/createdFrom';
import { SortBy, SortOrder } from '@/data/schema/enumerations';
import { Palette } from '@/palette';
import { FooterRatingBook } from '@/sections/booking/FooterRatingBook';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { RegularP } from '@/ui/text/variants';
import { DescriptionSection } from './sections/DescriptionSection';
import { HazardsSection } from './sections/HazardsSection';
import { PricingSection } from './sections/PricingSection';
import { SpotDetailsFencingInformation } from './sections/SpotDetailsFencingInformation';
import { SpotTitle } from './title/SpotTitle';
import { useDistance } from './title/useDistance';
import type { SpotActions } from './useSpotActions';

interface KnownSpotProps {
  /**
   * Possibly just what the opener put into the route's params, so a section added here must cope
   * with missing fields.
   */
  spot: Spot;
  actions: SpotActions;
  /** In miles. */
  distanceFrom?: number | null;
  isRoamcardUser: boolean;
  /**
   * The argument tells from where the calendar was asked for.
   */
  openCalendar: (createdFrom: CreatedFrom) => void;
  /**
   * Returns unknown, so that a refetch fits whatever it gives back.
   */
  onRetryPress: () => unknown;
}

/**
 * As much of a spot as was known before its page opened, while the rest can't be read. The whole page would say that
 * nobody told how clean it is, and that it has no amenities, extras or rules.
 */
export const KnownSpot = ({
  spot,
  actions,
  distanceFrom,
  isRoamcardUser,
  openCalendar,
  onRetryPress,
}: KnownSpotProps) => {
  // The title gets this result rather than the raw miles.
  const distance = useDistance(distanceFrom);
  // A missing live would read as inactive here. SpotDetailsScreen prevents that: once loading has
  // ended with live still null or undefined, it reports a failure. Reviews open sorted by date,
  // the newest first.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.sections}>
        <SpotTitle
          spot={spot}
          distance={distance}
          // That link stands in a warning which needs the guests' reports.
          onFencingPress={() => undefined}
          onReviewsPress={() => actions.openReviews({ by: SortBy.Date, order: SortOrder.Desc })}
          onHostPress={actions.openUserProfile}
          onMemberDiscountPress={() => actions.openRoamcardModal(CreatedFromMembership.AppDetailBadge)}
          onFindTimePress={() => openCalendar(CreatedFrom.AppCalendar)}
        />
        {!spot.live && <RegularP>This spot is currently inactive and cannot be booked.</RegularP>}
        <LoadFailure
          text="Some details of this spot couldn’t be loaded."
          onRetryPress={onRetryPress}
          style={styles.failure}
        />
        <SpotDetailsFencingInformation spot={spot} />
        <PricingSection
          spot={spot}
          isRoamcardUser={isRoamcardUser}
          onLearnPress={() => actions.openRoamcard(CreatedFromMembership.AppDetailPricing)}
        />
        {!!spot.description && <DescriptionSection text={spot.description} />}
        <HazardsSection spot={spot} />
      </ScrollView>
      <FooterRatingBook spot={spot} isSpotDetails />
    </View>
  );
};

/**
 * The page fills the screen, so the footer keeps its place while the sections scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  sections: { paddingHorizontal: 16 },
  failure: { paddingBottom: 32 },
});
