/*
 * Draws a coloured banner with an icon, a title, a text and one button, all given by the parent.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

interface BannerWithButtonProps {
  title: string;
  text: string;
  /**
   * A ready element, so its size and colour are the parent's choice.
   */
  icon: ReactNode;
  buttonTitle: string;
  onButtonPress: () => void;
  /**
   * Merged after `style`, so it wins over a background colour given there. Use `style` for things
   * like margins, which can also override the banner's own padding and radius.
   */
  backgroundColor: string;
  style?: StyleProp<ViewStyle>;
}

/** Warns, and offers the way out. */
export const BannerWithButton = ({
  title,
  text,
  icon,
  buttonTitle,
  onButtonPress,
  backgroundColor,
  style,
}: BannerWithButtonProps) => (
  <Row self="stretch" items="flex-start" style={[styles.banner, style, { backgroundColor }]}>
    {icon}
    <View style={styles.texts}>
      <SemiBoldP>{title}</SemiBoldP>
      <RegularP margin={{ top: 4, right: 16 }}>{text}</RegularP>
      <SecondaryButton title={buttonTitle} onPress={onButtonPress} style={styles.button} />
    </View>
  </Row>
);

const styles = StyleSheet.create({
  banner: { gap: 12, padding: 16, borderRadius: 12 },
  texts: { flex: 1 },
  button: { alignSelf: 'flex-start', marginTop: 16, backgroundColor: Palette.white },
});
