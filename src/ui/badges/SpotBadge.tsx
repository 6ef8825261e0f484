/*
 * Draws a coloured pill with an icon and a text when `show` is true, and nothing otherwise. A
 * wrapping badge fixes the members of `Look` and passes on `show` and `style` from its caller.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Icon as IconToDraw } from '@/icons/standardIcon';
import { Row } from '../layout/Row';
import { type ColorName, colorOf } from '../styles/colors';
import { SemiBoldS1 } from '../text/variants';

export interface SpotBadgeProps {
  /**
   * Left out, null or false, it renders nothing, so a caller can pass a flag that may not have
   * loaded.
   */
  show?: boolean | null;
  style?: StyleProp<ViewStyle>;
}

interface Look {
  text: string;
  textColor: ColorName;
  Icon: IconToDraw;
  iconColor: ColorName;
  background: ColorName;
  /**
   * Without it the pill is still drawn.
   */
  onPress?: () => void;
}

/**
 * The style list ends with the caller's `style`, which can therefore move the pill or replace its
 * fill.
 */
export const SpotBadge = ({
  show,
  style,
  text,
  textColor,
  Icon,
  iconColor,
  background,
  onPress,
}: SpotBadgeProps & Look) =>
  show && (
    <Row onPress={onPress} style={[styles.pill, { backgroundColor: colorOf(background) }, style]}>
      <Icon size={20} color={colorOf(iconColor)} />
      <SemiBoldS1 color={textColor} margin={{ left: 8 }}>
        {text}
      </SemiBoldS1>
    </Row>
  );

const styles = StyleSheet.create({
  pill: { zIndex: 1, paddingVertical: 4, paddingHorizontal: 12, borderRadius: 100 },
});
