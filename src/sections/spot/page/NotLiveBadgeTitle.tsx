/*
 * Shows a title band for a spot that isn't live. With turnBackOnAt set it speaks of a break and
 * has no button; without it the spot is called unavailable and an info button appears.
 * NotLiveBadgeText splits the cases by the same two fields, so a change to the conditions belongs
 * in both.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { SemiBoldP } from '@/ui/text/variants';

interface NotLiveBadgeTitleProps {
  /**
   * A null or missing live counts as not live, just as false does.
   */
  spot: { live?: boolean | null; turnBackOnAt?: string | null };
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
        <TouchableOpacity accessibilityRole="button" aria-label="Why" hitSlop={10} onPress={onInfoPress}>
          <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
        </TouchableOpacity>
      )}
    </Row>
  );

const styles = StyleSheet.create({
  band: { gap: 8, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Palette.memberYellow },
});
