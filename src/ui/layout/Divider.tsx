/*
 * Draws an empty view whose borders are the line: 0.5 above and 0.5 below make it 1 thick without
 * a height.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ColorName, colorOf } from '../styles/colors';
import { getMarginStyle, type Margin } from '../styles/margins';

interface DividerProps {
  color?: ColorName;
  margin?: Margin;
  style?: StyleProp<ViewStyle>;
}

/** A thin line between rows. */
export const Divider = ({ color = 'fogGray', margin, style }: DividerProps) => (
  <View
    style={[
      { borderWidth: 0.5, borderColor: colorOf(color), backgroundColor: colorOf(color) },
      getMarginStyle(margin),
      style,
    ]}
  />
);
