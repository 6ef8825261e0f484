/*
 * Shows a description cut to a few lines, with a toggle if there is more to read. A second,
 * invisible copy of the text is laid out in full, and its height decides whether the toggle
 * appears.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { SpotSection } from './SpotSection';

interface ShowMoreLessDetailsProps {
  isCollapsed: boolean;
  show: boolean;
  /**
   * Gets the state to change to, not the current one, so a state setter can be passed directly.
   */
  onPress: (isCollapsed: boolean) => void;
}

/** Opens and closes a long text. */
const ShowMoreLessDetails = ({ isCollapsed, show, onPress }: ShowMoreLessDetailsProps) => {
  if (!show) return null;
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

const COLLAPSED_LINES = 6;
/**
 * Goes with the line count: 6 lines of 24 make 144. Change both together, or the toggle will
 * appear for texts that aren't cut, or be missing for ones that are.
 */
const COLLAPSED_HEIGHT = 144;

/** The host's description. A long one opens on demand. */
export const DescriptionSection = ({ text }: { text: string }) => {
  const [collapsed, setCollapsed] = useState(true);
  // Starts as true, so the toggle is there until the first layout has measured the text. Exactly
  // 144 isn't long; a seventh line, at 168, is.
  const [isLong, setIsLong] = useState(true);
  return (
    <SpotSection title="Description">
      <View>
        <RegularP numberOfLines={collapsed ? COLLAPSED_LINES : undefined}>{text}</RegularP>
        {/* Unseen and uncut: it tells how high the whole text is. */}
        <RegularP
          aria-hidden
          onLayout={({ nativeEvent }) => setIsLong(nativeEvent.layout.height > COLLAPSED_HEIGHT)}
          style={styles.measure}
        >
          {text}
        </RegularP>
      </View>
      <ShowMoreLessDetails isCollapsed={collapsed} show={isLong} onPress={setCollapsed} />
    </SpotSection>
  );
};

/**
 * `left` and `right` give the hidden copy the width of the visible text, so it wraps alike, and
 * the absolute position keeps it from taking up room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, paddingVertical: 10 },
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
