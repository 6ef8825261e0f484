/*
 * Looks up color names in the palette: letter case counts, and inherited keys find nothing.
 */
import { paletteColor } from './palette';

test.each([
  ['grey', '#E0E0E0'],
  ['Grey', undefined],
  ['#F1890E', undefined],
  ['constructor', undefined],
])('the palette calls "%s" %s', (name, color) => expect(paletteColor(name)).toBe(color));
