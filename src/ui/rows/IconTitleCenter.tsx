/*
 * Sets an icon apart from the children that follow it in a row.
 */
import { Children, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Row } from '../layout/Row';
import type { Margin } from '../styles/margins';

interface IconTitleCenterProps {
  /**
   * The rest passes through Children.toArray, which gives each child a key and drops the empty
   * ones.
   */
  children: [icon: ReactNode, ...rest: ReactNode[]];
  style?: StyleProp<ViewStyle>;
  margin?: Margin;
}

export const IconTitleCenter = ({ children: [icon, ...rest], style, margin }: IconTitleCenterProps) => (
  <Row self="stretch" margin={margin} style={style}>
    <View style={{ marginRight: 16 }}>{icon}</View>
    {Children.toArray(rest)}
  </Row>
);
