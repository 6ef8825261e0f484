/*
 * Gives the carousel's banners their common layout on top of `HomeCard`: a row with icon, title
 * and close button, then the text and a button. It keeps no state, so a closed banner goes away
 * only when the parent stops drawing it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CloseOutlineButton } from '@/ui/buttons/CloseOutlineButton';
import { Row } from '@/ui/layout/Row';
import type { ColorName } from '@/ui/styles/colors';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { HomeCard } from './HomeCard';

interface BannerCardProps {
  icon: ReactNode;
  title: string;
  titleColor: ColorName;
  text: string;
  button: ReactNode;
  /**
   * Without it `HomeCard` is a plain view, and only the buttons react.
   */
  onPress?: () => void;
  /**
   * The button's label includes the title, so screen readers can tell several banners apart.
   */
  onClosePress: () => void;
  style: StyleProp<ViewStyle>;
}

/** A card that the guest can send away for good. */
export const BannerCard = ({
  icon,
  title,
  titleColor,
  text,
  button,
  onPress,
  onClosePress,
  style,
}: BannerCardProps) => (
  <HomeCard onPress={onPress} style={style}>
    <Row self="stretch" style={styles.title}>
      {icon}
      <SemiBoldP flex={1} role="heading" color={titleColor}>
        {title}
      </SemiBoldP>
      <CloseOutlineButton aria-label={`Close "${title}"`} onPress={onClosePress} />
    </Row>
    <RegularP>{text}</RegularP>
    {button}
  </HomeCard>
);

const styles = StyleSheet.create({
  title: { gap: 12 },
});
