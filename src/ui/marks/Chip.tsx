import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { Row } from '../layout/Row';
import { MediumS1 } from '../text/variants';

interface ChipProps {
  text: string;
  leftIcon?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const Chip = ({ text, leftIcon, style }: ChipProps) => (
  <Row style={[styles.pill, style]}>
    {leftIcon && <View style={styles.icon}>{leftIcon}</View>}
    <MediumS1 color="white">{text}</MediumS1>
  </Row>
);

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 12, borderRadius: 100, backgroundColor: Palette.alertSuccess500 },
  icon: { marginRight: 6 },
});
