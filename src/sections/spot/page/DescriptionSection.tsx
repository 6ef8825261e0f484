/*
 * Shows a description cut to six lines, with a button to open it if the whole text is higher. The
 * height comes from an invisible second copy, as the cut one can't tell it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularP } from '@/ui/text/variants';
import { SpotSection } from '../SpotSection';
import { ShowMoreLessDetails } from './ShowMoreLessDetails';

const COLLAPSED_LINES = 6;
/**
 * Goes with COLLAPSED_LINES: 6 lines of 24 make 144. A text of exactly 144 counts as short.
 */
const COLLAPSED_HEIGHT = 144;

/** The host's description. A long one opens on demand. */
export const DescriptionSection = ({ text }: { text: string }) => {
  const [collapsed, setCollapsed] = useState(true);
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
 * Absolute, so the copy takes no room; left and right at 0 give it the width of its container.
 */
const styles = StyleSheet.create({
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
