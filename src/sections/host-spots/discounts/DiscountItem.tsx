/*
 * Draws one discount code as a row that opens its form when pressed, with a separate button that
 * copies the code.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { copyText } from '@/platform/clipboard';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP } from '@/ui/text/variants';

interface DiscountItemProps {
  /**
   * The code itself: it is shown, read out in both labels and copied as it stands.
   */
  title: string;
  /**
   * In dollars and printed without rounding, so 3 reads "$3 off" and 2.5 reads "$2.5 off".
   */
  amount: number;
  openEdit: () => void;
  /**
   * Hides the copy button, while the row can still be opened.
   */
  isExpired: boolean;
}

/**
 * The copy button is a sibling of the pressable part, not inside it, so copying doesn't open the
 * form. A failed copy is passed to crashlyticsError, and the row itself shows nothing of it.
 */
export const DiscountItem = ({ title, amount, openEdit, isExpired }: DiscountItemProps) => (
  <Row self="stretch" style={styles.row}>
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={`Edit ${title}, $${amount} off`}
      onPress={openEdit}
      style={styles.code}
    >
      <Icons.TagOutlineIcon size={24} color={Palette.deepGray} />
      <MediumP flex={1}>{title}</MediumP>
      <RegularP>{`$${amount} off`}</RegularP>
      <Icons.EditIcon size={20} color={Palette.deepGray} />
    </TouchableOpacity>
    {!isExpired && (
      <IconButton
        aria-label={`Copy ${title}`}
        hitSlop={12}
        onPress={() => void copyText(title).catch(crashlyticsError)}
      >
        <Icons.CopyIcon size={20} color={Palette.deepGray} />
      </IconButton>
    )}
  </Row>
);

const styles = StyleSheet.create({
  row: { gap: 16, borderBottomWidth: 1, borderBottomColor: Palette.fogGray },
  code: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
});
