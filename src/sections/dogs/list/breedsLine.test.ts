/*
 * Checks `breedsLine` with no list, with exactly three names and with two too many.
 */
import { breedsLine } from './breedsLine';

test.each([
  [null, ''],
  [['Beagle', 'Boxer', 'Pug'], 'Beagle, Boxer, Pug'],
  [['Beagle', 'Boxer', 'Pug', 'Puli', 'Saluki'], 'Beagle, Boxer, Pug and 2 more...'],
])('%j', (breeds, line) => expect(breedsLine(breeds)).toBe(line));
