/*
 * Shows the stars a host gave for a visit in one line, with a pencil next to them while they may
 * be changed. The pencil just reports the press; swapping this line for the tappable stars is up
 * to the parent.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { StarLine } from '@/ui/badges/StarLine';
import { Row } from '@/ui/layout/Row';
import { RegularS1 } from '@/ui/text/variants';

interface VisitRatingProps {
  /**
   * Required, unlike in the review itself: the parent renders this line once there are stars.
   */
  stars: number;
  canEdit: boolean;
  onEditPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The stars that the host gave. */
export const VisitRating = ({ stars, canEdit, onEditPress, style }: VisitRatingProps) => (
  <Row self="stretch" wrap style={[styles.line, style]}>
    <RegularS1>You rated this visit</RegularS1>
    <StarLine rating={stars} size={20} />
    {canEdit && (
      <IconButton aria-label="Edit your rating" hitSlop={12} onPress={onEditPress}>
        <Icons.EditIcon size={20} color={Palette.deepGray} />
      </IconButton>
    )}
  </Row>
);

const styles = StyleSheet.create({ line: { gap: 6 } });
