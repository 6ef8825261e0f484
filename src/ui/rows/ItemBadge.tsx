/*
 * Draws a pressable menu row whose title may be followed by two separate pills: a plain count, and
 * the state of the spots. Each pill depends on its own number, so a row can show both, one or
 * neither.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '../layout/Row';
import { type ColorName, colorOf } from '../styles/colors';
import { MediumS1 } from '../text/variants';
import { IconTextLine } from './IconTextLine';

interface ItemBadgeProps {
  icon: ReactNode;
  title: string;
  /**
   * Zero hides the pill.
   */
  badge?: number;
  onPress: () => void;
  /**
   * Follows the title by default: "Calendar" gives "CalendarItem", so a new title also changes the
   * id.
   */
  testID?: string;
  badgeColor?: ColorName;
  /** How many of the host's spots are active. */
  spotsBadge?: number;
  /**
   * Zero hides the state, whatever the number of active spots.
   */
  allSpots?: number;
}

/** A menu row with a count, and with the state of the host's spots. */
export const ItemBadge = ({
  icon,
  title,
  badge = 0,
  onPress,
  testID = `${title}Item`,
  badgeColor = 'alertSuccess500',
  spotsBadge = 0,
  allSpots = 0,
}: ItemBadgeProps) => (
  <Row self="stretch" onPress={onPress} testID={testID} style={{ paddingVertical: 16 }}>
    <IconTextLine icon={icon} title={title} />
    {badge !== 0 && <Pill text={String(badge)} textColor="white" color={badgeColor} />}
    {allSpots !== 0 && (
      <Pill
        text={spotsState(spotsBadge, allSpots)}
        textColor={spotsBadge ? 'primaryGreen500' : 'darkGray'}
        color={spotsBadge ? 'honeyDew' : 'showWhite'}
      />
    )}
    <Icons.ChevronRightIcon color={Palette.lightGray} />
  </Row>
);

/**
 * A number only helps with more than one spot: 2 of 3 gives "2 Active" and 0 of 3 gives "0
 * Active", while a single spot is just "Active" or "Inactive".
 */
const spotsState = (active: number, all: number) => {
  if (all > 1) return `${active} Active`;
  return active ? 'Active' : 'Inactive';
};

const Pill = ({ text, textColor, color }: { text: string; textColor: ColorName; color: ColorName }) => (
  <View style={[styles.pill, { backgroundColor: colorOf(color) }]}>
    <MediumS1 color={textColor}>{text}</MediumS1>
  </View>
);

const styles = StyleSheet.create({
  pill: { marginRight: 20, paddingHorizontal: 12, borderRadius: 100 },
});
