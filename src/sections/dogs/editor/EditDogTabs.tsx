/*
 * Draws the strip of tabs and reports presses; the parent holds the current tab and passes it back
 * in, so a press changes nothing here until that happens.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Palette } from '@/palette';
import { MediumP } from '@/ui/text/variants';

/**
 * The order here is the order on screen, and the strings serve as labels, keys and the DogTab
 * type. Renaming one also means changing the comparisons in DogEditor.
 */
export const TABS = ['Dog info', 'Photos', 'Health info'] as const;
export type DogTab = (typeof TABS)[number];

interface EditDogTabsProps {
  current: DogTab;
  onTabPress: (tab: DogTab) => void;
}

export const EditDogTabs = ({ current, onTabPress }: EditDogTabsProps) => (
  <View role="tablist" style={styles.strip}>
    {TABS.map((tab) => {
      const isCurrent = tab === current;
      return (
        <TouchableOpacity
          key={tab}
          accessibilityRole="tab"
          aria-selected={isCurrent}
          onPress={() => onTabPress(tab)}
          style={[styles.tab, isCurrent && styles.current]}
        >
          <MediumP color={isCurrent ? 'primaryGreen500' : 'mediumGray'}>{tab}</MediumP>
        </TouchableOpacity>
      );
    })}
  </View>
);

/**
 * Tabs that aren't current keep a white border of the same width, so the label doesn't shift when
 * the green one appears.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    gap: 24,
    marginTop: 32,
    marginBottom: 12,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Palette.fogGray,
  },
  tab: { justifyContent: 'center', minHeight: 44, borderBottomWidth: 1, borderBottomColor: Palette.white },
  current: { borderBottomColor: Palette.primaryGreen500 },
});
