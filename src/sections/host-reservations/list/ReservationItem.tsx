/*
 * Draws one reservation as a card with the guest and status on top, the time, dogs and perhaps the
 * spot below, and the guest's review at the end. It has no state and decides only what to show
 * from its props; presses go back to the parent with the reservation or its guest. Being memoised,
 * it relies on the parent for a current status and for callbacks that don't change without need.
 */
import pluralize from 'pluralize';
import { memo, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ListedReservation } from '@/data/operations/bookings/hostReservations';
import type { HostVisitStatus } from '@/data/rules/bookings/hostVisitStatus';
import { reservationDateObject, reservationTimeFormatted } from '@/data/rules/bookings/visitTimes';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import type { ColorName } from '@/ui/styles/colors';
import { cardShadowStyle } from '@/ui/styles/shadows';
import { MediumS1, RegularS1, SemiBoldP } from '@/ui/text/variants';
import { GuestReview } from '../rating/GuestReview';

interface ReservationItemProps {
  item: ListedReservation;
  /** Of this moment: the card isn't drawn again while all that it is told stays the same. */
  status: HostVisitStatus | undefined;
  showSpotTitle: boolean;
  onPress: (item: ListedReservation) => void;
  /**
   * Makes the card name its day, since a filtered list isn't relied on to give it.
   */
  dateFilterOn: boolean;
  /**
   * The guest may be missing, in which case the callback receives that empty value.
   */
  onAvatarPress: (user: ListedReservation['user']) => void;
}

/**
 * Only the statuses that differ are listed. The others, and an undefined status, fall back to the
 * green of success where the colour is used.
 */
const COLORS: Partial<Record<HostVisitStatus, ColorName>> = { Past: 'lightGray', Canceled: 'alertError500' };

/**
 * The icons differ in size, 20 and 16 for example, so each is centred in a box 24 wide, which
 * makes the texts start at the same place.
 */
const Line = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <Row self="stretch" style={styles.line}>
    <View style={styles.icon}>{icon}</View>
    <RegularS1 flex={1} numberOfLines={2}>
      {children}
    </RegularS1>
  </Row>
);

/** A reservation in the host's lists. */
export const ReservationItem = memo(function ReservationItem({
  item,
  status,
  showSpotTitle,
  onPress,
  dateFilterOn,
  onAvatarPress,
}: ReservationItemProps) {
  const { user, quantity, spot } = item;
  // Active and confirmed visits stand under a header with their day, so the card gives the time
  // alone. A past or canceled one, or any visit in a filtered list, gets the day, a comma and then
  // the time.
  const isUnderItsDay = !dateFilterOn && (status === 'Active' || status === 'Confirmed');
  const day = isUnderItsDay ? '' : `${reservationDateObject(item).date}, `;
  const open = () => onPress(item);
  const openGuest = () => onAvatarPress(user);

  // The innermost pressable takes the touch: a press on the guest opens the guest and not the
  // reservation as well. A missing quantity reads as "0 dogs".
  return (
    // Screen readers and the keyboard go to the row with the time, which does the same.
    <TouchableOpacity accessible={false} focusable={false} onPress={open} style={styles.card}>
      <Row self="stretch" style={styles.header}>
        <Row
          aria-label={`Profile of ${user?.nameAndInitial ?? 'your guest'}`}
          onPress={openGuest}
          style={styles.guest}
        >
          <UserAvatar size={32} url={user?.avatar} />
          <SemiBoldP numberOfLines={1} style={styles.name}>
            {user?.nameAndInitial}
          </SemiBoldP>
          {user?.activeRoamcard && <Icons.RoamcardIcon size={16} />}
        </Row>
        <MediumS1 color={(status && COLORS[status]) ?? 'alertSuccess500'}>{status}</MediumS1>
      </Row>
      <Divider />
      <TouchableOpacity accessibilityRole="button" onPress={open} style={styles.facts}>
        <Line icon={<Icons.ClockOutlineIcon size={20} color={Palette.deepGray} />}>
          {day + reservationTimeFormatted(item)}
        </Line>
        <Line icon={<AmenityIcons.AnimalPrint size={16} color={Palette.deepGray} />}>
          {pluralize('dog', quantity ?? 0, true)}
        </Line>
        {showSpotTitle && <Line icon={<Icons.SpotIcon />}>{spot?.title}</Line>}
      </TouchableOpacity>
      <GuestReview reservation={item} status={status} cardStyle={styles.rating} ratingStyle={styles.rated} />
    </TouchableOpacity>
  );
});

/**
 * The shadow style is spread first, so the card's own values win if both set the same property.
 * The automatic right margin of guest pushes the status to the far edge.
 */
const styles = StyleSheet.create({
  card: {
    ...cardShadowStyle,
    marginHorizontal: 16,
    marginBottom: 16,
    borderRadius: 12,
    backgroundColor: Palette.white,
  },
  header: { gap: 12, paddingHorizontal: 16 },
  // What is left of the line belongs to the reservation.
  guest: { flexShrink: 1, gap: 8, minHeight: 56, marginRight: 'auto' },
  name: { flexShrink: 1 },
  facts: { gap: 8, padding: 16 },
  line: { gap: 8 },
  icon: { alignItems: 'center', width: 24 },
  rating: { margin: 16, marginTop: 0 },
  rated: { padding: 16, paddingTop: 0 },
});
