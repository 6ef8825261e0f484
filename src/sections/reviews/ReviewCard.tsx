/*
 * Draws one review: author, stars, comment, photos, the host's extra answers and the reply. The
 * mode and the callbacks passed in decide which parts appear. Photos without a usable url are
 * dropped before the grid gets them, and the grid draws nothing for an empty list.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Review } from '@/data/operations/records';
import { getCroppedImage } from '@/data/rules/images';
import { Icons } from '@/icons/Icons';
import { StarLine } from '@/ui/badges/StarLine';
import { Row } from '@/ui/layout/Row';
import { Dot } from '@/ui/marks/Dot';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';
import { AdditionalFeedback } from './AdditionalFeedback';
import { ReviewAuthor } from './ReviewAuthor';
import { ReviewImage } from './ReviewImage';
import { ReviewReply } from './ReviewReply';

interface ReviewCardProps {
  review: Review;
  showReplies?: boolean;
  /** The photos show only where they can be opened. */
  onPhotoPress?: (review: Review) => void;
  /** Shown to the host, who sees more of the guest's answers. */
  isHostMode?: boolean;
  /**
   * Without it the badge still shows, but pressing it does nothing.
   */
  onRoamcardBadgePress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * memo compares the props by identity, so a parent that passes a new style or callback on each
 * render has the card drawn again each time.
 */
export const ReviewCard = memo(function ReviewCard({
  review,
  showReplies = true,
  onPhotoPress,
  isHostMode = false,
  onRoamcardBadgePress = () => undefined,
  style,
}: ReviewCardProps) {
  const { stars, comment, photos, spot, providedBy } = review;
  // The author has to be a member and the spot has to take part; a missing author or spot hides
  // the badge, as does host mode.
  const showsBadge = providedBy?.activeRoamcard && spot?.offerRoamcard && !isHostMode;
  // The photo callback is given the review, so one function can serve a whole list of cards and
  // stay the same for memo.
  return (
    <View style={[styles.card, style]}>
      <ReviewAuthor review={review} isHostMode={isHostMode} />
      <Row self="stretch" wrap>
        <StarLine size={20} rating={stars} />
        {showsBadge && (
          <>
            <Dot size={4} color="lightGray" />
            <Icons.RoamcardIcon size={16} />
            <TouchableDashText onPress={onRoamcardBadgePress} style={styles.badge}>
              <SemiBoldP color="mediumGray">FENNOCK MEMBER</SemiBoldP>
            </TouchableDashText>
          </>
        )}
      </Row>
      {!!comment && <RegularP>{comment}</RegularP>}
      {onPhotoPress && (
        <ReviewImage
          urls={(photos ?? []).flatMap(({ imageAws }) => getCroppedImage(imageAws) ?? [])}
          onPress={() => onPhotoPress(review)}
        />
      )}
      {isHostMode && <AdditionalFeedback review={review} />}
      {showReplies && <ReviewReply review={review} />}
    </View>
  );
});

const styles = StyleSheet.create({ card: { gap: 16 }, badge: { marginLeft: 4 } });
