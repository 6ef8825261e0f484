/*
 * Draws the button that unfolds or folds a longer list; the parent keeps the state.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SemiBoldP } from '@/ui/text/variants';

interface ShowMoreLessProps {
  isCollapsed: boolean;
  /**
   * Receives the state to take on, not the present one: a press while collapsed passes false.
   */
  onPress: (isCollapsed: boolean) => void;
}

export const ShowMoreLess = ({ isCollapsed, onPress }: ShowMoreLessProps) => {
  // The capital letter matters, because JSX would take a lowercase name for a built-in element.
  const Chevron = isCollapsed ? Icons.ChevronDownIcon : Icons.ChevronUpIcon;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-expanded={!isCollapsed}
      activeOpacity={0.5}
      onPress={() => onPress(!isCollapsed)}
      style={styles.row}
    >
      <SemiBoldP margin={{ right: 8 }}>Show {isCollapsed ? 'more' : 'less'}</SemiBoldP>
      <Chevron color={Palette.darkGray} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: 44 },
});
