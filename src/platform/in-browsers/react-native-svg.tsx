/*
 * Draws with the browser's own SVG elements, which take nearly the same props; presses become
 * clicks.
 */
import type { CSSProperties, SVGProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Pressable<Tag extends keyof React.JSX.IntrinsicElements> = React.JSX.IntrinsicElements[Tag] & {
  onPress?: () => void;
};

/**
 * The DOM takes one style object, not React Native's nested lists, so the style is flattened.
 */
const Svg = ({
  style,
  ...rest
}: Omit<SVGProps<SVGSVGElement>, 'style'> & { style?: StyleProp<ViewStyle> }) => (
  <svg {...rest} style={StyleSheet.flatten(style) as CSSProperties} />
);
export default Svg;

export const Circle = ({ onPress, ...rest }: Pressable<'circle'>) => <circle {...rest} onClick={onPress} />;
export const G = ({ onPress, ...rest }: Pressable<'g'>) => <g {...rest} onClick={onPress} />;

/**
 * A tag's name is enough where props pass through unchanged.
 */
export const Ellipse = 'ellipse';
export const Line = 'line';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Polyline = 'polyline';
export const Rect = 'rect';
export const Stop = 'stop';
export const Text = 'text';
