/*
 * Renders one row about a possible distraction, with the host's answer or a line that says there
 * is none. The type selects the icon, and together with the spot it yields the title and the
 * answer. Pressing the row hands the type and the mode back to the caller, which decides what to
 * open.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { EXTEND_PRESENT } from '@/data/rules/spots/spotOptions';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { type DistractionType, getModalSettingsByType } from '../../distractions';
import { PresentIndicatorText } from '../../PresentIndicatorText';

interface PresentItemProps {
  spot: Spot;
  type: DistractionType;
  onInfoPress: (type: DistractionType, isDistractionTest: boolean) => void;
  isDistractionTest?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Has to have an entry for each type that the row can get, since the icon is rendered without a
 * check.
 */
const ICONS = {
  dogs: Icons.DogOutlineIcon,
  domestic: Icons.ChickenIcon,
  people: Icons.PeopleIcon,
  entry: Icons.DoorIcon,
};

/** Whether the host says that a distraction is present. It opens what is known about it. */
export const PresentItem = ({
  spot,
  type,
  onInfoPress,
  isDistractionTest = true,
  style,
}: PresentItemProps) => {
  const { title, present, isEntry } = getModalSettingsByType(type, spot);
  // A missing answer is worth telling only for a real distraction in the default mode. So unknown
  // dogs read "No information provided", but an unknown private entry has no row, and outside that
  // mode no unanswered row appears.
  if (present == null && (!isDistractionTest || isEntry)) return null;
  const Icon = ICONS[type];
  // An answer that EXTEND_PRESENT doesn't know is treated like a missing one and gets the same
  // line of text.
  return (
    <Row
      self="stretch"
      items="flex-start"
      // The chevron at the edge is easy to miss.
      hitSlop={{ right: 16 }}
      onPress={() => onInfoPress(type, isDistractionTest)}
      style={[styles.row, style]}
    >
      <Icon size={24} />
      <View style={styles.texts}>
        <SemiBoldP>{title}</SemiBoldP>
        {present && EXTEND_PRESENT[present] ? (
          <PresentIndicatorText text={present} isEntry={isEntry} isDistractionTest={!isDistractionTest} />
        ) : (
          <RegularP>No information provided</RegularP>
        )}
      </View>
      <Icons.ChevronRightIcon size={24} color={Palette.lightGray} />
    </Row>
  );
};

/**
 * `flex: 1` on the texts pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({ row: { gap: 16, paddingVertical: 8 }, texts: { flex: 1 } });
