/*
 * Draws one mentee as a card with a way to the chat, to the profile and, if there is one, to the
 * spot. The parent hands over the mentee as an object but the spot as an id, so the card loads the
 * spot itself. The person's row shows at once, and the spot's row joins it when the query has an
 * answer. Every press ends in the parent's `navigation`.
 */
import { StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import { useGetSpot } from '@/data/operations/spots/spots';
import { With } from '@/data/schema/enumerations';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { SpotImage } from '@/ui/images/SpotImage';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { headerShadowStyle } from '@/ui/styles/shadows';
import { RegularS1, SemiBoldP } from '@/ui/text/variants';

interface MentorsListItemProps {
  /**
   * One element of the user's `mentees`; `NonNullable` is needed because the list itself may be
   * absent, and such a type can't be indexed.
   */
  mentee: NonNullable<CurrentUser['mentees']>[number];
  /** The mentee's spot, if there is one. */
  spotId?: string;
  navigation: HostScreenProps<'HostMentor'>['navigation'];
}

export const MentorsListItem = ({ mentee, spotId, navigation }: MentorsListItemProps) => {
  // Without an id the query is skipped and the fallback merely keeps the argument a string. `spot`
  // then stays empty, and the card ends after the person's row.
  const { spot } = useGetSpot(spotId ?? '', { skip: !spotId });
  // The chat is addressed by the mentee's user id together with `With.User`, so no chat has to be
  // known beforehand.
  const openChat = () =>
    navigation.navigate('SingleChat', {
      chat_member_id: mentee.id,
      chatType: With.User,
      opened_from: 'MentorScreen',
      isHostMode: true,
    });
  // The row that calls this is drawn only with a spot, but the check is still needed to narrow the
  // type. The nested `screen` and `params` name the path through the navigators: `GuestView`, then
  // `SpotDetails`, then `SpotDetailsScreen`, which gets the whole spot.
  const openSpot = () =>
    spot &&
    navigation.navigate('GuestView', {
      screen: 'SpotDetails',
      params: { screen: 'SpotDetailsScreen', params: { spot } },
    });

  return (
    <View style={styles.box}>
      <Row self="stretch" style={styles.person}>
        <UserAvatar size={32} url={mentee.avatar} />
        <SemiBoldP flex={1} numberOfLines={2}>
          {mentee.nameAndInitial}
        </SemiBoldP>
        <Row
          self="center"
          aria-label={`Chat with ${mentee.nameAndInitial ?? 'this host'}`}
          hitSlop={12}
          onPress={openChat}
        >
          <Icons.ChatBubbleOutlineIcon size={20} color={Palette.mediumGray} />
        </Row>
        <SecondaryButton
          size="small"
          title="View profile"
          onPress={() =>
            navigation.navigate('GuestView', { screen: 'UserProfile', params: { user: mentee } })
          }
          style={styles.profile}
        />
      </Row>
      {spot && (
        <Row self="stretch" onPress={openSpot} style={styles.spot}>
          <SpotImage spot={spot} style={styles.picture} />
          <RegularS1 flex={1} numberOfLines={2}>
            {spot.title}
          </RegularS1>
          <Icons.ChevronRightIcon color={Palette.softGray} />
        </Row>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { marginBottom: 16, padding: 16, borderWidth: 1, borderRadius: 16, borderColor: Palette.fogGray },
  person: { gap: 12, marginVertical: 8 },
  profile: { marginLeft: 4, paddingHorizontal: 12 },
  spot: {
    ...headerShadowStyle,
    gap: 16,
    marginTop: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Palette.white,
  },
  picture: { width: 40, height: 40, borderRadius: 8 },
});
