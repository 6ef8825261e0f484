/*
 * Draws one pressable line of a list: an icon, a title over its description, and a chevron. The
 * texts take the width left between the two icons, so the chevron stays at the far edge however
 * short they are.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import type { Icon as IconToDraw } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import type { ColorName } from '@/ui/styles/colors';
import { MediumP, RegularS1 } from '@/ui/text/variants';

interface EarningsRowProps {
  Icon: IconToDraw;
  title: string;
  description: string;
  /**
   * Colours the description alone. An explicit `undefined` gives 'mediumGray' as well, so a caller
   * can pass a condition's result straight in.
   */
  color?: ColorName;
  onPress: () => void;
}

export const EarningsRow = ({
  Icon,
  title,
  description,
  color = 'mediumGray',
  onPress,
}: EarningsRowProps) => (
  <Row self="stretch" onPress={onPress} style={styles.row}>
    <Icon size={24} color={Palette.deepGray} />
    <View style={styles.texts}>
      <MediumP>{title}</MediumP>
      <RegularS1 color={color}>{description}</RegularS1>
    </View>
    <Icons.ChevronRightIcon size={24} color={Palette.lightGray} />
  </Row>
);

const styles = StyleSheet.create({
  row: { gap: 16, paddingVertical: 16 },
  texts: { flex: 1 },
});
