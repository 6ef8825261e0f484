/*
 * Lays out a picture, a column with title and description, and an optional end piece. The column
 * takes the free width, which keeps the end piece at the far side.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Row } from '../layout/Row';

interface ImageTitleDescriptionProps {
  children: [picture: ReactNode, title: ReactNode, description: ReactNode, end?: ReactNode];
  style?: StyleProp<ViewStyle>;
}

export const ImageTitleDescription = ({
  children: [picture, title, description, end],
  style,
}: ImageTitleDescriptionProps) => (
  <Row self="stretch" style={style}>
    {picture}
    <View style={styles.texts}>
      {title}
      {description}
    </View>
    {end}
  </Row>
);

const styles = StyleSheet.create({ texts: { flex: 1, marginLeft: 16 } });
