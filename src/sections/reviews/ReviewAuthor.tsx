/*
 * Heads a review with its author's picture and name and the date. Pressing the picture leads to
 * the author's profile by one of three ways, depending on whether the viewer is signed in and
 * whether the card is shown to a host.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import type { GuestParams } from '@/app/routes/guest';
import type { HostParams } from '@/app/routes/host';
import { useUserId } from '@/data/operations/people/currentUser';
import type { Review } from '@/data/operations/records';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { signInFirst } from '@/flows/sign-in/signInFirst';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { formatDateReviewCard } from './reviewDates';

interface ReviewAuthorProps {
  review: Review;
  isHostMode?: boolean;
}

/** Who wrote a review, and when. The picture opens their profile. */
export const ReviewAuthor = ({ review, isHostMode }: ReviewAuthorProps) => {
  // The card stands in both guest and host pages, so the routes of both are needed.
  const navigation = useNavigation<StackNavigationProp<GuestParams & HostParams>>();
  const { userId } = useUserId();
  const { providedBy: author } = review;

  const openProfile = () => {
    // A review may lack its author. The date still shows then, and a press does nothing.
    if (!author) return;
    const params = { user: author };
    // A function, so that it can be called at once or be handed to signInFirst for a viewer
    // without an account.
    const open = () => navigation.push('UserProfile', params);
    // Being signed in is checked before the mode. In host mode the profile is reached through
    // GuestView, which takes the same params one level deeper.
    if (!userId) signInFirst(navigation, CreatedFrom.AppReview, open);
    else if (isHostMode) navigation.push('GuestView', { screen: 'UserProfile', params });
    else open();
  };

  return (
    <Row self="stretch" style={styles.author}>
      <UserAvatar size={48} url={author?.avatar || author?.avatarAws} onPress={openProfile} />
      <View style={styles.texts}>
        <SemiBoldP>{author?.nameAndInitial}</SemiBoldP>
        <Row style={styles.date}>
          <Icons.CalendarOutlineIcon size={16} color={Palette.mediumGray} />
          <RegularP color="mediumGray">{formatDateReviewCard(review)}</RegularP>
        </Row>
      </View>
    </Row>
  );
};

const styles = StyleSheet.create({ author: { gap: 16 }, texts: { flex: 1 }, date: { gap: 4 } });
