/*
 * Draws a pressable card with the user's picture and name, and with the rating once there are
 * reviews.
 */
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import { roundRating } from '@/data/rules/formats';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

interface UserCardProps {
  user: CurrentUser;
  onPress: () => void;
}

/** The person as others see them in short. */
export const UserCard = ({ user, onPress }: UserCardProps) => {
  // A count of 0, null or undefined hides the rating row. The `!!` matters there: a bare 0 would
  // be rendered, and React Native fails on text outside a text component. A count of 1 reads "(1
  // review)", a count of 3 "(3 reviews)". If there is a count but no rating, 0 is rounded and
  // shown.
  const { avatar, nameAndInitial, rating, reviewsCount } = user;
  return (
    <Row self="stretch" onPress={onPress} style={styles.card}>
      <UserAvatar size={72} url={avatar} />
      <View style={styles.texts}>
        <SemiBoldP>{nameAndInitial}</SemiBoldP>
        {!!reviewsCount && (
          <Row style={styles.rating}>
            <Icons.StarIcon size={16} color={Palette.alertWarning500} />
            <RegularP>{`${roundRating(rating ?? 0)} (${pluralize('review', reviewsCount, true)})`}</RegularP>
          </Row>
        )}
      </View>
    </Row>
  );
};

const styles = StyleSheet.create({
  card: { gap: 16, paddingVertical: 16 },
  texts: { flex: 1, gap: 4 },
  rating: { gap: 4 },
});
