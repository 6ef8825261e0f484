/*
 * Draws a pressable title with a chevron: up and green when open, down and gray when closed. It
 * keeps no state, so a press only asks setStatus for the opposite, and the row changes once the
 * caller passes the new status.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { MediumP } from '@/ui/text/variants';

interface TitleChevronLineProps {
  title: string;
  status: boolean;
  setStatus: (open: boolean) => void;
}

/** The title of a section that opens and closes. */
export const TitleChevronLine = ({ title, status, setStatus }: TitleChevronLineProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-expanded={status}
    hitSlop={10}
    onPress={() => setStatus(!status)}
    style={styles.row}
  >
    <MediumP flex={1}>{title}</MediumP>
    {status ? (
      <Icons.ChevronUpIcon color={Palette.primaryGreen500} />
    ) : (
      <Icons.ChevronDownIcon color={Palette.mediumGray} />
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
});
