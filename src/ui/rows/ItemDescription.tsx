/*
 * Draws a pressable menu row with a title over a description. The icon is aligned to the top of
 * the outer row, while the chevron sits in an inner row with the texts, so its place follows their
 * height and not the icon's.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '../layout/Divider';
import { Row } from '../layout/Row';
import type { ColorName } from '../styles/colors';
import { MediumP, RegularP } from '../text/variants';

interface ItemDescriptionProps {
  icon: ReactNode;
  title: string;
  description: string;
  onPress: () => void;
  /**
   * On by default, so the last row of a list has to turn it off if no line should follow.
   */
  showDivider?: boolean;
  descriptionColor?: ColorName;
}

export const ItemDescription = ({
  icon,
  title,
  description,
  onPress,
  showDivider = true,
  descriptionColor = 'mediumGray',
}: ItemDescriptionProps) => (
  <>
    <Row items="flex-start" self="stretch" onPress={onPress} style={{ paddingVertical: 16 }}>
      {icon}
      <Row flex={1} margin={{ left: 12 }}>
        <View style={styles.texts}>
          <MediumP margin={{ bottom: 4 }}>{title}</MediumP>
          <RegularP color={descriptionColor}>{description}</RegularP>
        </View>
        <Icons.ChevronRightIcon color={Palette.lightGray} />
      </Row>
    </Row>
    {showDivider && <Divider />}
  </>
);

const styles = StyleSheet.create({ texts: { flex: 1 } });
