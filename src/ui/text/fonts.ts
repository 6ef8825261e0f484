import { Dimensions } from 'react-native';

export const Fonts = {
  Regular: 'WorkSans-Regular',
  Medium: 'WorkSans-Medium',
  SemiBold: 'WorkSans-SemiBold',
  Bold: 'WorkSans-Bold',
  BoldItalic: 'WorkSans-BoldItalic',
} as const;

// Chosen once: turning the phone doesn't change the size of all text.
const isNarrow = Dimensions.get('window').width < 375;

const row = (narrow: [number, number], wide: [number, number]) => {
  const [fontSize, lineHeight] = isNarrow ? narrow : wide;
  return { fontSize, lineHeight };
};

/** Font size and line height of each text size, on narrow and on other phones. */
export const textSizes = {
  xl: row([40, 46], [42, 48]),
  l1: row([34, 46], [36, 48]),
  l2: row([30, 38], [32, 40]),
  m1: row([22, 30], [24, 32]),
  m2: row([16, 22], [18, 24]),
  p: row([14, 22], [16, 24]),
  s1: row([12, 22], [14, 24]),
  s2: row([10, 14], [12, 16]),
  xs: row([9, 15], [10, 16]),
};
