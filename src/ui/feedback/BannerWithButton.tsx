/*
 * Lays out a notice with an icon at the left and a title, text and button beside it. It keeps no
 * state; the owner gives the texts and handles the press.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { SecondaryButton } from '../buttons/SecondaryButton';
import { Row } from '../layout/Row';
import { RegularP, SemiBoldP } from '../text/variants';

interface BannerWithButtonProps {
  title: string;
  text: string;
  icon: ReactNode;
  buttonTitle: string;
  onButtonPress: () => void;
  /**
   * Applied after `style`, so it wins over a background given there. Without it the one from
   * `style` stays, if there is one.
   */
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Tells what is amiss, and leads to where it can be mended. */
export const BannerWithButton = ({
  title,
  text,
  icon,
  buttonTitle,
  onButtonPress,
  backgroundColor,
  style,
}: BannerWithButtonProps) => (
  <Row
    items="flex-start"
    self="stretch"
    style={[styles.banner, style, backgroundColor && { backgroundColor }]}
  >
    {icon}
    <View style={styles.texts}>
      <SemiBoldP>{title}</SemiBoldP>
      <RegularP margin={{ top: 4 }} style={styles.text}>
        {text}
      </RegularP>
      <SecondaryButton title={buttonTitle} onPress={onButtonPress} style={styles.button} />
    </View>
  </Row>
);

/**
 * `flex: 1` gives the texts the width that the icon leaves, so long ones wrap inside the banner.
 * `alignSelf` keeps the button from stretching across that width.
 */
const styles = StyleSheet.create({
  banner: { padding: 16, borderRadius: 12 },
  texts: { flex: 1, marginLeft: 12 },
  text: { paddingRight: 16 },
  button: { alignSelf: 'flex-start', marginTop: 16, backgroundColor: Palette.white },
});
