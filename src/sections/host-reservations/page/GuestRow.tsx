/*
 * Lays out the guest in a row with three places to press: the avatar and name for the profile, the
 * bubble for the chat and the info sign for more about the guest. Where these lead is up to the
 * parent, which passes the handlers.
 */
import { StyleSheet, View } from 'react-native';
import type { HostReservation } from '@/data/operations/bookings/hostReservations';
import type { Known } from '@/data/operations/records';
import { roundRating } from '@/data/rules/formats';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';

interface GuestRowProps {
  /**
   * The guest may be missing. The label then says "your guest" and the name stays empty, but the
   * row can still be pressed. A rating of 0 is treated as none, which hides the star and the
   * count.
   */
  guest: Known<HostReservation>['user'];
  openProfile: () => void;
  openChat: () => void;
  openGuest: () => void;
}

/** Who comes, and the ways to them. */
export const GuestRow = ({ guest, openProfile, openChat, openGuest }: GuestRowProps) => (
  <Row self="stretch" style={styles.row}>
    <Row
      flex={1}
      aria-label={`Profile of ${guest?.nameAndInitial ?? 'your guest'}`}
      onPress={openProfile}
      style={styles.guest}
    >
      <UserAvatar size={72} url={guest?.avatar} />
      <View style={styles.texts}>
        <SemiBoldM1 numberOfLines={2}>{guest?.nameAndInitial}</SemiBoldM1>
        {!!guest?.rating && (
          <Row style={styles.rating}>
            <Icons.StarIcon size={20} color={Palette.alertWarning500} />
            <RegularP>
              {roundRating(guest.rating)} <RegularP color="mediumGray">({guest.reviewsCount ?? 0})</RegularP>
            </RegularP>
          </Row>
        )}
      </View>
    </Row>
    <Row self="center" aria-label="Chat" hitSlop={10} onPress={openChat}>
      <Icons.ChatBubbleOutlineIcon size={24} color={Palette.deepGray} />
    </Row>
    <Row self="center" aria-label="About your guest" hitSlop={10} onPress={openGuest}>
      <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
    </Row>
  </Row>
);

/**
 * The gap of 20 is twice the `hitSlop` of the icons, so the areas in which the two react to a
 * touch meet without overlapping.
 */
const styles = StyleSheet.create({
  row: { gap: 20 },
  guest: { gap: 12 },
  texts: { flex: 1, gap: 4 },
  rating: { gap: 4 },
});
