/*
 * Shows the tabs for week and month beside two arrows that step by the current one. It keeps no
 * state and works out no dates: presses are reported, and the parent decides which day comes next
 * and whether there is a way back.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { pressedInARow } from '@/platform/early-presses';
import { Row } from '@/ui/layout/Row';
import { Tabs } from '@/ui/touchables/Tab';
import type { CalendarTab } from './periods';

interface SpotCalendarHeaderProps {
  currentTab: CalendarTab;
  onTabPress: (tab: CalendarTab) => void;
  onBackPress: () => void;
  onForwardPress: () => void;
  isBackDisabled: boolean;
}

const TABS: CalendarTab[] = ['week', 'month'];

/**
 * The tab's name goes into the arrows' labels, as in "Next week" or "Previous month", so renaming
 * a tab changes both what a screen reader says and what the tests look for.
 */
export const SpotCalendarHeader = ({
  currentTab,
  onTabPress,
  onBackPress,
  onForwardPress,
  isBackDisabled,
}: SpotCalendarHeaderProps) => {
  // Colours the chevron and its border alike. The border's colour comes after `styles.arrow` in
  // the style array and so overrides the green there.
  const backColor = isBackDisabled ? Palette.fogGray : Palette.primaryGreen500;
  return (
    <Row self="stretch" content="space-between">
      <Tabs names={TABS} current={currentTab} onPress={onTabPress} />
      <Row style={styles.arrows}>
        <IconButton
          ref={pressedInARow}
          aria-label={`Previous ${currentTab}`}
          disabled={isBackDisabled}
          hitSlop={HIT_SLOP}
          onPress={onBackPress}
          style={[styles.arrow, { borderColor: backColor }]}
        >
          <Icons.ChevronLeftIcon size={20} color={backColor} />
        </IconButton>
        <IconButton
          ref={pressedInARow}
          aria-label={`Next ${currentTab}`}
          hitSlop={HIT_SLOP}
          onPress={onForwardPress}
          style={styles.arrow}
        >
          <Icons.ChevronRightIcon size={20} color={Palette.primaryGreen500} />
        </IconButton>
      </Row>
    </Row>
  );
};

/**
 * Extends the touch area of a 32-wide arrow by 6 on each side, to 44. The gap of 12 between the
 * arrows is twice that, so the areas meet without overlapping.
 */
const HIT_SLOP = 6;

const styles = StyleSheet.create({
  arrows: { gap: 12 },
  arrow: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Palette.primaryGreen500,
  },
});
