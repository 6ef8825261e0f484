/*
 * Shows the visit taking place on the host's spot, with its end time, the guest and ways to the
 * chat, the profile and further details. useShowActiveReservation decides whether the visit still
 * counts as active. Once it doesn't, the card draws nothing and tells its parent through onEnd, so
 * the parent can give the place to something else. Apart from that the card only passes presses
 * on, handing back the reservation or its guest.
 */
import pluralize from 'pluralize';
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ActiveReservation } from '@/data/operations/bookings/hostReservations';
import { getReservationEndTime } from '@/data/rules/bookings/visitTimes';
import { CARD_BOTTOM, CARD_MARGINS } from '@/data/rules/measures';
import { formatDateWithTZ } from '@/data/rules/zonedDate';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { Chip } from '@/ui/marks/Chip';
import { cardShadowStyle } from '@/ui/styles/shadows';
import { MediumS2, RegularS1, SemiBoldP } from '@/ui/text/variants';
import { useShowActiveReservation } from './useShowActiveReservation';

interface CurrentVisitCardProps {
  reservation: ActiveReservation;
  /**
   * Called by a press on the card as a whole and by one on its last row.
   */
  onPress: (reservation: ActiveReservation) => void;
  /**
   * Gets the user just as the reservation holds it, so a handler has to cope with a missing guest.
   */
  openProfile: (guest: ActiveReservation['user']) => void;
  openChat: (reservation: ActiveReservation) => void;
  openInfo: (reservation: ActiveReservation) => void;
  /** The visit is over, and its card draws nothing more. */
  onEnd: () => void;
}

/** Who is on the host's spot right now. */
export const CurrentVisitCard = ({
  reservation,
  onPress,
  openProfile,
  openChat,
  openInfo,
  onEnd,
}: CurrentVisitCardProps) => {
  const isActive = useShowActiveReservation(reservation);
  // The parent is told in an effect because it may change its own state in answer, which must not
  // happen while this card renders. A visit that is already over at the first render is reported
  // too. The effect also runs again when onEnd is a new function, so an inline one would be called
  // once more after each render of the parent.
  useEffect(() => {
    if (!isActive) onEnd();
  }, [isActive, onEnd]);
  // Has to follow the effect: a return above it would change the number of hooks between renders,
  // and onEnd would never be called.
  if (!isActive) return null;

  // The user and the spot may be missing. The card then still draws, with the name, the title or
  // the timezone left undefined.
  const { user: guest, spot, quantity } = reservation;
  // Shared by the card and its last row, so both lead to the same place.
  const open = () => onPress(reservation);
  return (
    // Screen readers and the keyboard go to its last row, which does the same.
    <TouchableOpacity accessible={false} focusable={false} onPress={open} style={styles.card}>
      <Row self="stretch" content="space-between" style={styles.header}>
        <Chip text="Visiting now" backgroundColor="alertSuccess500" />
        <Row style={styles.time}>
          <Icons.ClockOutlineIcon size={20} color={Palette.deepGray} />
          <RegularS1>
            until {formatDateWithTZ(getReservationEndTime(reservation), 'h:mm aaaa', spot?.timezone)}
          </RegularS1>
        </Row>
      </Row>
      <Row self="stretch" style={styles.guest}>
        <UserAvatar size={48} url={guest?.avatar} onPress={() => openProfile(guest)} />
        <View style={styles.texts}>
          <SemiBoldP numberOfLines={1}>{guest?.nameAndInitial}</SemiBoldP>
          <Row style={styles.dogs}>
            <AmenityIcons.AnimalPrint size={12} color={Palette.mediumGray} />
            <MediumS2 color="mediumGray" numberOfLines={1}>
              {pluralize('dog', quantity, true)}
            </MediumS2>
          </Row>
        </View>
        <Row self="center" aria-label="Chat" hitSlop={10} onPress={() => openChat(reservation)}>
          <Icons.ChatBubbleOutlineIcon size={24} color={Palette.deepGray} />
        </Row>
        <Row self="center" aria-label="About your guest" hitSlop={10} onPress={() => openInfo(reservation)}>
          <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
        </Row>
      </Row>
      <Row self="stretch" onPress={open} style={styles.spot}>
        <Icons.SpotIcon />
        <MediumS2 flex={1} numberOfLines={1}>
          {spot?.title}
        </MediumS2>
      </Row>
    </TouchableOpacity>
  );
};

/**
 * The minimum height of 192 and the margins match those of HostCard, so the height of the carousel
 * holds when one kind of card takes the place of the other. In the guest row the negative margin
 * takes 8 off the gap of 20, which leaves 12 between the avatar and the texts.
 */
const styles = StyleSheet.create({
  card: {
    ...cardShadowStyle,
    minHeight: 192,
    marginHorizontal: CARD_MARGINS,
    marginBottom: CARD_BOTTOM,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Palette.fogGray,
    backgroundColor: Palette.white,
  },
  header: { padding: 12, borderBottomWidth: 1, borderBottomColor: Palette.fogGray },
  time: { gap: 6 },
  guest: { gap: 20, paddingTop: 12, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 4, marginLeft: -8 },
  dogs: { gap: 6 },
  spot: { flexGrow: 1, gap: 8, minHeight: 44, paddingHorizontal: 16 },
});
