/*
 * Puts the reviews by guests and the guests still to be reviewed under two tabs. The data of both
 * is loaded here and passed down, so switching tabs swaps the view without losing the chosen spot
 * or the loaded pages. Opening the pending tab also reports it as viewed and then renews the user,
 * whose count the tab shows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { graphqlClient } from '@/data/client/graphqlClient';
import { useGetUser } from '@/data/operations/people/currentUser';
import { VIEW_PENDING_REVIEWS } from '@/data/operations/reviews/hostReviews';
import { useNewReviewsCount } from '@/data/operations/reviews/reviewsOfUser';
import { Palette } from '@/palette';
import { Loader } from '@/ui/feedback/Loader';
import { GuestsReviews, useGuestsReviews } from './GuestsReviews';
import { PendingReviews, useRecentVisits } from './PendingReviews';
import { BY_GUESTS, PENDING, type ReviewsTab, ReviewsTabs } from './ReviewsTabs';

/** So long a host looks at new reviews before they count as seen, in milliseconds. */
const FIRST_LOOK = 2000;

/** What guests wrote about the host's spots, and the guests whom the host should review. */
export const HostReviewsScreenTest = ({ route }: HostScreenProps<'HostReviewsTest'>) => {
  const [current, setCurrent] = useState<ReviewsTab>(BY_GUESTS);
  // Runs whichever tab is current, so the reviews are loading even while the pending visits show.
  const guestsReviews = useGuestsReviews(route.params, FIRST_LOOK);
  const recentVisits = useRecentVisits();
  const { newReviewsCount } = useNewReviewsCount();
  const { user, refetch: refetchUser } = useGetUser();

  const viewPending = async () => {
    try {
      await graphqlClient.mutate({ mutation: VIEW_PENDING_REVIEWS });
      // Comes after the mutation, so that the count is fetched once the server knows of the view.
      // If the mutation fails, this is skipped and the old count stays.
      await refetchUser();
    } catch {
      // Only the counts wait for the next time.
    }
  };
  const choose = (tab: ReviewsTab) => {
    // Reports a switch to the tab, not a second tap on it. The tab changes without waiting for the
    // answer.
    if (tab === PENDING && current !== PENDING) void viewPending();
    setCurrent(tab);
  };

  // Stands below the hooks, which React needs in the same order on every render. The whole page
  // waits for the recent visits, even though the other tab shows first.
  if (recentVisits.paging.loading) return <Loader />;
  return (
    <View style={styles.page}>
      <ReviewsTabs
        current={current}
        onTabPress={choose}
        reviewsCount={newReviewsCount}
        pendingCount={user?.pendingReviewsCount ?? 0}
      />
      {current === PENDING ? (
        <PendingReviews recent={recentVisits} />
      ) : (
        <GuestsReviews received={guestsReviews} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Palette.white } });
