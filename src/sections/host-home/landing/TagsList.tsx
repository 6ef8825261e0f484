/*
 * Draws the trades as small pills that wrap onto as many lines as the width requires. The tags are
 * plain labels and don't react to a press.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import type { Icon, IconProps } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularS1 } from '@/ui/text/variants';

/**
 * An entry without an icon shows its name alone, as the last one does. The look is spread into the
 * icon as props; where it is left out, spreading undefined adds nothing and the icon keeps its own
 * defaults.
 */
const TAGS: readonly { name: string; icon?: Icon; look?: IconProps }[] = [
  { name: 'Dog trainers', icon: Icons.ParkourObstaclesIcon },
  { name: 'Pet sitters', icon: Icons.DogsBagIcon },
  { name: 'Dog walkers', icon: Icons.DogLeashIcon, look: { size: 20, color: Palette.primaryGreen500 } },
  { name: 'Pet photographers', icon: Icons.CameraLightIcon },
  { name: 'Dog bakers', icon: Icons.DogsTreatIcon },
  { name: '...and more!' },
];

/** Trades that go well with hosting. */
export const TagsList = () => (
  <Row self="stretch" wrap style={styles.tags}>
    {TAGS.map(({ name, icon: TagIcon, look }) => (
      <Row key={name} style={styles.tag}>
        {TagIcon && <TagIcon {...look} />}
        <RegularS1>{name}</RegularS1>
      </Row>
    ))}
  </Row>
);

/**
 * The radius exceeds half of the 40 minimum height, so the ends are full half circles.
 */
const styles = StyleSheet.create({
  tags: { gap: 8 },
  tag: {
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 16,
    borderRadius: 100,
    backgroundColor: Palette.showWhite,
  },
});
