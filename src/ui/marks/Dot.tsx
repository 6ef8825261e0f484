/*
 * Draws a small round mark with space on both sides.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ColorName, colorOf } from '../styles/colors';

interface DotProps {
  /**
   * The fixed corner radius of 10 keeps it a circle up to a size of 20.
   */
  size?: number;
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
}

/** Stands between two texts of a line. */
export const Dot = ({ size = 2, color = 'darkGray', style }: DotProps) => (
  <View
    style={[
      { width: size, height: size, borderRadius: 10, marginHorizontal: 8, backgroundColor: colorOf(color) },
      style,
    ]}
  />
);
