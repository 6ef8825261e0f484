/*
 * Shows a spot's reviews in a list above a booking footer. The route's params supply the spot, the
 * sorting to start with and the callback for the Roamcard modal, which is handed on to the list.
 * Pressing a photo pushes a page on top, so going back returns to the list.
 */
import { StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import type { SpotPhotosParams } from '@/app/routes/spotPhotos';
import type { Review } from '@/data/operations/records';
import { Palette } from '@/palette';
import { FooterRatingBook } from '@/sections/booking/FooterRatingBook';
import { picturesTitle } from '@/sections/reviews/picturesTitle';
import { SpotReviewsList } from '@/sections/reviews/SpotReviewsList';

/** Everything that guests wrote about a spot. */
export const SpotReviewsScreen = ({
  route,
  navigation,
}: GuestScreenProps<'SpotReviews', SpotPhotosParams>) => {
  const { spot, sort, openRoamcardModal } = route.params;
  // The title is worked out before the push, because the photo page gets it ready-made in its
  // params.
  const openPhotos = (review: Review) => {
    const pageTitle = picturesTitle(review);
    navigation.push('SpotReviewsPhoto', { pageTitle, review, spot });
  };
  return (
    <View style={styles.page}>
      <View style={styles.list}>
        <SpotReviewsList
          spot={spot}
          fetchMoreType="scroll"
          initialSorting={sort}
          onPhotoPress={openPhotos}
          openRoamcardModal={openRoamcardModal}
          style={styles.content}
        />
      </View>
      <FooterRatingBook spot={spot} />
    </View>
  );
};

/**
 * With flex: 1 the list takes the height that the footer leaves.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  list: { flex: 1 },
  content: { paddingVertical: 24, paddingHorizontal: 16 },
});
