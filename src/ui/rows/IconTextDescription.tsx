/*
 * Sets an icon beside a title with a description under it, as a row for reading that handles no
 * press itself.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Icon as IconToDraw } from '@/icons/standardIcon';
import { Row } from '../layout/Row';
import { type ColorName, colorOf } from '../styles/colors';
import { Text, type TextProps } from '../text/Text';
import { RegularS1 } from '../text/variants';

interface IconTextDescriptionProps {
  title: string;
  description: string;
  /**
   * A component and not an element, because the row sets its size and color.
   */
  Icon: IconToDraw;
  style?: StyleProp<ViewStyle>;
  iconColor?: ColorName;
  show?: boolean;
  titleSize?: TextProps['size'];
  /**
   * Colors the description alone; the title gets no color from here.
   */
  textColor?: ColorName;
}

export const IconTextDescription = ({
  title,
  description,
  Icon,
  style,
  iconColor = 'deepGray',
  show = true,
  titleSize = 's1',
  textColor = 'mediumGray',
}: IconTextDescriptionProps) =>
  show && (
    <Row self="stretch" style={style}>
      <Icon size={24} color={colorOf(iconColor)} />
      <View style={styles.texts}>
        <Text size={titleSize} family="Medium">
          {title}
        </Text>
        <RegularS1 color={textColor}>{description}</RegularS1>
      </View>
    </Row>
  );

/**
 * The texts take the width that the icon leaves, so long ones wrap beside it.
 */
const styles = StyleSheet.create({ texts: { flex: 1, marginLeft: 18 } });
