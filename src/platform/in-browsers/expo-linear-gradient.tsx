/*
 * Draws a gradient as the CSS background of a plain view.
 */
import type { LinearGradientProps } from 'expo-linear-gradient';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Point {
  x: number;
  y: number;
}

/**
 * CSS counts clockwise from upwards, `atan2` here from rightwards, hence the 90: from (0, 0) to
 * (1, 0) gives 90deg, to (0, 1) 180deg.
 */
const degrees = (from: Point, to: Point) => 90 + (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;

/** Runs from edge to edge, downwards or from `start` towards `end`. */
export const LinearGradient = ({ colors, locations, start, end, style, ...rest }: LinearGradientProps) => {
  const direction = start && end ? degrees(start as Point, end as Point) : 180;
  const stops = colors.map((color, index) => {
    const place = locations?.[index];
    // A location of 0.25 becomes "25%"; CSS itself spreads colors without one.
    return typeof place === 'number' ? `${String(color)} ${place * 100}%` : String(color);
  });
  const backgroundImage = `linear-gradient(${direction}deg, ${stops.join()})`;
  return <View {...rest} style={[{ backgroundImage } as StyleProp<ViewStyle>, style]} />;
};
