/*
 * Shows a white text on a colored pill, with an optional icon before it. The icon's wrapper
 * carries the gap, so a chip without an icon has none.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Row } from '../layout/Row';
import { type ColorName, colorOf } from '../styles/colors';
import { MediumS1 } from '../text/variants';

interface ChipProps {
  text: string;
  leftIcon?: ReactNode;
  backgroundColor?: ColorName;
  /**
   * Applied last, so it can override the padding and even `backgroundColor`.
   */
  style?: StyleProp<ViewStyle>;
}

export const Chip = ({ text, leftIcon, backgroundColor = 'alertSuccess500', style }: ChipProps) => (
  <Row style={[styles.pill, { backgroundColor: colorOf(backgroundColor) }, style]}>
    {leftIcon && <View style={styles.icon}>{leftIcon}</View>}
    <MediumS1 color="white">{text}</MediumS1>
  </Row>
);

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 12, borderRadius: 100 },
  icon: { marginRight: 6 },
});
