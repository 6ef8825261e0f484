/*
 * Shows the photos of a single review in a list, headed by the reviewer's picture, name, date and
 * stars. The review comes with the route, and its photos are reshaped into the items that
 * `PhotoList` takes. The booking footer appears only if the route brings a spot as well.
 */
import { StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import type { SpotPhotosParams } from '@/app/routes/spotPhotos';
import type { Review } from '@/data/operations/records';
import { dayjs } from '@/data/rules/dayjs';
import { getCroppedImage } from '@/data/rules/images';
import { Palette } from '@/palette';
import { FooterRatingBook } from '@/sections/booking/FooterRatingBook';
import { StarLine } from '@/ui/badges/StarLine';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { PhotoList } from './PhotoList';
import { ITEM_HEIGHT } from './photoSizes';

/**
 * Goes into the list as its header, so it is passed along with the photos instead of standing
 * above them.
 */
const Reviewer = ({ review: { providedBy, submittedAt, stars } }: { review: Review }) => (
  <View style={styles.reviewer}>
    <Row self="stretch" style={styles.person}>
      <UserAvatar url={providedBy?.avatarAws} />
      <View style={styles.texts}>
        <SemiBoldP>{providedBy?.nameAndInitial}</SemiBoldP>
        <RegularP color="mediumGray">{dayjs(submittedAt ?? undefined).format('D MMMM YYYY')}</RegularP>
      </View>
    </Row>
    <StarLine size={16} rating={stars} />
  </View>
);

/**
 * Nothing here depends on which photo is in sight. Being outside the component, it is the same
 * function at each drawing.
 */
const ignore = () => undefined;

/** The photos of one review. */
export const SpotReviewsPhotoScreen = ({ route }: GuestScreenProps<'SpotReviewsPhoto', SpotPhotosParams>) => {
  const { review, spot, openedFromReviews } = route.params;
  // A review without photos gives an empty list. The crop is asked for at twice the row height, 2
  // * 290 = 580, for sharpness on dense screens.
  const photos = (review.photos ?? []).map(({ id, imageAws }, index) => ({
    id,
    index,
    url: getCroppedImage(imageAws ?? '', 2 * ITEM_HEIGHT),
  }));
  return (
    <View style={styles.page}>
      <PhotoList
        images={photos}
        initialIndex={0}
        onIndexChange={ignore}
        openedFromReviews={openedFromReviews}
        ListHeaderComponent={<Reviewer review={review} />}
      />
      {spot && <FooterRatingBook spot={spot} />}
    </View>
  );
};

/**
 * The page takes the full height, and the texts take the width that the avatar leaves.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  reviewer: { gap: 12, padding: 16 },
  person: { gap: 16 },
  texts: { flex: 1 },
});
