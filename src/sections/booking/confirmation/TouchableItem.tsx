/*
 * Draws one tappable row with an icon, a label and a chevron at its end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';

interface TouchableItemProps {
  onPress: () => void;
  /**
   * Exactly two children, told apart by their order: the first is the icon, the second the label.
   */
  children: [icon: ReactNode, label: ReactNode];
}

/** A plain row that leads on. */
export const TouchableItem = ({ onPress, children: [icon, label] }: TouchableItemProps) => (
  <Row self="stretch" onPress={onPress} style={styles.row}>
    {icon}
    <View style={styles.label}>{label}</View>
    <Icons.ChevronRightIcon color={Palette.lightGray} />
  </Row>
);

/**
 * The label takes the free width and so pushes the chevron to the edge.
 */
const styles = StyleSheet.create({
  row: { gap: 16, minHeight: 44 },
  label: { flex: 1 },
});
