/*
 * Draws a pressable row with a title and a chevron, and with an optional icon before and chip
 * after the title.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import type { Icon } from '@/icons/standardIcon';
import { Row } from '../layout/Row';
import { type ColorName, colorOf } from '../styles/colors';
import { MediumP } from '../text/variants';

interface TouchableRowChevronProps {
  title: string;
  onPress: () => void;
  LeftIcon?: Icon;
  chip?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * One color for icon, title and chevron. Without it each falls back separately: the icon to
   * deepGray, the chevron to mediumGray, and the title to the default of its text component.
   */
  color?: ColorName;
}

export const TouchableRowChevron = ({
  title,
  onPress,
  LeftIcon,
  chip,
  style,
  color,
}: TouchableRowChevronProps) => (
  <Row self="stretch" onPress={onPress} style={[styles.row, style]}>
    {LeftIcon && (
      <View style={styles.icon}>
        <LeftIcon size={20} color={colorOf(color ?? 'deepGray')} />
      </View>
    )}
    <MediumP flex={1} color={color}>
      {title}
    </MediumP>
    {chip && <View style={styles.chip}>{chip}</View>}
    <Icons.ChevronRightIcon color={colorOf(color ?? 'mediumGray')} />
  </Row>
);

const styles = StyleSheet.create({
  row: { paddingVertical: 15 },
  icon: { marginRight: 12 },
  chip: { marginRight: 8 },
});
