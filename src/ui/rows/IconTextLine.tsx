/*
 * Lays an icon and a title in a line that fills the free width of its parent row, so whatever
 * follows it there, such as a chevron, lands at the end.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Row } from '../layout/Row';
import type { ColorName } from '../styles/colors';
import { MediumP } from '../text/variants';

interface IconTextLineProps {
  icon: ReactNode;
  title: string;
  style?: StyleProp<ViewStyle>;
  textColor?: ColorName;
}

export const IconTextLine = ({ icon, title, style, textColor }: IconTextLineProps) => (
  <Row self="stretch" flex={1} style={style}>
    {icon}
    <MediumP flex={1} color={textColor} margin={{ left: 12 }}>
      {title}
    </MediumP>
  </Row>
);
