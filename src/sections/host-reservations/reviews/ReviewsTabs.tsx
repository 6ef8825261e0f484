/*
 * Draws the two tabs of the host's reviews, each with its count. No state is kept here: a press
 * reports the tab through onTabPress, and the highlight moves once the caller passes a new
 * `current`.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumS1 } from '@/ui/text/variants';

/**
 * Serves both as the tab's value and as the text it is drawn from, so a new wording also changes
 * what callers compare with.
 */
export const BY_GUESTS = 'Reviews by guests';
export const PENDING = 'Pending review';

export type ReviewsTab = typeof BY_GUESTS | typeof PENDING;

interface TabProps {
  active: boolean;
  onPress: () => void;
  title: string;
  count: number;
}

/**
 * For display alone: "Pending review" becomes "Pending Review", while the value passed to
 * onTabPress keeps its lower case.
 */
const capitalized = (text: string) => text.replace(/\b\w/g, (letter) => letter.toUpperCase());

/**
 * A count of 3 gives "Pending Review (3)", and 0 gives the bare title.
 */
const Tab = ({ active, onPress, title, count }: TabProps) => (
  <TouchableOpacity
    accessibilityRole="tab"
    aria-selected={active}
    onPress={onPress}
    style={[styles.tab, active && styles.active]}
  >
    <MediumS1 align="center" color={active ? 'primaryGreen500' : 'mediumGray'}>
      {capitalized(title)}
      {count !== 0 && ` (${count})`}
    </MediumS1>
  </TouchableOpacity>
);

interface ReviewsTabsProps {
  current: ReviewsTab;
  onTabPress: (tab: ReviewsTab) => void;
  reviewsCount: number;
  pendingCount: number;
}

export const ReviewsTabs = ({ current, onTabPress, reviewsCount, pendingCount }: ReviewsTabsProps) => (
  <Row role="tablist" self="stretch" items="stretch" style={styles.tabs}>
    <Tab
      title={BY_GUESTS}
      count={reviewsCount}
      active={current === BY_GUESTS}
      onPress={() => onTabPress(BY_GUESTS)}
    />
    <Tab
      title={PENDING}
      count={pendingCount}
      active={current === PENDING}
      onPress={() => onTabPress(PENDING)}
    />
  </Row>
);

/**
 * The transparent border reserves its line on an inactive tab, so selecting one changes the colour
 * without moving the text.
 */
const styles = StyleSheet.create({
  tabs: { gap: 8, paddingHorizontal: 16, paddingTop: 8, backgroundColor: Palette.white },
  tab: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 44,
    borderBottomWidth: 1,
    borderColor: 'transparent',
  },
  active: { borderColor: Palette.primaryGreen500 },
});
