/*
 * Renders texts and compares their flattened style with the expected look, then loads the sizes
 * anew for two window widths.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Palette } from '@/palette';
import { Text } from './Text';

// The cases with a `style` pin the order of the style list: it beats the size, but loses to a flex
// other than 0 and to the disabled look.
test.each([
  [{ color: 'primaryGreen500' }, { color: Palette.primaryGreen500 }],
  [{ color: '#1877F2' }, { color: '#1877F2' }],
  [{ size: 'm1', style: { fontSize: 20 } }, { fontSize: 20 }],
  [{ flex: 1, style: { flex: 3 } }, { flex: 1 }],
  [{ flex: 0, style: { flex: 3 } }, { flex: 3 }],
  [{ disabled: true, style: { opacity: 1 } }, { opacity: 0.5 }],
  [{ margin: { top: 8, horizontal: 16 } }, { marginTop: 8, marginHorizontal: 16 }],
] as const)('%j looks like %j', (props, look) => {
  render(<Text {...props}>Woof</Text>);
  expect(StyleSheet.flatten(screen.getByText('Woof').props.style)).toMatchObject(look);
});

test.each([
  [374, { fontSize: 14, lineHeight: 22 }],
  [375, { fontSize: 16, lineHeight: 24 }],
])('a window %i wide has its own sizes', (width, size) => {
  // The width is read once, as the module loads, so each case needs a fresh registry, with the
  // mock in place before `./fonts` is required.
  jest.isolateModules(() => {
    const { Dimensions } = require('react-native') as typeof import('react-native');
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 700, scale: 2, fontScale: 1 });
    expect((require('./fonts') as typeof import('./fonts')).textSizes.p).toEqual(size);
  });
});
