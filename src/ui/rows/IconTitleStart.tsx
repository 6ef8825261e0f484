/*
 * Places an icon before a title and aligns both to the top, so the icon stays beside the first
 * line when the title wraps.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Row } from '../layout/Row';
import type { Margin } from '../styles/margins';

interface IconTitleStartProps {
  children: [icon: ReactNode, title: ReactNode];
  style?: StyleProp<ViewStyle>;
  margin?: Margin;
}

export const IconTitleStart = ({ children: [icon, title], style, margin }: IconTitleStartProps) => (
  <Row items="flex-start" self="stretch" margin={margin} style={style}>
    <View style={styles.icon}>{icon}</View>
    <View style={styles.title}>{title}</View>
  </Row>
);

/**
 * The title needs the flex to wrap within the width that the icon leaves.
 */
const styles = StyleSheet.create({
  icon: { marginTop: 2, marginRight: 16 },
  title: { flex: 1 },
});
