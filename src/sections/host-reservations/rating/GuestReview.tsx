/*
 * Chooses what a host sees of their rating of a guest: nothing or a divider, the stars to tap, or
 * the finished rating with an optional comment. The review and the ways to change it come from
 * `useGuestReview`, the right to edit from `useCanEditReview`, and the parts below merely display
 * them and call back.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hostCanAddReview, type HostVisitStatus } from '@/data/rules/bookings/hostVisitStatus';
import { Divider } from '@/ui/layout/Divider';
import { CardStars } from './CardStars';
import { useCanEditReview } from './useCanEditReview';
import { type RatedVisit, useGuestReview } from './useGuestReview';
import { VisitComment } from './VisitComment';
import { VisitRating } from './VisitRating';

interface GuestReviewProps {
  reservation: RatedVisit;
  status: HostVisitStatus | undefined;
  cardStyle?: StyleProp<ViewStyle>;
  ratingStyle?: StyleProp<ViewStyle>;
  commentStyle?: StyleProp<ViewStyle>;
  showComment?: boolean;
  /** A line stands in the place of a rating that can't be given. */
  showDivider?: boolean;
}

/** How the host rates the guest after a visit. */
export const GuestReview = ({
  reservation,
  status,
  cardStyle,
  ratingStyle,
  commentStyle,
  showComment = false,
  showDivider = false,
}: GuestReviewProps) => {
  const { review, editMode, startEditing, rate, openComment } = useGuestReview(reservation);
  const canEdit = useCanEditReview(status, review);
  const { stars, comment } = review ?? {};
  // A visit without a date can't be rated.
  const canAdd = !!reservation.date && hostCanAddReview({ date: reservation.date });

  // Stars that were given still show after the time for adding has passed. So a past visit with 4
  // stars goes on to the lines below, while one without stars ends here once adding is closed.
  if (status !== 'Past' || (!canAdd && !stars)) return showDivider ? <Divider /> : null;
  // The same card serves a first rating and an edit. `rate` ends the edit mode, which brings back
  // the finished rating.
  if (!stars || editMode)
    return <CardStars stars={stars} onCompleteReview={rate} editMode={editMode} style={cardStyle} />;
  return (
    <View style={styles.review}>
      <VisitRating stars={stars} canEdit={canEdit} onEditPress={startEditing} style={ratingStyle} />
      {showComment && (
        <VisitComment comment={comment} canEdit={canEdit} onEditPress={openComment} style={commentStyle} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ review: { gap: 12 } });
