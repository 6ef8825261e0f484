/*
 * Shows what guests wrote about one of the host's spots, page by page, under a header with the
 * spot selector and the spot's rating. Loading and showing are split: `useGuestsReviews` holds the
 * chosen spot and its reviews, and `GuestsReviews` draws what that hook returns. A screen can
 * therefore call the hook higher up and keep the reviews while the list itself is unmounted.
 */
import { useNavigation } from '@react-navigation/native';
import pluralize from 'pluralize';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostParams } from '@/app/routes/host';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { TrackEvent } from '@/data/analytics/events';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import type { Review, ReviewedSpot } from '@/data/operations/records';
import { useSpotReview } from '@/data/operations/reviews/spotReviews';
import { roundRating } from '@/data/rules/formats';
import { SpotsSelector } from '@/flows/spot-selector/SpotsSelector';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { picturesTitle } from '@/sections/reviews/picturesTitle';
import { ReviewCard } from '@/sections/reviews/ReviewCard';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { PagedList } from '@/ui/lists/PagedList';
import { SemiBoldM1, SemiBoldP } from '@/ui/text/variants';
import { NoReviews } from './NoReviews';
import { ReviewsSummary } from './ReviewsSummary';
import { SpotStatusCard } from './SpotStatusCard';
import { useReceivedReviews } from './useReceivedReviews';

const PAGE_SIZE = 12;

/** The spot whose reviews show, and those reviews. They go on loading while another tab shows. */
export const useGuestsReviews = ({ spots, currentSpot }: HostParams['HostReviews'], markingDelay: number) => {
  // The route's spot, or else the first one, is just the start. Afterwards the selector decides,
  // and new params don't move the choice. Without any spots it stays undefined.
  const [spot, setSpot] = useState(currentSpot ?? spots[0]);
  // Asks for the first 12 reviews of the chosen spot. Choosing another spot changes the id and
  // with it the query; later pages come through `paging`.
  const { reviews, ...paging } = useSpotReview({ id: spot?.id ?? '', skip: 0, first: PAGE_SIZE });
  useOpeningReport({ hostEvent: TrackEvent.HostReviews, view: 'host_review_list_view' });
  // The trace is told of success once at least one review is there.
  useLoadingTrace('host_reviews_loading_trace', reviews.length > 0);
  // The delay comes from the screen: 0 where the reviews are the whole page, 2000 milliseconds
  // where they share it with another tab.
  useReceivedReviews(reviews, markingDelay);
  return { spots, spot, setSpot, reviews, paging };
};

/**
 * Rendered for a spot that has reviews. A missing rating would read as 0.
 */
const SpotRating = ({ spot }: { spot: ReviewedSpot }) => (
  <>
    <Row self="stretch" style={styles.rating}>
      <Icons.StarIcon size={24} color={Palette.alertWarning500} />
      <SemiBoldM1>{roundRating(spot.rating ?? 0)}</SemiBoldM1>
      <SemiBoldP flex={1} color="mediumGray">
        / 5.0
      </SemiBoldP>
      <SemiBoldP>{pluralize('Review', spot.reviewsCount ?? 0, true)}</SemiBoldP>
    </Row>
    <ReviewsSummary spot={spot} />
    <SpotStatusCard spot={spot} />
  </>
);

/** What guests wrote about one of the host's spots. */
export const GuestsReviews = ({ received }: { received: ReturnType<typeof useGuestsReviews> }) => {
  const { spots, spot, setSpot, reviews, paging } = received;
  const navigation = useNavigation<HostScreenProps<'HostReviews'>['navigation']>();
  // Stays the same function between renders while `navigation` does, so the cards aren't given a
  // new handler each time the list renders.
  const openPhotos = useCallback(
    (review: Review) =>
      navigation.push('SpotReviewsPhoto', {
        pageTitle: picturesTitle(review),
        review,
      }),
    [navigation],
  );
  // This total serves twice: it tells whether more pages remain, and at 0 it hides the rating in
  // the header. With 30 reviews and 12 loaded the list may ask for the next page; with all 30
  // loaded `loadNextPage` is undefined and the asking ends. A missing total counts as 0, so no
  // further page is requested.
  const count = spot?.reviewsCount ?? 0;
  return (
    <PagedList
      data={reviews}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ReviewCard isHostMode review={item} onPhotoPress={openPhotos} />}
      paging={{ ...paging, loadNextPage: reviews.length < count ? paging.loadNextPage : undefined }}
      failureText="Your reviews couldn’t be loaded."
      empty={
        <NoReviews
          title="No reviews to display"
          text="Spread the word to reach potential customers and get your first guests!"
        >
          <SecondaryButton title="View marketing tips" onPress={() => navigation.push('MarketingTips')} />
        </NoReviews>
      }
      ListHeaderComponent={
        <View style={styles.header}>
          <SpotsSelector spots={spots} currentSpot={spot} setCurrentSpot={setSpot} />
          {spot && count > 0 && <SpotRating spot={spot} />}
        </View>
      }
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 32, padding: 16, paddingBottom: 40 },
  header: { gap: 16 },
  rating: { gap: 8 },
});
