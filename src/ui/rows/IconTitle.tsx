/*
 * Places an icon before a title. The two children are told apart by position alone, so the icon
 * must come first.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Row } from '../layout/Row';

interface IconTitleProps {
  children: [icon: ReactNode, title: ReactNode];
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

export const IconTitle = ({ children: [icon, title], style, iconStyle }: IconTitleProps) => (
  <Row self="stretch" style={style}>
    <View style={[{ marginRight: 16 }, iconStyle]}>{icon}</View>
    {title}
  </Row>
);
