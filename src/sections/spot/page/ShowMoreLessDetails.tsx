/*
 * Renders the button that opens and closes a long text. It keeps no state: the parent passes the
 * current one and is told the next, so DescriptionSection can hand over its state setter directly.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SemiBoldP } from '@/ui/text/variants';

interface ShowMoreLessDetailsProps {
  isCollapsed: boolean;
  show: boolean;
  /**
   * Gets the next state, so a press on a collapsed text passes false.
   */
  onPress: (isCollapsed: boolean) => void;
}

/** Opens and closes a long text. */
export const ShowMoreLessDetails = ({ isCollapsed, show, onPress }: ShowMoreLessDetailsProps) => {
  if (!show) return null;
  // Capitalized, because JSX takes a lowercase name for a built-in element.
  const Chevron = isCollapsed ? Icons.ChevronDownIcon : Icons.ChevronUpIcon;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-expanded={!isCollapsed}
      activeOpacity={0.5}
      onPress={() => onPress(!isCollapsed)}
      style={styles.row}
    >
      <SemiBoldP>Show {isCollapsed ? 'more' : 'fewer'} details</SemiBoldP>
      <Chevron color={Palette.darkGray} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, paddingVertical: 10 },
});
