/*
 * Puts a check mark before a text that may run over several lines. The text takes the width that
 * the icon leaves and wraps within it, while the row aligns both at the top, so the icon stays
 * beside the first line.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Row } from '../layout/Row';
import { type ColorName, colorOf } from '../styles/colors';
import { RegularP } from '../text/variants';

interface CheckMarkTextProps {
  text: string;
  iconColor?: ColorName;
  style?: StyleProp<ViewStyle>;
}

export const CheckMarkText = ({ text, iconColor = 'deepGray', style }: CheckMarkTextProps) => (
  <Row items="flex-start" self="stretch" style={style}>
    <View style={styles.icon}>
      <Icons.CheckmarkOutlineIcon size={16} color={colorOf(iconColor)} />
    </View>
    <RegularP flex={1} margin={{ left: 8 }}>
      {text}
    </RegularP>
  </Row>
);

const styles = StyleSheet.create({
  // Level with the first line of the text.
  icon: { marginTop: 4 },
});
