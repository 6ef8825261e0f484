/*
 * Draws the two halves of a notice for a spot that isn't live: a title band and the reason beneath
 * it. Both are separate components, which the caller places, and the shared background makes them
 * look like one. Each draws nothing for a live spot, and each takes `turnBackOnAt` as the sign of
 * a pause with an end.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateWithTZ } from '@/data/rules/zonedDate';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP, SemiBoldP } from '@/ui/text/variants';

interface NotLiveBadgeProps {
  /**
   * Just these two fields are asked for, so a partial spot will do. A null or absent `live` counts
   * as not live.
   */
  spot: { live?: boolean | null; turnBackOnAt?: string | null };
}

interface NotLiveBadgeTitleProps extends NotLiveBadgeProps {
  /**
   * Reached through the info button, which is left out when `turnBackOnAt` is set.
   */
  onInfoPress: () => void;
}

const ORANGE = '#CE7003';

/** Says that a spot can't be booked. A host who only pauses has nothing to explain. */
export const NotLiveBadgeTitle = ({ spot, onInfoPress }: NotLiveBadgeTitleProps) =>
  !spot.live && (
    <Row self="stretch" style={styles.band}>
      <Icons.CalendarBlockIcon size={24} color={ORANGE} />
      <SemiBoldP color={ORANGE} flex={1}>
        {spot.turnBackOnAt ? 'This spot is taking a break' : 'This spot is not available'}
      </SemiBoldP>
      {!spot.turnBackOnAt && (
        <IconButton aria-label="Why" onPress={onInfoPress}>
          <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
        </IconButton>
      )}
    </Row>
  );

/** Stands under that title and tells until when. */
export const NotLiveBadgeText = ({ spot: { live, turnBackOnAt } }: NotLiveBadgeProps) =>
  !live && (
    <View style={styles.reason}>
      {turnBackOnAt ? (
        <RegularP>
          The host has blocked all bookings until{' '}
          <MediumP>{formatDateWithTZ(turnBackOnAt, 'MMMM dd, yyyy')}.</MediumP>
        </RegularP>
      ) : (
        <RegularP>The host has made this spot indefinitely unavailable for bookings.</RegularP>
      )}
    </View>
  );

/**
 * The 48 on the left of the reason is the band's padding of 16, its icon of 24 and its gap of 8;
 * change one and the other has to follow.
 */
const styles = StyleSheet.create({
  band: { gap: 8, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Palette.memberYellow },
  // Level with the title's text.
  reason: { paddingLeft: 48, paddingRight: 16, paddingBottom: 12, backgroundColor: Palette.memberYellow },
});
