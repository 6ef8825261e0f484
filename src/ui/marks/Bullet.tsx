import { Text } from 'react-native';
import { type ColorName, colorOf } from '../styles/colors';

/** Begins a line of text, whose font and size it takes. */
export const Bullet = ({ color = 'primaryGreen500' }: { color?: ColorName }) => (
  <Text allowFontScaling={false} style={{ color: colorOf(color) }}>
    {'• '}
  </Text>
);
