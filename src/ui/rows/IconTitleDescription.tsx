/*
 * Puts an icon beside a column that holds a title and then the descriptions, all aligned to the
 * top.
 */
import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Row } from '../layout/Row';

interface IconTitleDescriptionProps {
  /**
   * The slots go by position: a missing title must be passed as null, or the first description
   * would take its place and its bottom margin.
   */
  children: [icon: ReactNode, title: ReactNode, ...descriptions: ReactNode[]];
  style?: StyleProp<ViewStyle>;
  /**
   * Lowers the icon by 2 to meet the first line of the title.
   */
  iconTopMargin?: boolean;
}

export const IconTitleDescription = ({
  children: [icon, title, ...descriptions],
  style,
  iconTopMargin = false,
}: IconTitleDescriptionProps) => (
  <Row items="flex-start" self="stretch" style={style}>
    <View style={iconTopMargin && styles.lower}>{icon}</View>
    <View style={styles.texts}>
      <View style={styles.title}>{title}</View>
      {Children.toArray(descriptions)}
    </View>
  </Row>
);

const styles = StyleSheet.create({
  lower: { marginTop: 2 },
  texts: { flex: 1, marginLeft: 16 },
  title: { marginBottom: 8 },
});
