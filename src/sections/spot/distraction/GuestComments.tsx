/*
 * Renders the result of the comments query: the comments if there are some, else a failure with a
 * retry, a note that there are none, or nothing. Loaded comments win over an error, so a failed
 * later page doesn't wipe them out. PresentScreen waits out the first load, as the loading flag
 * isn't read here.
 */
import { View } from 'react-native';
import type { useSpotComments } from '@/data/operations/reviews/spotReviews';
import { Icons } from '@/icons/Icons';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Spinner } from '@/ui/feedback/Spinner';
import { Row } from '@/ui/layout/Row';
import { textUnderline } from '@/ui/styles/shadows';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { Comment } from './Comment';

interface GuestCommentsProps {
  list: ReturnType<typeof useSpotComments>;
  /** Of the guests who saw or heard the distraction. */
  percentage?: number | null;
}

export const GuestComments = ({ list, percentage }: GuestCommentsProps) => {
  const { comments, totalComments, error, fetchingMore, loadNextPage, refetch } = list;
  if (!comments.length) {
    // Checked before the note, because a failed request leaves the list empty too.
    if (error)
      return <LoadFailure text="The comments couldn’t be loaded." onRetryPress={() => void refetch()} />;
    // Null and 0 both end here; the note needs guests who did notice the distraction.
    if (!percentage) return null;
    return (
      <Row self="stretch" style={{ gap: 16 }}>
        <Icons.CommentQuoteIcon />
        <RegularP flex={1}>Guests provided no additional comments</RegularP>
      </Row>
    );
  }
  return (
    <View style={{ gap: 16 }}>
      {comments.map((comment) => (
        <Comment key={comment.id} comment={comment} />
      ))}
      <Spinner show={fetchingMore} />
      {comments.length < totalComments && (
        <SemiBoldP color="primaryGreen500" onPress={() => void loadNextPage?.()} style={textUnderline}>
          Load more feedback
        </SemiBoldP>
      )}
    </View>
  );
};
