/*
 * Offers the orders of the reviews as radio choices in a popup menu. The parent owns the current
 * order: it picks the label of the anchor and marks one row. A press hands the new order up and
 * closes the menu, and the label follows once the parent passes the value back.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SortBy } from '@/data/schema/enumerations';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { PopupMenu } from '@/ui/popup/PopupMenu';
import { textUnderline } from '@/ui/styles/shadows';
import { MediumP, RegularP } from '@/ui/text/variants';

interface ReviewsSortingProps {
  current: SortBy;
  onSelect: (by: SortBy) => void;
}

/**
 * Rows appear in this sequence, and `by` is also their React key, so no value may occur twice. The
 * direction isn't set here: `SpotReviewsList` adds it.
 */
const CHOICES = [
  { label: 'Most recent first', by: SortBy.Date },
  { label: 'With comments first', by: SortBy.WithComments },
  { label: 'Lower ratings first', by: SortBy.Rating },
];

export const ReviewsSorting = ({ current, onSelect }: ReviewsSortingProps) => {
  // Undefined when `current` isn't among the choices; the anchor then has no text.
  const chosen = CHOICES.find(({ by }) => by === current)?.label;
  return (
    <PopupMenu
      aria-label={`Order of the reviews: ${chosen ?? ''}`}
      width={253}
      anchor={
        <Row style={styles.anchor}>
          <Icons.SortIcon />
          <MediumP style={textUnderline}>{chosen}</MediumP>
          <Icons.ChevronDownIcon size={16} color={Palette.deepGray} />
        </Row>
      }
      style={styles.button}
    >
      {(close) =>
        CHOICES.map(({ label, by }) => (
          <TouchableOpacity
            key={by}
            accessibilityRole="radio"
            aria-checked={by === current}
            onPress={() => {
              // Also called for the row that is already chosen.
              onSelect(by);
              close();
            }}
            style={[styles.choice, by === current && styles.current]}
          >
            <RegularP>{label}</RegularP>
            {by === current && <Icons.CheckIcon color={Palette.mediumGray} />}
          </TouchableOpacity>
        ))
      }
    </PopupMenu>
  );
};

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  anchor: { gap: 8 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: Palette.white,
  },
  current: { backgroundColor: Palette.showWhite },
});
